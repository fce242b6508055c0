import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { ExploreCloseButton } from '@/core/kit/explore/buttons';
import { Failed, Waiting } from '@/core/kit/page/states';
import { playUiSound } from '@/core/kit/playUiSound';
import { useAboveMiniPlayerOffset, useTopInset } from '@/core/kit/safeArea';
import { LiveText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { back, openRoute, usePageFocus } from '@/core/navigation';
import { useLoadedAhead } from '@/core/navigation/loadAhead';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { FishingPanel } from './FishingPanel';
import { FlowersPanel } from './FlowersPanel';
import { GardenMap, type Destinations } from './GardenMap';
import { GardenSheet } from './GardenSheet';
import { gardenGround } from './ground';
import { C, GardenIcon, inkOf, Touch } from './look';
import type { Activity, Destination, MapName } from './maps';
import { MusicPanel } from './MusicPanel';
import { PlacesPanel } from './PlacesPanel';
import { SettingsPanel } from './SettingsPanel';
import { texts } from './texts';
import { useGarden, type Garden } from './useGarden';
import { WishesPanel } from './WishesPanel';

const isPhone = info.layout === 'phone';

const destinations: Destinations = isPhone
  ? {
      MyRoom: texts.room,
      MyPet: texts.pet,
      MyWorldShop: texts.shop,
      Theatre: texts.theatre,
      Temple: texts.temple,
    }
  : { Temple: texts.temple };

type PanelName = Activity | 'music' | 'more';

interface Panel {
  name: PanelName;
  /** Tells one visit from the next, which begins anew. */
  visit: number;
  /** The bed that the flowers begin with. */
  slot: number;
  /** False while it slides away. */
  isOpen: boolean;
}

const titles = {
  flowers: 'flowerTitle',
  fishing: 'fishingTitle',
  wishes: 'wishesTitle',
  music: 'musicPickerTitle',
  more: 'more',
  places: 'mapTravel',
} as const satisfies Record<PanelName, keyof typeof texts>;

/** The garden: a map whose places one looks after, and from where one walks to others. */
export default function MyWorld() {
  const userId = useAppState((state) => state.my_profile.id);
  const [map, setMap] = useState<MapName>('default');
  /** The wish that each user is writing. It waits for them when their session ends. */
  const [wishes, setWishes] = useState<Readonly<Record<number, string>>>({});
  return (
    <GardenOf
      key={userId}
      userId={userId}
      map={map}
      onMap={setMap}
      wish={wishes[userId] ?? ''}
      onWish={(wish) => setWishes((all) => ({ ...all, [userId]: wish }))}
    />
  );
}

interface GardenOfProps {
  userId: number;
  wish: string;
  onWish: (wish: string) => void;
  map: MapName;
  onMap: (name: MapName) => void;
}

function GardenOf({ userId, wish, onWish, map, onMap }: GardenOfProps) {
  const t = useTexts(texts);
  const { state, ...garden } = useGarden(userId);
  const [panel, setPanel] = useState<Panel>();
  const isFocused = usePageFocus();
  useLoadedAhead(Object.keys(destinations));
  const insets = useInsets();
  const top = useTopInset() + 4;
  const bottom = useAboveMiniPlayerOffset();
  const right = Math.max(insets.right, 12);
  if (!isFocused && (panel || garden.notice)) {
    setPanel(undefined);
    garden.say(undefined);
  }

  function open(name: PanelName, slot = 0) {
    playUiSound('press.mp3');
    garden.turnTo();
    setPanel((last) => ({ name, visit: (last?.visit ?? 0) + 1, slot, isOpen: true }));
  }

  function close() {
    garden.say(undefined);
    setPanel((last) => last && { ...last, isOpen: false });
  }

  function visit(page: Destination) {
    close();
    playUiSound('open_door.mp3');
    openRoute(page, { fromGarden: true });
  }

  const panels: Record<PanelName, (own: Garden, panel: Panel) => ReactNode> = {
    flowers: (own, { visit: key, slot }) => <FlowersPanel key={key} garden={own} slot={slot} />,
    fishing: (own, { visit: key }) => <FishingPanel key={key} garden={own} />,
    wishes: (own, { visit: key }) => (
      <WishesPanel key={key} garden={own} wish={wish} onWish={onWish} />
    ),
    music: (own, { visit: key, isOpen }) => (
      <MusicPanel key={key} garden={own} isOpen={isOpen} onClose={close} />
    ),
    more: (own) => <SettingsPanel garden={own} onTravel={() => open('places')} />,
    places: () => (
      <PlacesPanel
        shown={map}
        destinations={destinations}
        onMap={(name) => {
          onMap(name);
          close();
        }}
        onVisit={visit}
      />
    ),
  };

  const notice = garden.notice && t[garden.notice];
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      {state ? (
        <GardenMap
          name={map}
          garden={state}
          destinations={destinations}
          onOpen={open}
          onVisit={visit}
        />
      ) : garden.hasFailed ? (
        <View style={styles.unread}>
          <Failed text={t.loadError} label={t.retry} retry={garden.reload} />
        </View>
      ) : (
        <Waiting label={t.loading} />
      )}

      <View style={[styles.glass, { top, right }]}>
        <ExploreCloseButton contrast label={t.close} onPress={back} />
      </View>
      <View style={[styles.tools, { right, bottom: bottom + 14 }]}>
        <Touch
          label={t.music}
          disabled={!state}
          onPress={() => open('music')}
          style={[styles.tool, styles.music]}
        >
          <GardenIcon name="music" size={19} />
          <Text look="note" style={inkOf.green}>
            {t.chooseMusic}
          </Text>
        </Touch>
        <Touch label={t.more} disabled={!state} onPress={() => open('more')} style={styles.tool}>
          <GardenIcon name="more" size={21} />
        </Touch>
      </View>
      {notice && !panel?.isOpen && (
        <View style={[styles.notice, { bottom: bottom + 72 }]}>
          <LiveText look="note" style={inkOf.green}>
            {notice}
          </LiveText>
        </View>
      )}

      {state && panel && (
        <GardenSheet
          title={t[titles[panel.name]]}
          isOpen={panel.isOpen}
          onClose={close}
          onGone={() => setPanel(undefined)}
          notice={panel.name === 'flowers' ? '' : notice}
          isTall={panel.name === 'music' || panel.name === 'wishes'}
        >
          {panels[panel.name]({ ...garden, state }, panel)}
        </GardenSheet>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: gardenGround },
  unread: { flex: 1, backgroundColor: C.paper },
  glass: { position: 'absolute', borderRadius: corners.pill, backgroundColor: colors.nightGlass },
  tools: { position: 'absolute', flexDirection: 'row', gap: space[8] },
  tool: {
    ...levels.floating,
    minWidth: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.pill,
  },
  music: { flexDirection: 'row', gap: space[8], minWidth: 66, paddingHorizontal: space[16] },
  notice: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: space[16],
    paddingVertical: space[8],
    borderRadius: corners.pill,
    backgroundColor: C.paper,
  },
});

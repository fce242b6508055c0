import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ExploreCloseButton } from '@/core/kit/explore/buttons';
import { given } from '@/core/kit/given';
import { Icon, type IconName } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { KeyboardRoom } from '@/core/kit/KeyboardRoom';
import { Pager, PagerFollower, usePagerPosition } from '@/core/kit/pager';
import { Pressable } from '@/core/kit/Pressable';
import { useAboveMiniPlayerOffset, useTopInset } from '@/core/kit/safeArea';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space, TOUCH } from '@/core/kit/theme';
import { back, useOwnPage, usePageFocus } from '@/core/navigation';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { useOffered } from '@/shared/versions/features';
import { Chat, useChat } from './Chat';
import { COLUMN, NARROW } from './Column';
import type { Mode } from './messages';
import { Music, startAnew, useMusic } from './Music';
import { SettingsSheet } from './SettingsSheet';
import { chatTexts } from './texts';

const modes = ['music', 'chat'] as const satisfies Mode[];

/** Time with Yinyin: she picks music for the listener's moment, or just talks. */
export default function ChatYinyin() {
  const userId = useAppState((state) => state.my_profile.id);
  const isOffered = useOffered('chat_yinyin_visible');
  const page = useOwnPage();
  const [mode, setMode] = useState<Mode>('music');

  const close = useEffectEvent(page.close);
  useEffect(() => {
    if (!isOffered) close();
  }, [isOffered]);

  // What a guest has typed stays when he signs in, but nobody sees another user's words.
  const [drafts, setDrafts] = useState({ userId, music: '', chat: '' });
  if (drafts.userId !== userId) {
    const typed = drafts.userId < 0 ? drafts : { music: '', chat: '' };
    setDrafts({ ...typed, userId });
  }

  if (!isOffered) return null;
  return (
    <Talks
      key={userId}
      userId={userId}
      mode={mode}
      onMode={setMode}
      drafts={drafts}
      onDraft={(draft) => setDrafts((before) => ({ ...before, ...draft }))}
    />
  );
}

interface TalksProps {
  userId: number;
  mode: Mode;
  onMode: (mode: Mode) => void;
  drafts: Record<Mode, string>;
  onDraft: (draft: Partial<Record<Mode, string>>) => void;
}

/** Both conversations of one user. */
function Talks({ userId, mode, onMode, drafts, onDraft }: TalksProps) {
  const t = useTexts(chatTexts);
  const isShown = usePageFocus();
  const isActive = { music: isShown && mode === 'music', chat: isShown && mode === 'chat' };
  const music = useMusic(userId, isActive.music);
  const chat = useChat(userId, isActive.chat);
  const [hasSettings, setSettings] = useState(false);
  const abovePlayer = useAboveMiniPlayerOffset();
  const position = usePagerPosition(modes.indexOf(mode));
  const isMusic = mode === 'music';
  const isNarrow = useWindowDimensions().width < NARROW;

  function turn(next: Mode) {
    Keyboard.dismiss();
    onMode(next);
  }

  async function beginOrSet() {
    Keyboard.dismiss();
    if (!isMusic) setSettings(true);
    else if (await startAnew(music)) onDraft({ music: '' });
  }

  return (
    <View style={[styles.page, { paddingTop: useTopInset() + 4 }]}>
      <View style={styles.head}>
        {!isNarrow && <View style={styles.side} />}
        <PageTitle look="heading" numberOfLines={1} style={[styles.title, isNarrow && styles.left]}>
          {t.title}
        </PageTitle>
        <View style={styles.side}>
          <IconButton
            icon={isMusic ? 'edit' : 'more'}
            label={isMusic ? t.startNew : t.more}
            onPress={() => void beginOrSet()}
            testID="yinyin-settings"
            style={styles.button}
          />
          <ExploreCloseButton label={t.close} onPress={back} testID="yinyin-close" />
        </View>
      </View>
      <Tabs mode={mode} onMode={turn} position={position} />
      <KeyboardRoom hasFoot least={abovePlayer}>
        <Pager
          index={modes.indexOf(mode)}
          onIndexChange={(index) => turn(modes[index]!)}
          position={position}
        >
          <View style={styles.body}>
            <Music
              music={music}
              isActive={isActive.music}
              draft={drafts.music}
              onDraft={(text) => onDraft({ music: text })}
            />
          </View>
          <View style={styles.body}>
            <Chat chat={chat} draft={drafts.chat} onDraft={(text) => onDraft({ chat: text })} />
          </View>
        </Pager>
      </KeyboardRoom>
      <SettingsSheet
        visible={hasSettings}
        onClose={() => setSettings(false)}
        chat={chat}
        onCleared={() => onDraft({ chat: '' })}
      />
    </View>
  );
}

const icons = { music: 'headphones', chat: 'comment' } satisfies Record<Mode, IconName>;

interface TabsProps extends Pick<TalksProps, 'mode' | 'onMode'> {
  position: ReturnType<typeof usePagerPosition>;
}

function Tabs({ mode, onMode, position }: TabsProps) {
  const t = useTexts(chatTexts);
  const labels = { music: t.modeMusic, chat: t.modeChat };
  const width = (Math.min(useWindowDimensions().width, COLUMN) - 2 * space.edge - 2 * GAP) / 2;
  return (
    <View
      role="tablist"
      aria-label={t.modeLabel}
      style={[styles.tabs, { width: 2 * width + 2 * GAP }]}
    >
      <PagerFollower
        position={position}
        places={[
          { x: GAP, width },
          { x: GAP + width, width },
        ]}
        style={styles.mark}
      />
      {modes.map((one) => (
        <Pressable
          key={one}
          role="tab"
          aria-selected={one === mode}
          testID={`yinyin-mode-${one}`}
          onPress={() => onMode(one)}
          style={styles.tab}
        >
          <Icon
            name={icons[one]}
            size={18}
            color={one === mode ? colors.leafInk : colors.inkSoft}
          />
          <Text look="body" ink={one === mode ? 'leaf' : 'soft'} style={styles.tabText}>
            {labels[one]}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const GAP = 3;

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space[8] },
  side: { flexDirection: 'row', justifyContent: 'flex-end', width: 2 * TOUCH },
  title: { flex: 1, textAlign: 'center' },
  left: { textAlign: 'left', marginLeft: space.edge - space[8] },
  button: { width: TOUCH, height: TOUCH },
  tabs: {
    flexDirection: 'row',
    alignSelf: 'center',
    marginTop: space[8],
    marginBottom: space[8],
    padding: GAP,
    borderRadius: corners.pill,
    backgroundColor: given('#f0efe6'),
  },
  mark: {
    ...levels.card,
    position: 'absolute',
    top: GAP,
    bottom: GAP,
    left: 0,
    borderRadius: corners.pill,
  },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[8],
    minHeight: TOUCH,
  },
  tabText: { fontWeight: '600' },
  body: { flex: 1 },
});

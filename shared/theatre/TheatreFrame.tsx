import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import hall from '@/assets/pictures/cinema/hall.svg';
import { info } from '@/core/device/info';
import { MetaLoading } from '@/core/kit/explore/MetaLoading';
import { given } from '@/core/kit/given';
import { TopTabBarInsetContext, useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { Image } from '@/core/kit/Image';
import { FrameContext } from '@/core/kit/page/frame';
import { ListPage } from '@/core/kit/page/ListPage';
import type { ListLoad } from '@/core/kit/page/load';
import { useTopInset } from '@/core/kit/safeArea';
import { partOfWidth } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { useTexts, type Texts } from '@/core/state/language';
import { hallGround } from './ground';

const texts = {
  empty: ['今日暂无放映', '今日暫無放映', 'Nothing on today'],
  soon: [
    '幕布已经拉开，片子还在路上。',
    '幕布已經拉開，片子還在路上。',
    'The curtain is up, the reels are on their way.',
  ],
} satisfies Texts;

const HEADER = 44;

const isPhone = info.layout === 'phone';

/**
 * Width and place of the hall. A tablet in landscape has the programme beside the hall, others
 * below it.
 */
function usePlaces() {
  const { width, height } = useWindowDimensions();
  const above = useTopInset();
  const bar = useTopTabBarInset();
  // Starts below the tablet's bar, which fades out a little under its own edge.
  const top = (isPhone ? above : bar + space[12]) + sized(HEADER);
  if (isPhone) return { top, hall: Math.min(width, partOfWidth(1)), isWide: false };
  const isWide = width > height;
  return { top, hall: isWide ? width * 0.56 : width - 100, isWide };
}

interface TheatreFrameProps<Item> {
  /** Shown in the band above the hall. */
  header: ReactNode;
  /** Draws the film so that it fills the given place; left out until one is chosen. */
  screen?: (place: ViewStyle) => ReactNode;
  /** True when only the screen shows. */
  isFullscreen?: boolean;
  load: ListLoad<Item>;
  idOf: (item: Item) => string | number;
  renderItem: (row: { item: Item }) => ReactElement;
}

/** A cinema's hall, with the programme to choose from at its foot. */
export function TheatreFrame<Item>(props: TheatreFrameProps<Item>) {
  const { header, screen, isFullscreen = false, load, idOf, renderItem } = props;
  useLightStatusBar();
  const places = usePlaces();
  const [isDrawn, setDrawn] = useState(false);
  const t = useTexts(texts);
  const { top, hall: width, isWide } = places;
  const window = useWindowDimensions().width;
  const left = isWide ? 0 : (window - width) / 2;
  const box = {
    left: left + width * parts.side,
    top: top + width * parts.above,
    width: width * parts.screen,
    height: width * parts.screen * parts.ratio,
  };
  const programme = isWide
    ? { left: width, top, right: 0, bottom: 0 }
    : { left, width, top: top + width * parts.programme, bottom: 0 };
  const isEmpty = load.status === 'loaded' && load.items.length === 0;
  const room = (isWide ? window - width : width) - 2 * space.edge;

  return (
    <View style={styles.page}>
      {!isFullscreen && (
        <>
          <Image
            source={hall}
            onLoad={() => setDrawn(true)}
            onError={() => setDrawn(true)}
            style={{ position: 'absolute', left, top, width, height: width * parts.hall }}
          />
          <View style={styles.header}>{header}</View>
        </>
      )}
      {isEmpty && !screen && !isFullscreen && (
        <View style={[styles.screen, styles.notice, box]}>
          <Text look="title">{t.empty}</Text>
          <Text look="note" ink="soft">
            {t.soon}
          </Text>
        </View>
      )}
      <View key="screen" style={[styles.screen, isFullscreen ? StyleSheet.absoluteFill : box]}>
        {screen?.({ width: box.width, height: box.height })}
      </View>
      <View key="programme" style={[styles.programme, programme, isFullscreen && styles.hidden]}>
        <TopTabBarInsetContext value={0}>
          <FrameContext value={{ ground: 'transparent', isNight: true }}>
            <ListPage
              load={load}
              idOf={idOf}
              gap={12}
              endThreshold={2}
              cardWidth={Math.floor((room - 2 * space[12]) / 3) - 1}
              renderItem={renderItem}
              empty={null}
            />
          </FrameContext>
        </TopTabBarInsetContext>
      </View>
      {!isFullscreen && <MetaLoading visible={!isDrawn} top={top} backgroundColor={hallGround} />}
    </View>
  );
}

/** Sizes as parts of the hall's width, measured in its picture. */
const parts = given({
  hall: 2048 / 1200,
  side: 0.0715,
  above: 0.06,
  screen: 0.857,
  ratio: 528 / 946,
  programme: 0.69,
});

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: hallGround },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  screen: { position: 'absolute', zIndex: 2 },
  /** Covers the film that is painted on the hall's screen. */
  notice: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[8],
    backgroundColor: given('#f6ead0'),
  },
  programme: { position: 'absolute' },
  hidden: { display: 'none' },
});

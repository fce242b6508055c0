import { use, useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useInsets } from '@/core/device/insets';
import { Backdrop } from '@/core/kit/Backdrop';
import { ExploreCloseButton } from '@/core/kit/explore/buttons';
import { given } from '@/core/kit/given';
import { KeyboardRoom } from '@/core/kit/KeyboardRoom';
import { Layer } from '@/core/kit/Layer';
import { LeavingContext } from '@/core/kit/leaving';
import { Motion } from '@/core/kit/Motion';
import { Moving, useMover } from '@/core/kit/moving';
import { ScrollView } from '@/core/kit/ScrollView';
import { LiveText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { corners, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { C, inkOf } from './look';
import { texts } from './texts';

const SLIDE_MS = 300;
const GREATEST = { width: 760, height: 740 };

/** How high a sheet may be in this window. */
export function useGreatestHeight() {
  const { height } = useWindowDimensions();
  return Math.min(height - useInsets().top - 24, GREATEST.height);
}

interface GardenSheetProps {
  title: string;
  /** The sheet slides away when this turns false, and still shows what it held. */
  isOpen: boolean;
  onClose: () => void;
  /** Called once the sheet has slid away. */
  onGone: () => void;
  notice?: string;
  /** True when its content comes and goes, so that the sheet is as high as it may be. */
  isTall?: boolean;
  children: ReactNode;
}

/** Comes up over the map with something to do. */
export const GardenSheet = (props: GardenSheetProps) => (
  <Layer>
    <Panel {...props} />
  </Layer>
);

/** Begins to rise once the layer has drawn it. */
function Panel(props: GardenSheetProps) {
  const { title, isOpen, onClose, onGone, notice, isTall, children } = props;
  const { closePanel } = useTexts(texts);
  const { height } = useWindowDimensions();
  const { top, bottom } = useInsets();
  const mover = useMover('y', height);
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    if (isOpen) mover.settle(0, SLIDE_MS);
    else mover.settle(height, SLIDE_MS, () => leave());
  }, [isOpen, mover, height]);

  // While it slides away the map can open the next sheet, which then takes the focus anew.
  const isLeaving = use(LeavingContext) || !isOpen;
  const close = () => isOpen && onClose();
  const maxHeight = useGreatestHeight();
  const size = isTall ? { height: maxHeight } : { maxHeight };
  return (
    <View
      aria-hidden={!isOpen}
      importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
      style={[StyleSheet.absoluteFill, !isOpen && styles.leaving]}
    >
      <Motion
        from={{ opacity: 0 }}
        to={{ opacity: isOpen ? 1 : 0 }}
        ms={SLIDE_MS}
        style={[StyleSheet.absoluteFill, styles.veil]}
      />
      <LeavingContext value={isLeaving}>
        <Backdrop label={title} color="transparent" onTouchOutside={close} onBack={close}>
          <View style={styles.room}>
            <KeyboardRoom hasFoot>
              <View style={[styles.foot, { paddingTop: top }]}>
                <Moving mover={mover} style={[styles.sheet, size]}>
                  <View style={styles.header}>
                    <Text look="heading" role="heading" style={[styles.title, inkOf.ink]}>
                      {title}
                    </Text>
                    <ExploreCloseButton label={closePanel} onPress={close} />
                  </View>
                  <View style={[styles.notice, !!notice && styles.said]}>
                    <LiveText look="note" style={inkOf.green}>
                      {notice}
                    </LiveText>
                  </View>
                  <ScrollView
                    keyboardShouldPersistTaps="handled"
                    style={styles.scroll}
                    contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
                  >
                    {children}
                  </ScrollView>
                </Moving>
              </View>
            </KeyboardRoom>
          </View>
        </Backdrop>
      </LeavingContext>
    </View>
  );
}

const styles = StyleSheet.create({
  leaving: { pointerEvents: 'none' },
  veil: { backgroundColor: given('rgba(35,49,39,0.28)'), pointerEvents: 'none' },
  room: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  foot: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    flexShrink: 1,
    width: '100%',
    maxWidth: GREATEST.width,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    backgroundColor: C.paper,
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: space.edge,
    paddingRight: space[8],
    paddingTop: space[8],
  },
  title: { flex: 1 },
  /** Its line is always there, so that nothing moves when something is said. */
  notice: {
    minHeight: 24,
    marginTop: -6,
    justifyContent: 'center',
    paddingHorizontal: space.edge,
  },
  said: { backgroundColor: C.pale },
  scroll: { flexShrink: 1 },
  content: { paddingHorizontal: space.edge, paddingTop: space[4] },
});

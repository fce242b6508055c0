import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { GoldText } from '@/core/kit/GoldText';
import { horizontalGradient } from '@/core/kit/gradient';
import { Motion } from '@/core/kit/Motion';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { useBackKey } from '@/core/kit/useBackKey';
import { useOwnPageShows } from '@/core/navigation/belonging';
import { useTexts } from '@/core/state/language';
import { customStatusBarHeight } from './CustomStatusBar';
import { playerTexts } from './texts';
import type { Choice } from './useTracks';

interface ClarityPanelProps {
  clarity: Choice;
  isOpen: boolean;
  isFullscreen: boolean;
  /** How far the window's edges are covered there. */
  insets: { right: number; bottom: number };
  /** How far to the right the hidden panel waits; at least the player's width. */
  distance: number;
  width: number;
  onClose: () => void;
}

/** Slides in from the right with the clarities, the best on top. */
export function ClarityPanel(props: ClarityPanelProps) {
  const { clarity, isOpen, isFullscreen, insets, distance, width, onClose } = props;
  const texts = useTexts(playerTexts);
  const isPageShown = useOwnPageShows();
  useBackKey(isOpen && isPageShown, onClose);
  const room = {
    width: width + insets.right,
    paddingTop: sized(10) + (isFullscreen ? customStatusBarHeight : 0),
    paddingRight: insets.right,
    paddingBottom: sized(10) + insets.bottom,
  };
  // The focus would pull the closed panel into the picture.
  const tabIndex = isOpen ? 0 : -1;
  return (
    <Motion
      to={{ x: isOpen ? 0 : distance }}
      ms={200}
      aria-hidden={!isOpen}
      style={[styles.panel, !isOpen && styles.closed]}
    >
      <Pressable
        role="button"
        aria-label={texts.close}
        tabIndex={tabIndex}
        onPress={onClose}
        style={styles.beside}
      />
      <View style={[styles.body, room]}>
        <Text style={styles.title}>{texts.clarity}</Text>
        <View role="radiogroup" style={styles.options}>
          {clarity.options.map(({ label, isExists, isVipUnlock }, index) => {
            const Words = isVipUnlock ? GoldText : Text;
            const isChosen = index === clarity.index;
            return (
              <Pressable
                key={label}
                role="radio"
                aria-checked={isChosen}
                aria-disabled={!isExists}
                tabIndex={tabIndex}
                onPress={() => clarity.select(index) && onClose()}
                style={[
                  styles.option,
                  { height: sized(isFullscreen ? 42 : 38) },
                  !isExists && styles.absent,
                  isChosen && styles.chosen,
                ]}
              >
                <Words style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Words>
              </Pressable>
            );
          })}
        </View>
      </View>
    </Motion>
  );
}

const styles = StyleSheet.create({
  panel: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  closed: { pointerEvents: 'none' },
  beside: given({ flex: 1, ...horizontalGradient(['rgba(0,0,0,0)', 'rgba(0,0,0,0.75)'], [0, 1]) }),
  body: given({ backgroundColor: 'rgba(0,0,0,0.75)' }),
  title: given({ color: 'rgba(255,255,255,0.7)', fontSize: sized(13), textAlign: 'center' }),
  // The options are listed from the bottom up.
  options: { flex: 1, flexDirection: 'column-reverse', justifyContent: 'center' },
  option: { alignItems: 'center', justifyContent: 'center' },
  chosen: given({ backgroundColor: 'rgba(255,255,255,0.12)' }),
  absent: { opacity: 0.35 },
  label: given({ color: 'white', fontSize: sized(14) }),
  chosenLabel: { fontWeight: '600' },
});

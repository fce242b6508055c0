import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Motion } from '@/core/kit/Motion';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { usePresence } from '@/core/kit/usePresence';
import { useTexts } from '@/core/state/language';
import { PlainVideo } from '@/shared/video/PlainVideo';
import { texts } from './texts';
import type { AnimationModel } from './useAnimation';

const FADE_MS = 1000;

interface ScreenProps extends Pick<AnimationModel, 'part' | 'parts' | 'video' | 'isOpen' | 'play'> {
  unlockMode: number;
  onUnlock: () => void;
}

/** The hall's screen. It shows a picture of the chosen part, and the film once that is played. */
export function Screen({ part, parts, video, isOpen, play, unlockMode, onUnlock }: ScreenProps) {
  const t = useTexts(texts);
  const shown = parts[part];
  const hasStage = usePresence(!isOpen, FADE_MS);
  return (
    <View style={styles.screen}>
      {isOpen && shown?.can_view && (
        <PlainVideo
          key={part}
          video={video}
          fullscreen={shown.fullscreen_orientation === 0 ? 'landscape' : 'portrait'}
          style={StyleSheet.absoluteFill}
        />
      )}
      {shown && !shown.can_view && <Locked mode={unlockMode} onUnlock={onUnlock} />}
      {hasStage && (
        <Motion to={{ opacity: isOpen ? 0 : 1 }} ms={FADE_MS} style={styles.stage}>
          {shown && <ReloadableImage source={shown.cover} style={styles.picture} />}
          <FixedPressable
            aria-label={t.play}
            onPress={() => play(part)}
            style={({ pressed }) => [styles.play, pressed && styles.pressed]}
          >
            <Icon name="play" size={sized(24)} color={colors.paper} filled />
          </FixedPressable>
        </Motion>
      )}
    </View>
  );
}

/** Stands in place of a film that this user may not watch, and says how to unlock it. */
function Locked({ mode, onUnlock }: { mode: number; onUnlock: () => void }) {
  const t = useTexts(texts);
  return (
    <View style={styles.locked}>
      {mode === 1 && (
        <>
          <Button label={t.unlock} icon="crown" onPress={onUnlock} />
          <Text look="note" ink="onNightSoft">
            {t.unlockTip}
          </Text>
        </>
      )}
      {mode === 2 && (
        <Text look="body" ink="onNightSoft" style={styles.words}>
          {t.toBuy}
        </Text>
      )}
    </View>
  );
}

const sizes = given({ play: 56 });

const styles = StyleSheet.create({
  screen: {
    width: '100%',
    aspectRatio: 16 / 9,
    overflow: 'hidden',
    ...given({ backgroundColor: 'black' }),
  },
  stage: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  play: {
    width: sized(sizes.play),
    height: sized(sizes.play),
    paddingLeft: space[4],
    borderRadius: sized(sizes.play),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.veil,
  },
  pressed: { opacity: 0.7 },
  locked: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[12],
    padding: space[24],
    backgroundColor: colors.nightRaised,
  },
  words: { textAlign: 'center' },
});

import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { player } from '@/core/device/player';
import { useIsWaiting, usePlaybackState } from '@/core/device/player/hooks';
import type { PlaybackState } from '@/core/device/player/types';
import { Icon } from '@/core/kit/Icon';
import { sized } from '@/core/kit/sized';
import { colors, levels } from '@/core/kit/theme';
import { PressableWithAnimated } from '@/core/kit/touchables';
import { useTexts } from '@/core/state/language';
import { togglePlaying } from '../controls';
import { WaitingRing } from '../Waiting';
import { spaceTexts } from './texts';

/** States that a track passes while it loads. The button keeps its sign during these. */
const passing = new Set<PlaybackState>(['buffering', 'ready', 'loading']);

/**
 * Whether music is playing, without flicker while a track loads. It follows every state, also those
 * that pass between two drawings.
 */
function useIsPlaying() {
  const [isPlaying, setPlaying] = useState(() =>
    ['playing', 'buffering'].includes(player.getState()),
  );
  useEffect(() => {
    const follow = (state: PlaybackState) => {
      if (!passing.has(state)) setPlaying(state === 'playing');
    };
    follow(player.getState());
    return player.listen('state', follow);
  }, []);
  return isPlaying;
}

export function PlayButton() {
  const t = useTexts(spaceTexts);
  const state = usePlaybackState();
  const isWaiting = useIsWaiting();
  const isPlaying = useIsPlaying() || isWaiting;
  const hasFailed = state === 'error';
  const label = hasFailed ? t.retry : isPlaying ? t.pause : t.play;
  const icon = hasFailed ? 'refresh' : isPlaying ? 'pause' : 'play';
  return (
    <PressableWithAnimated
      aria-label={label}
      isSwitch
      onPress={() => togglePlaying(isPlaying)}
      style={styles.button}
    >
      <View style={styles.face}>
        <Icon
          name={icon}
          size={sized(28)}
          color={colors.onNight}
          filled={!hasFailed}
          style={icon === 'play' && styles.levelled}
        />
        {isWaiting && <WaitingRing size={SIZE} width={sized(2.5)} />}
      </View>
    </PressableWithAnimated>
  );
}

const SIZE = sized(64);

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE },
  face: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.night,
    boxShadow: levels.floating.boxShadow,
  },
  /** Moved to the right, as a triangle in the exact middle seems to stand too far left. */
  levelled: { marginLeft: sized(4) },
});

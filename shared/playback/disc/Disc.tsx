import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { player } from '@/core/device/player';
import { Artwork } from '@/core/kit/Artwork';
import { given } from '@/core/kit/given';
import { sized } from '@/core/kit/sized';
import { getState, useAppState } from '@/core/state';
import { Moving, useMover } from '@/core/kit/moving';
import type { PlayerTimeline } from '../progress/timeline';
import { Gloss } from './Gloss';
import { discSizes, getMusicSpaceDiscTrackKey } from './rules';
import { createTurntable } from './turntable';

interface DiscProps {
  timeline: PlayerTimeline;
  size: number;
}

/** The cover of the current track, on a record that turns with the music. */
export function Disc({ timeline, size }: DiscProps) {
  const artwork = useAppState((state) => state.artwork);
  const disc = useMover('turn');

  useEffect(() => {
    const turntable = createTurntable(disc);
    const look = () => {
      const { playlist, playlist_index } = getState();
      turntable.look({
        ...timeline.read(),
        trackKey: getMusicSpaceDiscTrackKey(playlist, playlist_index),
        state: player.getState(),
      });
    };
    look();
    const stop = timeline.listen(look);
    return () => {
      stop();
      turntable.close();
    };
  }, [timeline, disc]);

  const { outer, ring, groove, artwork: cover } = discSizes(size);
  return (
    <View style={[styles.place, round(outer)]}>
      <Moving mover={disc} style={[styles.centred, styles.disc, round(outer)]}>
        <View style={[styles.centred, styles.ring, round(ring)]}>
          <View style={[styles.groove, round(groove)]} />
          <View style={[styles.artwork, round(cover)]}>
            <Artwork source={artwork} isAwaited style={styles.picture} />
            <View style={styles.shine} />
          </View>
          <View style={styles.hole} />
        </View>
      </Moving>
      <Gloss size={outer} />
    </View>
  );
}

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const HOLE = sized(10);

const styles = StyleSheet.create(
  given({
    centred: { alignItems: 'center', justifyContent: 'center' },
    place: { boxShadow: '0 1px 5.5px rgba(0,0,0,0.18), 0 14px 36px rgba(0,0,0,0.16)' },
    disc: { backgroundColor: '#2a2a2a', borderWidth: 1, borderColor: 'rgba(255,255,255,0.06)' },
    ring: { backgroundColor: '#171717', borderWidth: 2, borderColor: 'rgba(255,255,255,0.06)' },
    groove: { position: 'absolute', borderWidth: 2, borderColor: 'rgba(255,255,255,0.04)' },
    artwork: {
      overflow: 'hidden',
      backgroundColor: '#000',
      borderWidth: sized(2),
      borderColor: 'rgba(230, 212, 163, 0.75)',
    },
    picture: { width: '100%', height: '100%' },
    shine: {
      position: 'absolute',
      left: '10%',
      right: '10%',
      top: '8%',
      bottom: '8%',
      borderRadius: 999,
      backgroundColor: 'rgba(255,255,255,0.06)',
      borderWidth: 1,
      borderColor: 'rgba(255,255,255,0.08)',
    },
    hole: {
      position: 'absolute',
      width: HOLE,
      height: HOLE,
      borderRadius: HOLE / 2,
      backgroundColor: 'rgba(0,0,0,0.72)',
      borderWidth: 1,
      borderColor: 'rgba(255,255,255,0.12)',
    },
  }),
);

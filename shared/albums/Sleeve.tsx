import { StyleSheet, View } from 'react-native';
import { Artwork } from '@/core/kit/Artwork';
import { verticalGradient } from '@/core/kit/gradient';
import { Motion } from '@/core/kit/Motion';
import { given } from '@/core/kit/given';
import { colors } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import type { AlbumRecord } from './records';
import { isFromAlbum } from './rules';

interface SleeveProps {
  album: AlbumRecord;
  size: number;
  /** How far the record sticks out of the sleeve, at rest and while the album plays. */
  reach: readonly [atRest: number, playing: number];
  corners: number;
}

/** The cover as a sleeve; its record comes out while the album plays. */
export function Sleeve({ album, size, reach, corners }: SleeveProps) {
  const isPlaying = useAppState(
    ({ is_playing, playlist, playlist_index }) =>
      is_playing && isFromAlbum(playlist[playlist_index], album),
  );
  const disc = size * 0.95;
  const grooves = [1, 0.86, 0.72, 0.58].map((share) => disc * share);
  return (
    <View style={{ width: size, height: size }}>
      <Motion to={{ x: isPlaying ? reach[1] : reach[0] }} ms={600} style={styles.behind}>
        {grooves.map((width, index) => (
          <View
            key={width}
            style={[
              styles.groove,
              index === 0 && styles.disc,
              { width, height: width, borderRadius: width / 2 },
              { top: (size - width) / 2, right: (disc - width) / 2 },
            ]}
          />
        ))}
      </Motion>
      <View style={[styles.cover, { borderRadius: corners }]}>
        <Artwork
          source={album.album_image_url}
          style={{ width: size, height: size, borderRadius: corners }}
        />
        <View style={[styles.edge, { borderRadius: corners }]} />
      </View>
    </View>
  );
}

const paint = given({
  groove: 'rgba(255,255,255,0.16)',
  vinyl: ['#39403b', '#161a17', '#2b312d'],
  discShade: '0 6px 18px rgba(29,35,30,0.28)',
  coverShade:
    '0 1px 2px rgba(29,35,30,0.16), 0 6px 14px rgba(29,35,30,0.14), 0 18px 36px rgba(29,35,30,0.16)',
  fold: 'inset 0 0 0 0.5px rgba(29,35,30,0.14), inset 1.5px 0 1px rgba(255,255,255,0.22)',
});

const styles = StyleSheet.create({
  behind: { ...StyleSheet.absoluteFill },
  groove: {
    position: 'absolute',
    borderWidth: 0.6,
    borderColor: paint.groove,
  },
  disc: {
    borderWidth: 0,
    boxShadow: paint.discShade,
    ...verticalGradient(paint.vinyl, [0, 0.5, 1]),
  },
  cover: {
    backgroundColor: colors.mist,
    boxShadow: paint.coverShade,
  },
  /** A shine along the cover's edge, like that of a fold. */
  edge: {
    ...StyleSheet.absoluteFill,
    boxShadow: paint.fold,
    pointerEvents: 'none',
  },
});

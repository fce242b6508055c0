import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import circuitBoard from '@/assets/pictures/circuit-board.svg';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Pager } from '@/core/kit/pager';
import { partOfWidth, scale } from '@/core/kit/scale';
import { corners, space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { texts } from '@/shared/tolvane/texts';

/** A picture of the Tolvane and of its inside. */
export function TolvaneCover({ cover }: { cover: string }) {
  const [index, setIndex] = useState(0);
  const { board } = useTexts(texts);
  return (
    <View style={styles.cover}>
      <Pager index={index} onIndexChange={setIndex}>
        <View style={styles.page}>
          <Image source={cover} resizeMode="contain" style={styles.figure} />
        </View>
        <View style={styles.page}>
          <Image source={circuitBoard} resizeMode="contain" label={board} style={styles.board} />
        </View>
      </Pager>
      <View style={styles.dots}>
        {[0, 1].map((page) => (
          <View key={page} style={[styles.dot, page === index && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const width = scale(given(info.os === 'ios' ? 206.7 : 204));
const height = (width * 860) / 1200;
const boardWidth = partOfWidth(0.33);

const styles = StyleSheet.create({
  cover: { alignSelf: 'stretch', height: height + scale(24), marginHorizontal: -space.edge },
  page: { flex: 1, alignItems: 'center' },
  figure: { width, height },
  board: {
    width: boardWidth,
    height: Math.min(height, (boardWidth * 680) / 600),
    marginRight: partOfWidth(0.01),
  },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scale(6),
    pointerEvents: 'none',
  },
  dot: {
    width: scale(6),
    height: scale(6),
    borderRadius: corners.pill,
    ...given({ backgroundColor: 'rgba(0,0,0,.2)' }),
  },
  current: given({ backgroundColor: '#666' }),
});

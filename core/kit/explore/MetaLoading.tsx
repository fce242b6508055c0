import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { info } from '@/core/device/info';

import { Motion } from '../Motion';
import { PageLoading } from '../PageLoading';
import { sized } from '../sized';
import { usePresence } from '../usePresence';

const FADE_MS = 100;

type MetaLoadingProps = {
  color?: string;
  backgroundColor?: string;
  /** Distance from the top, to leave a header visible. */
  top?: number;
  /** True while the page's pictures load. */
  visible?: boolean;
};

const Indicator = info.layout === 'phone' ? PageLoading : ActivityIndicator;

/** Covers a page until its pictures have loaded, then fades away. */
export function MetaLoading({
  color = 'white',
  backgroundColor = 'black',
  top = 0,
  visible = true,
}: MetaLoadingProps) {
  const isThere = usePresence(visible, FADE_MS);
  if (!isThere) return null;
  return (
    <Motion
      to={{ opacity: visible ? 1 : 0 }}
      ms={visible ? 0 : FADE_MS}
      style={[styles.cover, { top, backgroundColor }]}
    >
      <View style={styles.lifted}>
        <Indicator color={color} />
      </View>
    </Motion>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lifted: { marginBottom: sized(24) },
});

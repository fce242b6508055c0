import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import composerPicture from '@/assets/pictures/scenes/creation/composer.svg';
import { Card } from '@/core/kit/Card';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { TaskLine } from './TaskLine';
import type { Composer } from './play';
import { statuses } from './records';
import type { Composition } from './useComposition';

/** The beast that writes the music. */
export const ComposerPicture = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[styles.picture, style]}>
    <Image source={composerPicture} resizeMode="contain" style={styles.drawing} />
  </View>
);

interface ResultProps {
  composition: Composition;
  composer: Composer;
}

/** The piece that has just been composed. */
export function Result({ composition: { task }, composer }: ResultProps) {
  if (task?.task_status !== statuses.done) return null;
  return (
    <Motion from={{ opacity: 0, y: 12 }} to={{}} ms={300} style={styles.result}>
      <Card style={styles.card}>
        <TaskLine task={task} composer={composer} />
      </Card>
    </Motion>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', aspectRatio: given(500 / 330) },
  drawing: { width: '100%', height: '100%' },
  result: { alignSelf: 'stretch' },
  card: { padding: 0 },
});

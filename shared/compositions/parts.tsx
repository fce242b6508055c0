import type { ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import composerPicture from '@/assets/pictures/scenes/creation/composer.svg';
import { Card } from '@/core/kit/Card';
import { BusySign } from '@/core/kit/form/buttons';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Motion } from '@/core/kit/Motion';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { TaskLine } from './TaskLine';
import type { Composer } from './play';
import { statuses } from './records';
import type { Composition } from './useComposition';

interface ComposerProps {
  /** Width of its picture. */
  width: DimensionValue;
  subject: string;
  note: string;
  /** Its name. */
  children: ReactNode;
}

/** The beast that writes the music, and what it does. */
export const AboutComposer = ({ width, subject, note, children }: ComposerProps) => (
  <View style={styles.composer}>
    <View style={[styles.picture, { width }]}>
      <Image source={composerPicture} resizeMode="contain" style={styles.drawing} />
    </View>
    {children}
    <Text look="body" ink="soft" style={styles.centred}>
      {subject}
    </Text>
    <Text look="note" ink="faint" style={styles.centred}>
      {note}
    </Text>
  </View>
);

/** How far a piece is, beside the sign that something is under way. */
export const Progress = ({ text }: { text: string }) => (
  <View style={styles.progress}>
    <BusySign />
    {text && (
      <Text look="body" ink="white" numberOfLines={1} style={styles.far}>
        {text}
      </Text>
    )}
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
  composer: { alignItems: 'center', gap: space[4] },
  centred: { textAlign: 'center' },
  picture: { alignSelf: 'center', aspectRatio: given(500 / 330) },
  drawing: { width: '100%', height: '100%' },
  progress: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: space[8] },
  far: { flexShrink: 1, fontWeight: '600' },
  result: { alignSelf: 'stretch' },
  card: { padding: 0 },
});

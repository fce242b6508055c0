import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/core/state/language';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { Motion } from '../Motion';
import { PageLoading } from '../PageLoading';
import { colors, space } from '../theme';
import type { ListLoad, LoadWords } from './load';
import { Failed, Missing, Nothing, Waiting } from './states';
import { texts } from './texts';

interface InPlaceOfRowsProps {
  load: ListLoad<unknown>;
  empty?: string | null;
  /** Something to press below those words. */
  action?: ReactNode;
  words?: LoadWords;
  /** The shapes of the rows that come. */
  quiet?: ReactNode;
}

/** Stands in place of a list's rows while there are none. */
export function InPlaceOfRows({ load, empty, action, words, quiet }: InPlaceOfRowsProps) {
  if (load.status === 'loading') {
    return (
      <View style={styles.waiting}>
        {quiet}
        <View style={quiet ? StyleSheet.absoluteFill : styles.waiting}>
          <Waiting label={words?.loading} />
        </View>
      </View>
    );
  }
  if (load.status === 'failed') return <Failed isList retry={load.retry} label={words?.retry} />;
  if (load.status === 'missing') return <Missing />;
  return empty !== null && <Nothing text={empty}>{action}</Nothing>;
}

/** Stands below the last row: the next page is loading, has failed, or there is none. */
export function End({ load: { more, loadMore } }: { load: ListLoad<unknown> }) {
  const { retry } = useTexts(texts);
  return (
    <View style={styles.end}>
      {more === 'loading' && <PageLoading />}
      {more === 'failed' && loadMore && <Button label={retry} onPress={loadMore} />}
      {more === 'none' && (
        // Nobody sees where it stood before the rows got their heights.
        <Motion from={{ opacity: 0 }} to={{}} ms={400}>
          <Icon name="leaf" size={space[16]} color={colors.leaf} />
        </Motion>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1 },
  end: { minHeight: space[40], alignItems: 'center', justifyContent: 'center' },
});

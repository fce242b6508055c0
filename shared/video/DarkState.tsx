import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import type { PageLoad } from '@/core/kit/page/load';
import { texts as pageTexts } from '@/core/kit/page/texts';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { BackOverVideo } from './BackOverVideo';
import { playerTexts } from './texts';
import { VideoLoading } from './VideoLoading';

interface DarkStateProps {
  load: PageLoad;
  /** Text when there is nothing to watch. */
  empty: string;
}

/**
 * Stands in for a video that fills the page while it loads or fails. It always has a back button.
 */
export function DarkState({ load, empty }: DarkStateProps) {
  const t = useTexts({ ...playerTexts, missing: pageTexts.missing });
  return (
    <View style={styles.page}>
      {load.status === 'loading' && <VideoLoading />}
      {load.status === 'failed' && load.retry && <Button label={t.retry} onPress={load.retry} />}
      {(load.status === 'loaded' || load.status === 'missing') && (
        <Text look="body" ink="onNightSoft" style={styles.words}>
          {load.status === 'missing' ? t.missing : empty}
        </Text>
      )}
      <BackOverVideo />
    </View>
  );
}

const styles = StyleSheet.create({
  page: given({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: '15%',
    backgroundColor: 'black',
  }),
  words: { paddingHorizontal: space[24], textAlign: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { IconButton } from '@/core/kit/IconButton';
import type { PageLoad } from '@/core/kit/page/load';
import { texts as pageTexts } from '@/core/kit/page/texts';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { back } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { playerTexts } from './texts';
import { VideoLoading } from './VideoLoading';

interface DarkStateProps {
  load: PageLoad;
  /** What to say when there is nothing to watch. */
  empty: string;
}

/** Stands in for a page that a video fills, while there is none; there is always a way back. */
export function DarkState({ load, empty }: DarkStateProps) {
  const t = useTexts({ ...playerTexts, missing: pageTexts.missing });
  const top = useTopInset();
  return (
    <View style={styles.page}>
      {load.status === 'loading' && <VideoLoading />}
      {load.status === 'failed' && load.retry && <Button label={t.retry} onPress={load.retry} />}
      {(load.status === 'loaded' || load.status === 'missing') && (
        <Text look="body" ink="onNightSoft" style={styles.words}>
          {load.status === 'missing' ? t.missing : empty}
        </Text>
      )}
      <IconButton
        icon="back"
        label={t.back}
        color={colors.paper}
        size={26}
        strokeWidth={2}
        onPress={back}
        style={[styles.back, { top }]}
      />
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
  back: { position: 'absolute', left: 0, width: sized(48), height: sized(44) },
});

import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Page } from '@/core/kit/page/Page';
import { partOfWidth } from '@/core/kit/scale';
import { LiveText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useLanguage, useTexts } from '@/core/state/language';
import { CompositionForm } from '@/shared/compositions/CompositionForm';
import { AboutComposer, Result } from '@/shared/compositions/parts';
import { statuses } from '@/shared/compositions/records';
import { isUnfinished } from '@/shared/compositions/rules';
import { composingTexts, toolTexts } from '@/shared/compositions/texts';
import { useComposition } from '@/shared/compositions/useComposition';

/** With more pieces than this before it, one need not wait here for a new one. */
const LONG_QUEUE = 5;

/** Has the machine compose a piece from a composer's fragments and the listener's words. */
export default function ZivraMuse() {
  const t = useTexts({ ...composingTexts, ...toolTexts });
  const isChinese = useLanguage() !== 'ENG';
  const composition = useComposition(toolTexts);
  const { storages, task, progress } = composition;
  const placeholders = {
    loading: t.loading,
    loaded: t.choose,
    failed: t.loadFailed,
    missing: t.loadFailed,
  };
  const waitsLong = task?.task_status === statuses.waiting && task.before_count > LONG_QUEUE;

  async function refresh() {
    await storages.refresh();
    if (task && !isUnfinished(task)) composition.forget();
  }

  return (
    <Page
      load={{ status: 'loaded', isRefreshing: storages.isRefreshing, refresh }}
      canRefresh
      style={styles.page}
    >
      <AboutComposer width={partOfWidth(0.45)} subject={t.subtitle} note={t.slogan}>
        <Text look="title" role="heading">
          {t.name}
          {isChinese && (
            <Text look="note" ink="faint">
              {' (kuí)'}
            </Text>
          )}
        </Text>
      </AboutComposer>
      <CompositionForm
        composition={composition}
        labels={t}
        placeholder={placeholders[storages.status]}
      />
      <Result composition={composition} composer="岚夔" />
      <Button
        kind="main"
        label={t.start}
        isBusy={composition.isBusy}
        onPress={composition.start}
        style={styles.start}
      />
      <View style={styles.progress}>
        <LiveText look="note" ink="soft">
          {progress}
        </LiveText>
        {waitsLong && <Button label={t.waitInWorks} onPress={composition.forget} />}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space[24] },
  start: { width: partOfWidth(0.7) },
  progress: { alignItems: 'center', gap: space[12] },
});

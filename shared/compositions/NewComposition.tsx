import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { IconButton } from '@/core/kit/IconButton';
import { Page } from '@/core/kit/page/Page';
import { Pressable } from '@/core/kit/Pressable';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { space, TOUCH } from '@/core/kit/theme';
import { openRoute, useOwnPage, usePageExtras } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { CompositionForm } from './CompositionForm';
import { AboutComposer, Progress, Result } from './parts';
import { composingTexts, newCompositionTexts } from './texts';
import { useComposition } from './useComposition';

const isPhone = info.layout === 'phone';

/** Has a piece composed by people and a machine together, and leads to those made before. */
export default function NewComposition() {
  const t = useTexts({ ...composingTexts, ...newCompositionTexts });
  const { close } = useOwnPage();
  const { inTopBar } = usePageExtras<{ inTopBar: boolean }>();
  const top = useTopInset();
  const composition = useComposition(newCompositionTexts);
  const { storages, isBusy, progress } = composition;

  return (
    <View style={styles.screen}>
      <Page
        load={{ ...storages, status: 'loaded' }}
        canRefresh
        width="form"
        style={[styles.page, isPhone && { paddingTop: top + space[40] }]}
      >
        <AboutComposer width="50%" subject={t.subject} note={t.description}>
          <View style={styles.title}>
            <PageTitle look="title">{t.name}</PageTitle>
            <Text look="caption" ink="faint" style={styles.beta}>
              Beta
            </Text>
          </View>
        </AboutComposer>
        <CompositionForm
          composition={composition}
          labels={t}
          placeholder={storages.status === 'loading' ? t.loading : t.choose}
          note={t.more}
        />
        <Result composition={composition} composer="zivraMuse" />
        <View style={styles.foot}>
          <Button
            kind="main"
            label={progress || t.start}
            onPress={composition.start}
            isBusy={isBusy}
            progress={<Progress text={progress} />}
            style={styles.start}
          />
          <Pressable
            role="link"
            onPress={() => openRoute('MyWork')}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Text look="body" ink="leaf" style={styles.underlined}>
              {t.works}
            </Text>
          </Pressable>
        </View>
      </Page>
      {isPhone && !inTopBar && (
        <IconButton
          icon="close"
          label={t.close}
          onPress={close}
          style={[styles.close, { top: top + space[4] }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: space[24] },
  title: { flexDirection: 'row', alignItems: 'flex-start' },
  /** Stands at the title's upper right corner, without moving it from the middle. */
  beta: { position: 'absolute', right: -space[40], width: space[40], paddingLeft: space[4] },
  foot: { alignItems: 'center', gap: space[8] },
  // Grows with the English words on the wait, which need nearly all of a phone's width.
  start: { minWidth: '80%', maxWidth: '100%', paddingHorizontal: space[12] },
  link: { justifyContent: 'center', minHeight: sized(TOUCH) },
  underlined: { textDecorationLine: 'underline' },
  pressed: { opacity: 0.5 },
  close: { position: 'absolute', right: space[8], width: sized(TOUCH), height: sized(TOUCH) },
});

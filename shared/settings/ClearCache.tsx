import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { showToast } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { caches, formatSize, type Cache } from './caches';
import { cacheTexts } from './texts';

function useCache({ measure, clear }: Cache, cleared: string) {
  const [size, setSize] = useState<string>();
  const [isClearing, setClearing] = useState(false);

  async function show(hasGigabytes = true) {
    setSize(formatSize(await measure(), hasGigabytes));
  }
  useEffect(() => void measure().then((bytes) => setSize(formatSize(bytes, true))), [measure]);

  return {
    size,
    isClearing,
    show,
    async empty() {
      setClearing(true);
      const isEmpty = await clear();
      await show(false);
      setClearing(false);
      if (isEmpty) showToast(cleared, 3000);
    },
  };
}

/** Shows how much room the app's caches take, and can empty them. */
export default function ClearCache() {
  const t = useTexts(cacheTexts);
  const music = useCache(caches.music, t.cleared);
  const data = useCache(caches.data, t.cleared);
  const [isRefreshing, setRefreshing] = useState(false);

  async function refresh() {
    setRefreshing(true);
    await music.show();
    await data.show();
    setRefreshing(false);
  }

  return (
    <Page load={{ status: 'loaded', isRefreshing, refresh }} canRefresh style={styles.page}>
      <CacheCard name={t.music} about={t.aboutMusic} {...music} />
      <CacheCard name={t.data} about={t.aboutData} {...data} />
    </Page>
  );
}

interface CacheCardProps extends ReturnType<typeof useCache> {
  name: string;
  about: string;
}

function CacheCard({ name, about, size, isClearing, empty }: CacheCardProps) {
  const t = useTexts(cacheTexts);
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <View style={styles.words}>
          <Text look="heading" role="heading">
            {name}
          </Text>
          <Text look="title" ink="leaf">
            {size ?? t.calculating}
          </Text>
        </View>
        <Button label={t.clear} hint={name} isBusy={isClearing} onPress={() => void empty()} />
      </View>
      <Text look="note" ink="soft">
        {about}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[16] },
  card: { gap: space[12] },
  top: { flexDirection: 'row', alignItems: 'center', gap: space[12] },
  words: { flex: 1, gap: space[4] },
});

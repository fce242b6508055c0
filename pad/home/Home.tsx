import { useCallback, useRef } from 'react';
import {
  ActivityIndicator,
  RefreshControl,
  StyleSheet,
  View,
  type ScrollViewInstance,
} from 'react-native';
import { useTopTabBarInset } from '@/core/kit/glass/TopTabBarInset';
import { ScrollView } from '@/core/kit/ScrollView';
import { colors } from '@/core/kit/theme';
import { useFocusEffect } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { useRecommends } from '@/shared/home/useRecommends';
import { Retry } from '@/shared/shell/Retry';
import { AlbumCard, ProductCard, SmartLabelCard } from './cards';
import { OurTeam } from './OurTeam';
import { Section } from './Section';
import { texts } from './texts';
import { units } from './unit';

/** What the tablet opens on: four rows of recommendations. */
export function Home() {
  const paddingTop = useTopTabBarInset() + units(15);
  const words = useTexts(texts);
  const { sections, status, isRefreshing, refresh, retry, loadBatch } = useRecommends();

  const page = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  useFocusEffect(
    useCallback(() => {
      if (offset.current <= 0) return;
      const frame = requestAnimationFrame(() =>
        page.current?.scrollTo({ y: offset.current, animated: false }),
      );
      return () => cancelAnimationFrame(frame);
    }, []),
  );

  if (status === 'loading') {
    return (
      <View style={[styles.page, { paddingTop: paddingTop + 16 }]}>
        <ActivityIndicator color={colors.leaf} />
      </View>
    );
  }
  if (!sections) return <Retry onPress={retry} />;
  return (
    <ScrollView
      ref={page}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={refresh}
          progressViewOffset={paddingTop}
        />
      }
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingTop }]}
    >
      <Section
        title={words.musicPackages}
        items={sections.smart_label}
        loadBatch={() => loadBatch('smart_label')}
        gap={11}
        edge={78}
        isEdgeSoft
        renderCard={(item) => <SmartLabelCard item={item} />}
      />
      <Section
        title={words.soundtracks}
        items={sections.ost_album}
        loadBatch={() => loadBatch('ost_album')}
        gap={15.5}
        edge={44}
        renderCard={(item) => <AlbumCard item={item} />}
      />
      <Section
        title={words.originals}
        items={sections.original_album}
        loadBatch={() => loadBatch('original_album')}
        gap={15.5}
        edge={44}
        renderCard={(item) => <AlbumCard item={item} />}
      />
      <Section
        title={words.products}
        items={sections.product}
        loadBatch={() => loadBatch('product')}
        gap={15.5}
        edge={44}
        renderCard={(item) => <ProductCard item={item} />}
      />
      <OurTeam />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.paper },
  content: { paddingHorizontal: units(28), paddingBottom: units(300) },
});

import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import vip from '@/assets/pictures/badges/vip.svg';
import vipCht from '@/assets/pictures/badges/vip-cht.svg';
import vipEng from '@/assets/pictures/badges/vip-eng.svg';
import noSkin from '@/assets/pictures/theme-none.svg';
import { useBrandRefresh } from '@/core/kit/brandRefresh';
import { BrandRefreshSlot } from '@/core/kit/BrandRefreshLogo';
import { Image } from '@/core/kit/Image';
import { List } from '@/core/kit/List';
import { PageLoading } from '@/core/kit/PageLoading';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { usePagedList } from '@/core/server/usePagedList';
import { useAppState } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import { Retry } from '@/shared/albums/Retry';
import type { AppThemeRecord } from '@/shared/skins/records';
import { nameOf } from '@/shared/skins/rules';
import { texts } from '@/shared/skins/texts';
import { useChooseSkin } from './useChooseSkin';

const NONE = 'unset';
const none: AppThemeRecord = {
  app_theme_id: -1,
  app_theme_product_id: NONE,
  app_theme_name_chs: texts.none[0],
  app_theme_name_cht: texts.none[1],
  app_theme_name_eng: texts.none[2],
};

const idOf = (skin: AppThemeRecord) => String(skin.app_theme_product_id);
const skins = { request: { path: ['app_theme'] }, idOf };

/** The skins that the app can wear, and its own look before them. */
export default function AppThemes() {
  const { items, status, refresh, retry, loadNext } = usePagedList<AppThemeRecord>(skins);
  const brand = useBrandRefresh({ load: refresh });
  const appliedId = useAppState((state) => state.app_theme_product_id) || NONE;
  const { choose, cancelApplyTheme } = useChooseSkin();
  if (status === 'failed') return <Retry onPress={retry} />;

  return (
    <View style={styles.page}>
      <List
        {...brand.scrollProps}
        data={status === 'loaded' ? [none, ...items] : []}
        numColumns={3}
        columnWrapperStyle={styles.row}
        keyExtractor={idOf}
        renderItem={({ item }) => (
          <Skin
            skin={item}
            isApplied={idOf(item) === appliedId}
            onPress={() => void (item === none ? cancelApplyTheme() : choose(item))}
          />
        )}
        onEndReached={loadNext}
        onEndReachedThreshold={0.3}
        ListHeaderComponent={status === 'loading' ? <PageLoading style={styles.loading} /> : null}
        ListFooterComponent={<View style={styles.end} />}
        contentContainerStyle={styles.content}
      />
      {brand.showRefreshMark && (
        <BrandRefreshSlot
          top={brand.refreshLogoTop}
          refreshing={brand.refreshing}
          pullDistance={brand.pullDistance}
        />
      )}
    </View>
  );
}

const badges = { CHS: vip, CHT: vipCht, ENG: vipEng };

interface SkinProps {
  skin: AppThemeRecord;
  isApplied: boolean;
  onPress: () => void;
}

function Skin({ skin, isApplied, onPress }: SkinProps) {
  const language = useLanguage();
  return (
    <Pressable
      role="radio"
      aria-checked={isApplied}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <View style={[styles.frame, isApplied && styles.appliedFrame]}>
        <Image
          source={skin === none ? noSkin : skin.cover}
          resizeMode="contain"
          style={styles.cover}
        />
      </View>
      <Text numberOfLines={2} style={[styles.name, isApplied && styles.appliedName]}>
        {nameOf(skin, language)}
      </Text>
      {skin.unlock_mode === 1 && (
        <Image source={badges[language]} resizeMode="contain" label="VIP" style={styles.badge} />
      )}
    </Pressable>
  );
}

const windowWidth = Math.min(Dimensions.get('window').width, scale(390));
const band = 0.92 * windowWidth;
const coverWidth = (band - scale(20)) / 3;
/** Wider windows have room beside the grid. */
const margin = (Dimensions.get('window').width - band) / 2;
const badgeSize = 0.08 * windowWidth;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: scale(8) },
  loading: { paddingVertical: scale(24) },
  row: { paddingHorizontal: margin, gap: scale(10), marginBottom: scale(18) },
  end: { height: scale(150) },

  cell: { width: coverWidth },
  pressed: { opacity: 0.7 },
  frame: {
    height: (coverWidth * 4) / 3,
    borderRadius: scale(8),
    borderWidth: scale(1),
    borderColor: colors.line,
    overflow: 'hidden',
  },
  appliedFrame: { borderWidth: scale(1.5), borderColor: '#85bf6a' },
  cover: { width: '100%', height: '100%' },
  name: {
    marginTop: scale(8),
    fontSize: scale(13),
    lineHeight: scale(18),
    color: colors.ink,
    textAlign: 'center',
  },
  appliedName: { color: '#5a7d4d' },
  badge: { position: 'absolute', top: 0, right: 0, width: badgeSize, height: badgeSize },
});

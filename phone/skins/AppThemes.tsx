import { StyleSheet, View } from 'react-native';
import vipCht from '@/assets/pictures/badges/vip-cht.svg';
import vipEng from '@/assets/pictures/badges/vip-eng.svg';
import vip from '@/assets/pictures/badges/vip.svg';
import noSkin from '@/assets/pictures/theme-none.svg';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { ListPage } from '@/core/kit/page/ListPage';
import { Pressable } from '@/core/kit/Pressable';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import { useAppState } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import { readSkin, type AppThemeRecord } from '@/shared/skins/records';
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

const idOf = (skin: AppThemeRecord) => skin.app_theme_product_id;
const skins = { request: { path: ['app_theme'] }, read: readSkin, idOf };

/** The skins to choose from; the first entry is the app's own look. */
export default function AppThemes() {
  const { items, ...list } = useList(skins);
  const appliedId = useAppState((state) => state.app_theme_product_id) || NONE;
  const { choose, cancelApplyTheme } = useChooseSkin();

  const all = list.status === 'loaded' ? [none, ...items] : [];
  const rows = Array.from({ length: Math.ceil(all.length / 3) }, (_, row) =>
    all.slice(3 * row, 3 * row + 3),
  );

  return (
    <ListPage
      load={{ ...list, items: rows }}
      idOf={([first]) => idOf(first ?? none)}
      renderItem={({ item: row }) => (
        <View style={styles.row}>
          {row.map((skin) => (
            <Skin
              key={idOf(skin)}
              skin={skin}
              isApplied={idOf(skin) === appliedId}
              onPress={() => void (skin === none ? cancelApplyTheme() : choose(skin))}
            />
          ))}
        </View>
      )}
    />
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
      <Text
        look="note"
        numberOfLines={2}
        style={[styles.name, isApplied && { color: applied.name }]}
      >
        {nameOf(skin, language)}
      </Text>
      {skin.unlock_mode === 1 && (
        <Image source={badges[language]} resizeMode="contain" label="VIP" style={styles.badge} />
      )}
    </Pressable>
  );
}

const band = partOfWidth(0.92);
const coverWidth = (band - scale(20)) / 3;
const badgeSize = partOfWidth(0.08);
const applied = given({ frame: '#85bf6a', name: '#5a7d4d' });

const styles = StyleSheet.create({
  // Wider than on other pages.
  row: {
    flexDirection: 'row',
    gap: scale(10),
    marginHorizontal: partOfWidth(0.04) - space.edge,
  },

  cell: { width: coverWidth },
  pressed: { opacity: 0.7 },
  frame: {
    height: (coverWidth * 4) / 3,
    borderRadius: scale(8),
    borderWidth: scale(1),
    borderColor: colors.line,
    overflow: 'hidden',
  },
  appliedFrame: { borderWidth: scale(1.5), borderColor: applied.frame },
  cover: { width: '100%', height: '100%' },
  name: { marginTop: space[8], textAlign: 'center' },
  badge: { position: 'absolute', top: 0, right: 0, width: badgeSize, height: badgeSize },
});

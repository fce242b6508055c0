import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { ListPage } from '@/core/kit/page/ListPage';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useList } from '@/core/loading';
import { openRoute, usePageParams } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import { readListed, type ListedAnimation } from './records';
import { texts } from './texts';

const idOf = ({ animation_id }: ListedAnimation) => animation_id;

function listRequest(hasNewContent: boolean) {
  const has_new = String(hasNewContent);
  return getLayout() === 'phone'
    ? { path: ['animation'], query: { has_new, limit: 6 } }
    : { path: ['animation'], query: { limit: 6 }, lastQuery: { has_new } };
}

/** All animations, as the programme of a cinema. */
export default function Animations() {
  const { hasNewContent = false } = usePageParams('Animations');
  const animations = useList({ request: listRequest(hasNewContent), read: readListed, idOf });
  return (
    <ListPage
      load={animations}
      idOf={idOf}
      gap={40}
      endThreshold={0.5}
      renderItem={({ item }) => <AnimationRow animation={item} />}
    />
  );
}

function AnimationRow({ animation }: { animation: ListedAnimation }) {
  const language = useLanguage();
  const t = useTexts(texts);
  const { animation_id: id, ost, release_year, chinese_title, english_title } = animation;
  const names = {
    title: chinese_title,
    title_cht: animation.traditional_chinese_title,
    title_eng: english_title,
  };
  const rights = localized(animation, 'copyright_information', language);
  return (
    <View style={styles.row}>
      <FixedPressable
        aria-label={albumTitle(animation, language)}
        onPress={() => openContent('animation', animation)}
        style={({ pressed }) => [styles.whole, pressed && styles.pressed]}
      />
      <View style={styles.left}>
        <View style={styles.poster}>
          <ReloadableImage source={animation.cover} style={styles.picture} />
        </View>
        {rights !== '' && (
          <Text look="caption" ink="faint" style={styles.rights}>
            © {rights}
          </Text>
        )}
      </View>
      <View style={styles.right}>
        <Text look="heading" role="heading" style={styles.words}>
          {albumTitle(animation, language)}
          {release_year !== '' && (
            <Text look="note" ink="faint">
              （{release_year}）
            </Text>
          )}
        </Text>
        <Text look="note" ink="faint" style={styles.words}>
          {language === 'ENG' ? english_title && chinese_title : english_title}
        </Text>
        <Text look="note" ink="soft" style={styles.credits}>
          {exactText(animation, 'creative_information', language)}
        </Text>
        <View style={styles.buttons}>
          {ost && <Button isSmall label={t.soundtrack} onPress={() => openContent('album', ost)} />}
          {animation.has_images && (
            <Button
              isSmall
              label={t.stills}
              onPress={() => openRoute('AnimationImages', { id, ...names })}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const sizes = given({ poster: [142, 200] });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space[16] },
  /** Lies beneath the words, so that the buttons among them can still be pressed. */
  whole: { ...StyleSheet.absoluteFill, borderRadius: corners.card },
  pressed: { backgroundColor: colors.mist },
  left: { width: sized(sizes.poster[0]!), gap: space[8], pointerEvents: 'none' },
  poster: { ...levels.picture, height: sized(sizes.poster[1]!) },
  picture: { width: '100%', height: '100%', borderRadius: levels.picture.borderRadius },
  rights: { textAlign: 'center' },
  right: { flex: 1, gap: space[4], pointerEvents: 'box-none' },
  words: { pointerEvents: 'none' },
  credits: { marginTop: space[8], pointerEvents: 'none' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space[8], marginTop: space[12] },
});

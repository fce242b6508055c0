import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { corners, space } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { useLanguage, useTexts } from '@/core/state/language';
import { showCode } from '@/shared/sharing/share';
import { albumTitle } from '@/shared/albums/albumTitle';
import { Context } from '@/shared/albums/Context';
import { playAlbum } from '@/shared/albums/play';
import type { AlbumRecord } from '@/shared/albums/records';
import { getAlbumAudios } from '@/shared/albums/rules';
import { Sleeve } from '@/shared/albums/Sleeve';
import { texts } from '@/shared/albums/texts';
import { star, starGold } from '@/shared/favorites/star';

interface HeroProps {
  album: AlbumRecord;
  width: number;
  isFavorite: boolean;
  onFavorite: () => void;
  /** True while the album's tracks are loading. */
  isComing: boolean;
}

/** The album's cover and names, with the buttons for the whole album. */
export function Hero({ album, width, isFavorite, onFavorite, isComing }: HeroProps) {
  const { id, albumType } = usePageParams('Album');
  const t = useTexts(texts);
  const subtitle = [album.english_title, album.release_year].filter(Boolean).join(' · ');
  const title = albumTitle(album, useLanguage());
  return (
    <>
      <View style={styles.hero}>
        <Sleeve
          album={album}
          size={Math.min(width * 0.48, 280)}
          reach={[16, 44]}
          corners={corners.card}
        />
        <View style={styles.words}>
          <PageTitle look="display">{title}</PageTitle>
          {subtitle !== '' && (
            <Text look="body" ink="faint">
              {subtitle}
            </Text>
          )}
          <View style={styles.buttons}>
            {(isComing || getAlbumAudios(album).length > 0) && (
              <Button
                icon="play"
                label={t.playAll}
                kind="main"
                isDisabled={isComing}
                onPress={() => void playAlbum(album)}
                style={styles.play}
              />
            )}
            <Button
              icon={{ path: star }}
              iconFill={isFavorite ? starGold : undefined}
              label={isFavorite ? t.favorited : t.favorite}
              isPressed={isFavorite}
              onPress={onFavorite}
              style={styles.star}
            />
            <Button
              icon="share"
              label={t.share}
              onPress={() =>
                showCode('album', { album_id: id, album_type: albumType ?? album.album_type })
              }
            />
          </View>
        </View>
      </View>
      {Boolean(album.introduction || album.introduction_cht) && (
        <Context text_chs={album.introduction} text_cht={album.introduction_cht} maxLength={142} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // The wide gap leaves room for the record that sticks out of its sleeve.
  hero: { flexDirection: 'row', alignItems: 'center', gap: 56 },
  words: { flex: 1, gap: space[8] },
  // Small gaps keep all buttons in one line, also when the star is set and its label is longer.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space[8], marginTop: space[16] },
  play: { paddingHorizontal: space[16] },
  // Wide enough for either label, so that a press never moves the other buttons.
  star: { minWidth: 108 },
});

import { Pressable, StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Card } from '@/core/kit/Card';
import { Icon } from '@/core/kit/Icon';
import { Image } from '@/core/kit/Image';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import type { MessageBoardModel } from '@/shared/messages/useMessageBoard';
import type { MusicVideoRecord } from './records';
import { texts } from './texts';

interface MusicVideoContentProps {
  video: MusicVideoRecord;
  board: MessageBoardModel;
  openAlbum: (album: NonNullable<MusicVideoRecord['ost']>) => void;
}

/** What stands below a music video: its words, its music, who made it, and what people say. */
export function MusicVideoContent({ video, board, openAlbum }: MusicVideoContentProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  /** Only English falls back on the simplified text. */
  const titleIn = language === 'ENG' ? localized : exactText;
  const { ost, authors } = video;
  return (
    <>
      <View style={styles.words}>
        <Text look="title" role="heading">
          {titleIn(video, 'title', language)}
        </Text>
        <Text look="reading" ink="soft">
          {titleIn(video, 'description', language)}
        </Text>
      </View>
      {ost && (
        <Section title={exactText(video, 'custom_album_label', language) || t.album}>
          <Card onPress={() => openAlbum(ost)} style={styles.album}>
            <Image source={ost.album_image_url} style={styles.cover} />
            <Text look="body" numberOfLines={1} style={styles.albumTitle}>
              {albumTitle(ost, language)}
            </Text>
            <Icon name="forward" size={sized(18)} color={colors.inkFaint} />
          </Card>
        </Section>
      )}
      {authors.length > 0 && (
        <Section
          title={t.creators}
          action={
            <Text look="note" ink="faint">
              {authors.length}
              {t.people}
            </Text>
          }
        >
          <View style={styles.people}>
            {authors.map((author) => (
              <Pressable
                key={author.user.username}
                role="link"
                onPress={() => openRoute('Profile', { username: author.user.username })}
                style={({ pressed }) => [styles.person, pressed && styles.pressed]}
              >
                <ReloadableImage source={author.photo} style={styles.photo} />
                <Text look="note" numberOfLines={1}>
                  {author.nickname}
                </Text>
                <Text look="caption" ink="faint" numberOfLines={1}>
                  {exactText(author, 'identity', language)}
                </Text>
              </Pressable>
            ))}
          </View>
        </Section>
      )}
      <Image source={melody} style={styles.melody} />
      <MessageBoard board={board} />
    </>
  );
}

type Album = NonNullable<MusicVideoRecord['ost']>;

const albumTitle = (album: Album, language: string) =>
  language === 'ENG'
    ? album.english_title
    : language === 'CHT'
      ? album.traditional_chinese_title
      : album.chinese_title;

const cover = sized(52);
const photo = sized(56);

const styles = StyleSheet.create({
  words: { gap: space[8] },
  album: { flexDirection: 'row', alignItems: 'center', gap: space[12], padding: space[12] },
  cover: { width: cover, height: cover, borderRadius: corners.small },
  albumTitle: { flex: 1, fontWeight: '600' },
  people: { flexDirection: 'row', flexWrap: 'wrap', gap: space[16] },
  person: { width: sized(84), alignItems: 'center', gap: space[4] },
  photo: { width: photo, height: photo, borderRadius: photo / 2 },
  pressed: { opacity: 0.6 },
  melody: { alignSelf: 'center', width: sized(180), height: sized(90) },
});

/*
 * Lays out what stands below a music video, from a record and a message board that the caller
 * passes in. Title and description come first, then the album if the record has one. The creators,
 * a melody picture and the message board are wrapped in Later, apart from that first part. The
 * component holds no state of its own, so a changed record or board shows as soon as the caller
 * renders again.
 */
import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { Later } from '@/core/kit/Later';
import { LinkCard } from '@/core/kit/LinkCard';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import type { MessageBoardModel } from '@/shared/messages/useMessageBoard';
import { Credits } from '@/shared/video/Credits';
import type { MusicVideoRecord } from './records';
import { texts } from './texts';

interface MusicVideoContentProps {
  video: MusicVideoRecord;
  board: MessageBoardModel;
}

/** What stands below a music video: its words, its music, who made it, and what people say. */
export function MusicVideoContent({ video, board }: MusicVideoContentProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  // Without ost the album section is left out whole; with it, an empty custom label falls back to
  // the general word through ||. The length of authors is read without a check, so it has to be a
  // list, even an empty one, which hides the creators. Three authors give a 3 followed by the word
  // for people.
  const { ost, authors } = video;
  return (
    <>
      <View style={styles.words}>
        <PageTitle look="title">{localized(video, 'title', language)}</PageTitle>
        <Text look="reading" ink="soft">
          {localized(video, 'description', language)}
        </Text>
      </View>
      {ost && (
        <Section title={exactText(video, 'custom_album_label', language) || t.album}>
          <LinkCard
            picture={ost.album_image_url}
            title={albumTitle(ost, language)}
            onPress={() => openContent('album', ost)}
          />
        </Section>
      )}
      <Later>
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
            <Credits authors={authors} />
          </Section>
        )}
        <Image source={melody} style={styles.melody} />
        <MessageBoard board={board} />
      </Later>
    </>
  );
}

const styles = StyleSheet.create({
  words: { gap: space[8] },
  melody: { alignSelf: 'center', width: sized(180), height: sized(90) },
});

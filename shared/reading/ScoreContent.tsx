import { StyleSheet, useWindowDimensions, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Row, Rows } from '@/core/kit/Rows';
import { phoneColumn } from '@/core/kit/scale';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { space } from '@/core/kit/theme';
import { getLayout } from '@/core/state';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import type { MessageBoardModel } from '@/shared/messages/useMessageBoard';
import { TrackRow } from '@/shared/playback/tracks/TrackRow';
import { Gate } from './Gate';
import { playScore } from './play';
import type { ScoreRecord } from './records';
import { Sheets } from './Sheets';
import { scoreTexts, withCount } from './texts';

interface ScoreContentProps {
  score: ScoreRecord;
  board: MessageBoardModel;
}

/** Everything on a score's page. */
export function ScoreContent({ score, board }: ScoreContentProps) {
  const t = useTexts(scoreTexts);
  const language = useLanguage();
  const width = useSheetWidth();
  const { audio, score_audio, music_videos: videos } = score;
  // The server hasn't counted every score's pages.
  const pages = Math.max(score.score_page_count, score.score_images.length);
  return (
    <View style={styles.page}>
      {score.score_images.length > 0 && <Sheets score={score} width={width} />}
      <View style={[styles.page, styles.column]}>
        {[audio, score_audio].map(
          (music, index) =>
            music && (
              <TrackRow
                key={index}
                audioId={music.audio_id}
                title={localized(music, 'filename_without_suffix', language)}
                credits={exactText(music, 'credits', language)}
                isDim={!music.can_listen}
                onPlay={music.can_listen ? () => void playScore(score, music) : undefined}
              />
            ),
        )}
        {videos.length > 0 && (
          <Section title={t.videos}>
            <Rows>
              {videos.map((video) => (
                <Row
                  key={video.music_video_id}
                  label={localized(video, 'title', language)}
                  onPress={() => openContent('musicVideo', video)}
                />
              ))}
            </Rows>
          </Section>
        )}
        {(score.unlock_mode !== 1 || pages > 1) && (
          <Gate
            unlockMode={score.unlock_mode}
            words={{ ...t, membersOnly: withCount(t.membersOnly, pages - 1) }}
          />
        )}
        <Image source={melody} style={styles.melody} />
        <MessageBoard board={board} />
      </View>
    </View>
  );
}

/** Width of the sheets; on phones they fill the window. */
function useSheetWidth() {
  const { width, height } = useWindowDimensions();
  if (getLayout() === 'phone') return Math.min(width, phoneColumn.maxWidth);
  return 0.9 * (Math.min(width, height) - 100);
}

const sizes = given({ melody: [180, 90] });

const styles = StyleSheet.create({
  page: { gap: space[24] },
  column: { width: '100%', maxWidth: 680, alignSelf: 'center' },
  melody: {
    alignSelf: 'center',
    width: sized(sizes.melody[0]!),
    height: sized(sizes.melody[1]!),
  },
});

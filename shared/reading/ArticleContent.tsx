import { StyleSheet, useWindowDimensions, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { bookFont } from '@/core/kit/bookFont';
import { clear } from '@/core/kit/clear';
import { formatFullDateTime } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { Image } from '@/core/kit/Image';
import { useContentWidth, useFrame } from '@/core/kit/page/frame';
import type { LoadWords } from '@/core/kit/page/load';
import { Page } from '@/core/kit/page/Page';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { FixedPressable } from '@/core/kit/touchables';
import { useKnown } from '@/core/navigation';
import { getLayout, useAppState } from '@/core/state';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import type { MessageBoardModel } from '@/shared/messages/useMessageBoard';
import { TrackRow } from '@/shared/playback/tracks/TrackRow';
import { openProfile } from '@/shared/profiles/openProfile';
import { Gate } from './Gate';
import { Html } from './html/Html';
import { playArticle } from './play';
import { readArticleCard, type ArticleCard, type ArticleRecord } from './records';
import { articleBoardTexts, articleTexts } from './texts';
import type { useArticle } from './useArticle';

const PICTURE_PART = 0.882;

interface ArticleContentProps extends ReturnType<typeof useArticle> {
  words?: LoadWords;
}

/** Everything on an article's page. */
export function ArticleContent({ load, board, words }: ArticleContentProps) {
  const known = useKnown(readArticleCard);
  return (
    <Page
      load={load}
      known={known?.title && <Top article={known} />}
      words={words}
      style={styles.page}
    >
      {(article) => (
        <>
          <Top article={article} />
          <Body article={article} board={board} />
        </>
      )}
    </Page>
  );
}

interface TopProps {
  article: Pick<ArticleCard, 'title' | 'title_cht' | 'title_eng'> & Partial<ArticleRecord>;
}

/** The title, which lists know already, and on phones the date. */
function Top({ article }: TopProps) {
  const language = useLanguage();
  return (
    <View style={styles.top}>
      <PageTitle look="display" style={[styles.title, bookFont(language)]}>
        {localized(article, 'title', language)}
      </PageTitle>
      {getLayout() === 'phone' && (
        <Text look="note" ink="faint">
          {formatFullDateTime(article.creation_time).slice(0, -3)}
        </Text>
      )}
    </View>
  );
}

interface BodyProps {
  article: ArticleRecord;
  board: MessageBoardModel;
}

function Body({ article, board }: BodyProps) {
  const { audio, unlock_mode: unlockMode } = article;
  const t = useTexts(articleTexts);
  const language = useLanguage();
  const column = useContentWidth();
  const window = useWindowDimensions();
  const whole = getLayout() === 'phone' ? window.width : column;
  const { ground } = useFrame();
  const isVip = useAppState((state) => state.my_profile.is_vip === true);
  const [album] = article.albums;
  return (
    <>
      <Authors article={article} />
      {audio && (
        <TrackRow
          audioId={audio.audio_id}
          title={localized(audio, 'filename_without_suffix', language)}
          credits={exactText(audio, 'credits', language)}
          isDim={!audio.can_listen}
          onPlay={audio.can_listen ? () => void playArticle(article) : undefined}
        />
      )}
      {album && (
        <Text
          role="link"
          look="body"
          style={styles.album}
          onPress={() => openContent('album', album)}
        >
          {t.album}
          {albumTitle(album, language)}
        </Text>
      )}
      <Image source={melody} style={styles.melody} />
      <View>
        <Html
          html={localized(article, 'context', language)}
          pictureWidth={Math.min(column, whole * PICTURE_PART)}
          language={language}
        />
        {unlockMode !== 0 && !isVip && (
          <View style={[styles.fade, verticalGradient([clear(ground), ground], [0, 1])]} />
        )}
      </View>
      <Gate unlockMode={unlockMode} words={t} />
      <Image source={melody} style={styles.melody} />
      <MessageBoard board={board} writesOn="sheet" texts={articleBoardTexts} />
    </>
  );
}

function Authors({ article }: { article: ArticleRecord }) {
  const { author } = useTexts(articleTexts);
  return (
    <View style={styles.authors}>
      {article.author_profiles.map((person) => (
        <FixedPressable
          key={person.user.username}
          onPress={() => openProfile(person)}
          style={({ pressed }) => [styles.author, pressed && styles.pressed]}
        >
          <ReloadableImage source={person.photo} style={styles.photo} />
          <Text look="note" ink="soft">
            {author}
            {person.nickname}
          </Text>
        </FixedPressable>
      ))}
    </View>
  );
}

const sizes = given({ photo: 100, photoCorners: 5, fade: 120, melody: [180, 90] });
const link = given('rgb(94, 107, 146)');

const styles = StyleSheet.create({
  page: { gap: space[24] },
  top: { gap: space[8] },
  title: { fontWeight: 'bold' },
  authors: { flexDirection: 'row', flexWrap: 'wrap', gap: space[16] },
  author: { width: sized(sizes.photo), gap: space[8] },
  photo: {
    width: sized(sizes.photo),
    height: sized(sizes.photo),
    borderRadius: sized(sizes.photoCorners),
    backgroundColor: colors.mist,
  },
  pressed: { opacity: 0.7 },
  album: { color: link },
  melody: {
    alignSelf: 'center',
    width: sized(sizes.melody[0]!),
    height: sized(sizes.melody[1]!),
  },
  /** Fades out the end of the words. */
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: sized(sizes.fade),
    pointerEvents: 'none',
  },
});

import { StyleSheet } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { Later } from '@/core/kit/Later';
import { LinkCard } from '@/core/kit/LinkCard';
import { openSignIn } from '@/core/kit/LoginPrompt';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import { albumTitle } from '@/shared/albums/albumTitle';
import { openContent } from '@/shared/content/openContent';
import { MessageBoard } from '@/shared/messages/MessageBoard';
import type { MessageBoardModel } from '@/shared/messages/useMessageBoard';
import { unlockTexts } from '@/shared/payments/unlockTexts';
import { Credits } from '@/shared/video/Credits';
import { EpisodeTiles } from './EpisodeTiles';
import { EpisodeWords } from './EpisodeWords';
import type { ShortVideoCompRecord, ShortVideoRecord } from './records';
import { episodeLabel, type Series } from './rules';
import { pageBoardTexts, pageTexts } from './texts';

interface EpisodeSectionsProps extends Pick<ShortVideoCompRecord, 'album' | 'related_product'> {
  /** What the episodes belong to; undefined until it is there. */
  series: Series | undefined;
  episodes: readonly ShortVideoRecord[];
  /** Index of the episode that is being watched. */
  index: number;
  onChoose: (index: number) => void;
  /** Has the episodes to choose from below the related content, even if there is only one. */
  choosesBelow?: boolean;
  board: MessageBoardModel;
}

/**
 * The part below the player of a series or film: the present episode, the others, and related
 * content.
 */
export function EpisodeSections({
  series,
  episodes,
  index,
  onChoose,
  album,
  related_product: product,
  choosesBelow,
  board,
}: EpisodeSectionsProps) {
  const t = useTexts(pageTexts);
  const { title, notLogin, nextTime, signIn } = useTexts(unlockTexts.series);
  const language = useLanguage();
  const episode = episodes[index];
  const labels = episodes.map((one, place) => episodeLabel(series, one, place, language));
  const choice = (
    <Section title={t.episodes}>
      <EpisodeTiles labels={labels} index={index} onChoose={onChoose} />
    </Section>
  );
  return (
    <>
      <EpisodeWords episode={episode} />
      {!choosesBelow && episodes.length > 1 && choice}
      {episode && episode.authors.length > 0 && (
        <Section title={t.credits}>
          <Credits authors={episode.authors} />
        </Section>
      )}
      <Later>
        {album && (
          <Section title={t.album}>
            <LinkCard
              picture={album.album_image_url}
              title={albumTitle(album, language)}
              onPress={() => openContent('album', album)}
            />
          </Section>
        )}
        {product && (
          <Section title={t.product}>
            <LinkCard
              picture={product.cover_for_store}
              title={localized(product, 'product_name', language)}
              onPress={() => openContent('product', product)}
            />
          </Section>
        )}
        {choosesBelow && choice}
        <Image source={melody} style={styles.melody} />
        <MessageBoard
          board={board}
          texts={pageBoardTexts}
          loginTexts={{ title, message: notLogin, notNow: nextTime, signIn }}
          openLogin={openSignIn}
        />
      </Later>
    </>
  );
}

const sizes = given({ melody: [180, 90] });

const styles = StyleSheet.create({
  melody: {
    alignSelf: 'center',
    width: sized(sizes.melody[0]!),
    height: sized(sizes.melody[1]!),
  },
});

import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import type { LoadedList } from '@/core/loading';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { VipPlanRecord } from '@/shared/membership/plans/records';
import { VipForAlbums, VipForAppThemes, VipForDiscover, VipForScores } from './Sections';
import { showcaseTexts } from './texts';
import { useArrivals } from './useArrivals';
import type { ShowcaseContent } from './useShowcase';
import { VipForAudios } from './VipForAudios';

interface ShowcaseProps {
  content: ShowcaseContent;
  plan: VipPlanRecord | undefined;
}

const isPhone = info.layout === 'phone';

/** Whether a list has anything to show; undefined while it is on its way. */
const hasAny = ({ status, items }: Pick<LoadedList<unknown>, 'status' | 'items'>) =>
  status === 'loading' ? undefined : items.length > 0;

/** What the chosen membership brings, with real music and pictures. */
export function Showcase({ content, plan }: ShowcaseProps) {
  const { audios, skins, albums, scores, isEmpty } = content;
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const isFull = plan?.product_key === 'VIP';
  const found = {
    audios: hasAny(audios),
    discover: isFull,
    skins: isFull && isPhone && hasAny(skins),
    albums: hasAny(albums),
    scores: isFull && hasAny(scores),
  };
  const examples = {
    audios: <VipForAudios audios={audios.items} />,
    discover: <VipForDiscover />,
    skins: <VipForAppThemes appThemes={skins.items} />,
    albums: <VipForAlbums albums={albums.items} />,
    scores: <VipForScores scores={scores.items} />,
  };
  const names = useArrivals(found, isFull);
  return (
    <View style={styles.parts}>
      <View style={styles.top}>
        <Text look="title" role="heading">
          {t.benefits}
        </Text>
        {plan && (
          <Text look="body" ink="soft">
            {localized(plan, 'description', language)}
          </Text>
        )}
      </View>
      {names.map((name) => (
        <Fragment key={name}>{examples[name]}</Fragment>
      ))}
      {/* Scores don't count as content, but they would push the note down. */}
      {isEmpty && found.scores !== undefined && (
        <Text look="body" ink="faint" style={styles.planned}>
          {t.planned}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: space[40] },
  top: { gap: space[12] },
  planned: { textAlign: 'center' },
});

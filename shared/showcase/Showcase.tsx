import { StyleSheet, View } from 'react-native';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { VipPlanRecord } from '@/shared/membership/plans/records';
import { VipForAlbums, VipForAppThemes, VipForDiscover, VipForScores } from './Sections';
import { showcaseTexts } from './texts';
import type { ShowcaseContent } from './useShowcase';
import { VipForAudios } from './VipForAudios';

interface ShowcaseProps {
  content: ShowcaseContent;
  plan: VipPlanRecord | undefined;
}

/** What the chosen membership brings, with real music and pictures. */
export function Showcase({ content, plan }: ShowcaseProps) {
  const { audios, appThemes, albums, scores, isComplete, isEmpty } = content;
  const t = useTexts(showcaseTexts);
  const language = useLanguage();
  const isFull = plan?.product_key === 'VIP';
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
      {isComplete && (
        <>
          {audios.length > 0 && <VipForAudios audios={audios} />}
          {isFull && <VipForDiscover />}
          {isFull && appThemes.length > 0 && <VipForAppThemes appThemes={appThemes} />}
          {albums.length > 0 && <VipForAlbums albums={albums} />}
          {isFull && scores.length > 0 && <VipForScores scores={scores} />}
        </>
      )}
      {isEmpty && (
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

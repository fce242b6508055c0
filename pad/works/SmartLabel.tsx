import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { useContentWidth } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { PageTitle } from '@/core/kit/PageTitle';
import { corners, space } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { localized, useLanguage } from '@/core/state/language';
import { PackageAudios, PlayAllButton } from '@/pad/musicPackages/PackageAudios';
import { DetailPage } from '@/pad/shell/DetailPage';
import { playForMembers } from '@/shared/membership/playForMembers';
import { useMemberRecord } from '@/shared/membership/useMemberRecord';
import { onOneLine } from '@/shared/smartLabels/phrase';
import { readSmartLabel, type SmartLabelRecord } from '@/shared/smartLabels/records';
import { reloadSmartLabel, smartLabelRequest } from '@/shared/smartLabels/requests';
import { listSmartLabel } from '@/shared/smartLabels/rules';

/** The page of a smart label, which the tablet calls a music package. */
export default function SmartLabel() {
  const { id } = usePageParams('SmartLabel');
  const load = useMemberRecord({ request: smartLabelRequest(id), read: readSmartLabel });
  return (
    <DetailPage backFades>
      <Page load={load} style={styles.page}>
        {(label) => <Label label={label} />}
      </Page>
    </DetailPage>
  );
}

function Label({ label }: { label: SmartLabelRecord }) {
  const { smart_label_id: sourceId, audios } = label;
  const width = Math.min(0.62 * useContentWidth(), 360);
  const play = (position?: number) =>
    playForMembers({
      source: 'SmartLabel',
      sourceId,
      list: listSmartLabel(label),
      reload: reloadSmartLabel(sourceId),
      position,
      anew: position === undefined,
    });
  return (
    <>
      <View style={styles.top}>
        <ReloadableImage
          source={label.tolvane_image_url}
          resizeMode="contain"
          style={[styles.picture, { width, height: (width * 860) / 1200 }]}
        />
        <PageTitle look="title" style={styles.phrase}>
          {onOneLine(localized(label, 'label_text', useLanguage()))}
        </PageTitle>
        <PlayAllButton audios={audios} play={play} />
      </View>
      <View>
        <PackageAudios audios={audios} play={play} />
      </View>
      <Image source={melody} style={styles.melody} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[40] },
  top: { alignItems: 'center', gap: space[24] },
  picture: { borderRadius: corners.card },
  phrase: { textAlign: 'center' },
  melody: { alignSelf: 'center', width: 140, height: 70, opacity: 0.28 },
});

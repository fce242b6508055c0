import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { colors, radii, type } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { localized, useLanguage } from '@/core/state/language';
import { PackageAudios, PlayAllButton } from '@/pad/musicPackages/PackageAudios';
import { DetailPage, useColumnWidth, WaitingPage } from '@/pad/shell/DetailPage';
import { playForMembers } from '@/shared/membership/playForMembers';
import { useMemberRecord } from '@/shared/membership/useMemberRecord';
import { onOneLine } from '@/shared/smartLabels/phrase';
import { loadSmartLabel } from '@/shared/smartLabels/requests';
import { listSmartLabel } from '@/shared/smartLabels/rules';

/** A label with its audios, which the tablet offers as a music package. */
export default function SmartLabel() {
  const { id } = usePageParams('SmartLabel');
  const { record: label, hasFailed } = useMemberRecord({ id, load: loadSmartLabel });
  const width = useColumnWidth(680);
  const language = useLanguage();

  if (!label) return <WaitingPage hasFailed={hasFailed} />;
  const { smart_label_id: sourceId, audios } = label;
  const play = (position?: number) =>
    playForMembers({
      source: 'SmartLabel',
      sourceId,
      list: listSmartLabel(label),
      position,
      anew: position === undefined,
    });

  const pictureWidth = Math.min(0.62 * width, 360);
  return (
    <DetailPage width={width} topRoom={20} endRoom={250} backFades>
      <View style={styles.top}>
        <ReloadableImage
          source={label.tolvane_image_url}
          resizeMode="contain"
          style={[styles.picture, { width: pictureWidth, height: (pictureWidth * 860) / 1200 }]}
        />
        <Text role="heading" style={styles.phrase}>
          {onOneLine(localized(label, 'label_text', language))}
        </Text>
        <PlayAllButton audios={audios} play={play} />
      </View>
      <PackageAudios audios={audios} play={play} />
      <Image source={melody} style={styles.melody} />
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', marginBottom: 40 },
  picture: { borderRadius: radii.card },
  phrase: {
    ...type.title,
    marginTop: 20,
    marginBottom: 24,
    fontWeight: 'bold',
    color: colors.ink,
    textAlign: 'center',
  },
  melody: { alignSelf: 'center', width: 140, height: 70, marginTop: 56, opacity: 0.28 },
});

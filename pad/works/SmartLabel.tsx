import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { colors, radii, type } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { exactText, localized, useLanguage, useTexts } from '@/core/state/language';
import { DetailFrame, DetailPage, useColumnWidth } from '@/pad/shell/DetailPage';
import { PillButton } from '@/pad/shell/PillButton';
import { texts } from '@/shared/albums/texts';
import { TrackRow } from '@/shared/albums/TrackRow';
import { Waiting } from '@/shared/albums/Waiting';
import { playForMembers } from '@/shared/membership/playForMembers';
import { useMemberRecord } from '@/shared/membership/useMemberRecord';
import { isPlayable } from '@/shared/playback/entries';
import { onOneLine } from '@/shared/smartLabels/phrase';
import { loadSmartLabel } from '@/shared/smartLabels/requests';
import { listSmartLabel } from '@/shared/smartLabels/rules';

/** A label with its audios, which the tablet offers as a music package. */
export default function SmartLabel() {
  const { id = '' } = usePageParams<{ id: string }>();
  const { record: label, hasFailed } = useMemberRecord({ id, load: loadSmartLabel });
  const width = useColumnWidth(680);
  const language = useLanguage();
  const { playAll } = useTexts(texts);

  if (!label) {
    return (
      <DetailFrame>
        <Waiting hasFailed={hasFailed} />
      </DetailFrame>
    );
  }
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
        {audios.length > 0 && (
          <PillButton
            icon="play"
            text={`${playAll}(${audios.length})`}
            isMain
            onPress={() => void play()}
          />
        )}
      </View>
      {audios.map((audio, position) => (
        <TrackRow
          key={audio.audio_id}
          audioId={audio.audio_id}
          title={exactText(audio, 'filename_without_suffix', language)}
          credits={exactText(audio, 'credits', language)}
          isVip={audio.is_vip_audio}
          isDim={!isPlayable(audio)}
          onPlay={() => void play(position)}
          style={position > 0 && styles.nextRow}
        />
      ))}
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
  nextRow: {
    marginTop: 14,
    paddingTop: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  melody: { alignSelf: 'center', width: 140, height: 70, marginTop: 56, opacity: 0.28 },
});

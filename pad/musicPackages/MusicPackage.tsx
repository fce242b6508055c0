import { Dimensions, StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { colors, radii, shadows, type } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { exactText, useLanguage, useTexts } from '@/core/state/language';
import { DetailFrame, DetailPage } from '@/pad/shell/DetailPage';
import { PillButton } from '@/pad/shell/PillButton';
import { texts } from '@/shared/albums/texts';
import { TrackRow } from '@/shared/albums/TrackRow';
import { Waiting } from '@/shared/albums/Waiting';
import { useMusicPackage } from '@/shared/musicPackages/useMusicPackage';
import { isPlayable } from '@/shared/playback/entries';

export default function MusicPackage() {
  const { id = '' } = usePageParams<{ id: string }>();
  const { musicPackage, hasFailed, play, asksToSignIn, closeSignIn } = useMusicPackage(id);
  const language = useLanguage();
  const { playAll } = useTexts(texts);

  if (!musicPackage) {
    return (
      <DetailFrame>
        <Waiting hasFailed={hasFailed} />
      </DetailFrame>
    );
  }
  const { audios, introduction, introduction_cht } = musicPackage;
  return (
    <>
      <DetailPage width={width} topRoom={16} endRoom={200} background={colors.paper}>
        <View style={styles.top}>
          <View style={styles.frame}>
            <ReloadableImage
              source={musicPackage.tolvane_tight_image_url}
              resizeMode="contain"
              style={styles.cover}
            />
          </View>
          <View style={styles.words}>
            <Text role="heading" style={styles.title}>
              {exactText(musicPackage, 'title', language)}
            </Text>
            {Boolean(introduction || introduction_cht) && (
              <Text style={styles.introduction}>
                {exactText(musicPackage, 'introduction', language)}
              </Text>
            )}
            {audios.length > 0 && (
              <PillButton
                icon="play"
                text={`${playAll}(${audios.length})`}
                isMain
                onPress={() => void play()}
              />
            )}
          </View>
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
      <LoginDialog visible={asksToSignIn} onClose={closeSignIn} />
    </>
  );
}

const window = Dimensions.get('window');
const width = Math.min(760, Math.min(window.width, window.height) - 80);
const coverWidth = Math.min(220, width * 0.32);

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: 40, marginBottom: 40 },
  frame: { borderRadius: radii.card, boxShadow: shadows.raised },
  cover: { width: coverWidth, height: (coverWidth * 181) / 230, borderRadius: radii.card },
  words: { flex: 1, alignItems: 'flex-start' },
  title: { ...type.title, fontSize: 26, lineHeight: 36, fontWeight: 'bold', color: colors.ink },
  introduction: {
    marginTop: 10,
    marginBottom: 20,
    fontSize: 15,
    lineHeight: 26,
    color: colors.inkSoft,
  },
  nextRow: {
    marginTop: 14,
    paddingTop: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  melody: { alignSelf: 'center', width: 180, height: 90, marginTop: 56 },
});

import { ScrollView, StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { partOfWidth, scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, radii, shadows, type } from '@/core/kit/theme';
import { usePageParams, usePublish } from '@/core/navigation';
import { exactText, localized, useLanguage } from '@/core/state/language';
import { useMusicPackage } from '@/shared/musicPackages/useMusicPackage';
import { TrackRow } from '@/shared/playback/tracks/TrackRow';
import { Waiting } from '@/shared/shell/Waiting';

export default function MusicPackage() {
  const { id } = usePageParams('MusicPackage');
  const { musicPackage, hasFailed, play, asksToSignIn, closeSignIn } = useMusicPackage(id);
  const publish = usePublish();
  const language = useLanguage();
  /** Only English falls back on the simplified name. */
  const nameOf = language === 'ENG' ? localized : exactText;

  if (!musicPackage) return <Waiting hasFailed={hasFailed} />;
  return (
    <>
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        scrollEventThrottle={10}
        onScroll={({ nativeEvent }) => publish({ scrollOffset: nativeEvent.contentOffset.y })}
      >
        <View style={styles.column}>
          <View style={styles.frame}>
            <ReloadableImage source={musicPackage.tolvane_image_url} style={styles.picture} />
          </View>
          <Text role="heading" style={styles.title}>
            {exactText(musicPackage, 'title', language)}
          </Text>
          <Text style={styles.introduction}>
            {exactText(musicPackage, 'introduction', language)}
          </Text>
          {musicPackage.audios.map((audio, position) => (
            <TrackRow
              key={audio.audio_id}
              audioId={audio.audio_id}
              title={nameOf(audio, 'filename_without_suffix', language)}
              credits={exactText(audio, 'credits', language)}
              isVip={audio.is_vip_audio}
              isNext
              onPlay={() => void play(position)}
              style={styles.row}
            />
          ))}
        </View>
        <Image source={melody} style={styles.melody} />
      </ScrollView>
      <LoginDialog visible={asksToSignIn} onClose={closeSignIn} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { alignItems: 'center', paddingTop: scale(18), paddingBottom: 160 },
  column: { width: partOfWidth(0.84), alignItems: 'center' },
  frame: { borderRadius: radii.card, boxShadow: shadows.raised },
  picture: { width: partOfWidth(0.55), height: partOfWidth(0.349), borderRadius: radii.card },
  title: {
    marginTop: scale(26),
    fontSize: scale(type.title.fontSize),
    lineHeight: scale(type.title.lineHeight),
    fontWeight: 'bold',
    color: colors.ink,
    textAlign: 'center',
  },
  introduction: {
    alignSelf: 'stretch',
    marginTop: scale(14),
    marginBottom: scale(5),
    fontSize: scale(14),
    lineHeight: scale(24),
    color: colors.inkSoft,
  },
  row: { alignSelf: 'stretch' },
  melody: { width: scale(180), height: scale(90), marginTop: scale(44) },
});

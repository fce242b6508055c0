import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { Page } from '@/core/kit/page/Page';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { partOfWidth, scale } from '@/core/kit/scale';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { corners, levels, space } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { exactText, localized, useLanguage } from '@/core/state/language';
import { useMusicPackage } from '@/shared/musicPackages/useMusicPackage';
import { TrackRow } from '@/shared/playback/tracks/TrackRow';

export default function MusicPackage() {
  const { id } = usePageParams('MusicPackage');
  const { load, play, asksToSignIn, closeSignIn } = useMusicPackage(id);
  const language = useLanguage();
  return (
    <>
      <Page load={load} style={styles.page}>
        {(musicPackage) => (
          <>
            <View style={styles.frame}>
              <ReloadableImage source={musicPackage.tolvane_image_url} style={styles.picture} />
            </View>
            <PageTitle look="title" style={styles.title}>
              {localized(musicPackage, 'title', language)}
            </PageTitle>
            <Text look="reading" ink="soft">
              {exactText(musicPackage, 'introduction', language)}
            </Text>
            <View>
              {musicPackage.audios.map((audio, position) => (
                <TrackRow
                  key={audio.audio_id}
                  audioId={audio.audio_id}
                  title={localized(audio, 'filename_without_suffix', language)}
                  credits={exactText(audio, 'credits', language)}
                  isVip={audio.is_vip_audio}
                  isNext={position > 0}
                  onPlay={() => void play(position)}
                />
              ))}
            </View>
            <Image source={melody} style={styles.melody} />
          </>
        )}
      </Page>
      <LoginDialog visible={asksToSignIn} onClose={closeSignIn} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[24] },
  frame: { ...levels.picture, alignSelf: 'center', borderRadius: corners.card },
  picture: { width: partOfWidth(0.55), height: partOfWidth(0.349), borderRadius: corners.card },
  title: { textAlign: 'center' },
  melody: { alignSelf: 'center', width: scale(180), height: scale(90), marginTop: space[16] },
});

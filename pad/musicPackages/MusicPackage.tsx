import { StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { useContentWidth } from '@/core/kit/page/frame';
import { Page } from '@/core/kit/page/Page';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { corners, levels, space } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { exactText, localized, useLanguage } from '@/core/state/language';
import { DetailPage } from '@/pad/shell/DetailPage';
import { useMusicPackage } from '@/shared/musicPackages/useMusicPackage';
import { PackageAudios, PlayAllButton } from './PackageAudios';

export default function MusicPackage() {
  const { id } = usePageParams('MusicPackage');
  const { load, play, asksToSignIn, closeSignIn } = useMusicPackage(id);
  const language = useLanguage();
  const width = Math.min(0.32 * useContentWidth(), 220);
  return (
    <DetailPage>
      <Page load={load} style={styles.page}>
        {(musicPackage) => (
          <>
            <View style={styles.top}>
              <View style={styles.frame}>
                <ReloadableImage
                  source={musicPackage.tolvane_tight_image_url}
                  resizeMode="contain"
                  style={[styles.cover, { width, height: (width * 181) / 230 }]}
                />
              </View>
              <View style={styles.words}>
                <PageTitle look="title">{localized(musicPackage, 'title', language)}</PageTitle>
                {Boolean(musicPackage.introduction || musicPackage.introduction_cht) && (
                  <Text look="reading" ink="soft">
                    {exactText(musicPackage, 'introduction', language)}
                  </Text>
                )}
                <PlayAllButton audios={musicPackage.audios} play={play} />
              </View>
            </View>
            <View>
              <PackageAudios audios={musicPackage.audios} play={play} />
            </View>
            <Image source={melody} style={styles.melody} />
          </>
        )}
      </Page>
      <LoginDialog visible={asksToSignIn} onClose={closeSignIn} />
    </DetailPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[40] },
  top: { flexDirection: 'row', alignItems: 'center', gap: space[40] },
  frame: { ...levels.picture, borderRadius: corners.card },
  cover: { borderRadius: corners.card },
  words: { flex: 1, alignItems: 'flex-start', gap: space[16] },
  melody: { alignSelf: 'center', width: 180, height: 90 },
});

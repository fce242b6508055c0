import { Dimensions, StyleSheet, View } from 'react-native';
import melody from '@/assets/pictures/melody.svg';
import { Image } from '@/core/kit/Image';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { Text } from '@/core/kit/Text';
import { colors, radii, shadows, type } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { exactText, useLanguage } from '@/core/state/language';
import { DetailPage, WaitingPage } from '@/pad/shell/DetailPage';
import { useMusicPackage } from '@/shared/musicPackages/useMusicPackage';
import { PackageAudios, PlayAllButton } from './PackageAudios';

export default function MusicPackage() {
  const { id } = usePageParams('MusicPackage');
  const { musicPackage, hasFailed, play, asksToSignIn, closeSignIn } = useMusicPackage(id);
  const language = useLanguage();

  if (!musicPackage) return <WaitingPage hasFailed={hasFailed} />;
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
            <PlayAllButton audios={audios} play={play} />
          </View>
        </View>
        <PackageAudios audios={audios} play={play} />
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
  melody: { alignSelf: 'center', width: 180, height: 90, marginTop: 56 },
});

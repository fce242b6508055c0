import type { StyleProp, ViewStyle } from 'react-native';
import { localized, useLanguage, useTexts, type Texts } from '@/core/state/language';
import { openContent } from '@/shared/content/openContent';
import { CardSection, PictureCard } from '@/shared/showcase/CardSection';
import { useSizes } from '@/shared/showcase/sizes';
import type { MusicPackageRecord } from '@/shared/musicPackages/records';

const texts = {
  label: ['音乐包内容', '音樂包內容', 'Music Package Content'],
  none: ['暂无相关音乐包', '暫無相關音樂包', 'No music packages'],
} satisfies Texts;

interface VipForMusicPackagesProps {
  musicPackages?: readonly MusicPackageRecord[];
  style?: StyleProp<ViewStyle>;
}

/** @public */
export function VipForMusicPackages({ musicPackages = [], style }: VipForMusicPackagesProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const { width } = useSizes().album;
  return (
    <CardSection title={t.label} none={t.none} cardWidth={width} style={style}>
      {musicPackages.map((item) => (
        <PictureCard
          key={item.music_package_id}
          source={item.tolvane_image_url}
          title={localized(item, 'title', language)}
          width={width}
          height={width * 0.75}
          lines={1}
          onPress={() => openContent('musicPackage', item)}
        />
      ))}
    </CardSection>
  );
}

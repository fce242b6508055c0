import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import yinyin from '@/assets/pictures/yinyin.svg';
import { Image } from '@/core/kit/Image';
import { partOfWidth } from '@/core/kit/scale';
import { Section } from '@/core/kit/Section';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts, type Texts } from '@/core/state/language';
import { Nothing } from '@/shared/showcase/notes';

const texts = {
  label: ['茵茵对话次数', '茵茵對話次數', 'Yinyin Chat Count'],
  none: ['暂无任何内容', '暫無任何內容', 'No content'],
} satisfies Texts;

interface VipForChatYinyinProps {
  content?: string;
  style?: StyleProp<ViewStyle>;
}

/** Tells how often members may talk to Yinyin. @public */
export function VipForChatYinyin({ content = '', style }: VipForChatYinyinProps) {
  const t = useTexts(texts);
  return (
    <Section title={t.label} style={style}>
      {content ? (
        <View style={styles.row}>
          <Image source={yinyin} resizeMode="contain" style={styles.picture} />
          <Text look="body" style={styles.content}>
            {content}
          </Text>
        </View>
      ) : (
        <Nothing text={t.none} />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space[16] },
  picture: { width: partOfWidth(0.21), height: partOfWidth(0.1596) },
  content: { flex: 1 },
});

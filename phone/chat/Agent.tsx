import { useRef, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  TextInput,
  useWindowDimensions,
  View,
  type ViewInstance,
} from 'react-native';
import { given } from '@/core/kit/given';
import { verticalGradient } from '@/core/kit/gradient';
import { Icon, type IconName } from '@/core/kit/Icon';
import { IconButton } from '@/core/kit/IconButton';
import { useTopInset } from '@/core/kit/safeArea';
import { scale } from '@/core/kit/scale';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useCovered } from '@/core/kit/useCovered';
import { back } from '@/core/navigation';

const [green, blue, white, clear] = given(['#cdf1cb', '#d8e8ff', '#ffffff', '#ffffff00']);

const examples = given([
  { text: '播放一些治愈的音乐', color: green },
  { text: '查看今天的幸运色', color: blue },
  { text: '对我说一句鼓励的话吧！', color: '#fbdfdc' },
  { text: '来一点和今天天气搭配的BGM', color: '#e2ddfd' },
  { text: '讲一个笑话听听', color: green },
  { text: '想听一些有活力的音乐', color: blue },
]);

/** Shows what an assistant's page could look like. Nothing on it does anything yet but the way back. */
export default function Agent() {
  const { width, height } = useWindowDimensions();
  const top = useTopInset();
  const page = useRef<ViewInstance>(null);
  const bottom = Math.max(PLAYER, useCovered(page));
  const [text, setText] = useState('');
  const around = TABS + PLAYER;
  return (
    <View ref={page} style={styles.page}>
      <ScrollView
        contentContainerStyle={{ paddingTop: top + scale(60), paddingBottom: around + scale(20) }}
      >
        <View style={[styles.panel, { minHeight: height - scale(60) - around - 140 }]}>
          <Text role="heading" style={styles.greeting}>
            hi~ 我是岚栖AI助手小岚
          </Text>
          <ScrollView
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            style={{ flexGrow: 0, height: width * 0.48 + scale(60) }}
            contentContainerStyle={styles.strip}
          >
            {[0, 2, 4].map((first) => (
              <View key={first} style={styles.pair}>
                <Example {...examples[first]!} width={width} isLeft />
                <Example {...examples[first + 1]!} width={width} isLeft={false} />
              </View>
            ))}
          </ScrollView>
        </View>
      </ScrollView>
      <View style={[styles.head, { top, height: scale(60) }, fade([white, clear])]}>
        <View style={styles.start}>
          <Round icon="back" label="返回" onPress={back} />
          <Round icon="menu" label="对话列表" />
        </View>
        <Round icon="comment" label="新对话" />
      </View>
      <View style={[styles.foot, { bottom }, fade([clear, white])]}>
        <Round icon="mic" label="语音输入" size={45} />
        <TextInput
          value={text}
          onChangeText={setText}
          aria-label="发消息"
          placeholder="发消息"
          placeholderTextColor={colors.inkFaint}
          autoCapitalize="none"
          autoCorrect={false}
          allowFontScaling={false}
          style={[styles.field, { width: width - 97 }]}
        />
      </View>
    </View>
  );
}

interface ExampleProps {
  text: string;
  color: string;
  width: number;
  /** Leans to the left and lies above its neighbours. */
  isLeft: boolean;
}

function Example({ text, color, width, isLeft }: ExampleProps) {
  const size = { width: width * 0.38, height: width * 0.48, marginHorizontal: width * 0.06 };
  const lean = isLeft
    ? [{ translateX: width * 0.08 }, { rotate: '-10deg' }, { scale: 1.07 }]
    : [{ translateX: -width * 0.08 }, { rotate: '10deg' }];
  return (
    <View
      style={[styles.card, size, { borderColor: color, transform: lean, zIndex: Number(isLeft) }]}
    >
      <Text aria-hidden style={[styles.mark, { color }]}>
        “
      </Text>
      <Text style={styles.words}>{text}</Text>
      <View style={styles.pill}>
        <Icon name="sparkles" size={scale(14)} color={colors.paper} />
        <Text look="note" ink="white">
          试试
        </Text>
      </View>
    </View>
  );
}

interface RoundProps {
  icon: IconName;
  label: string;
  size?: number;
  onPress?: () => void;
}

const Round = ({ icon, label, size = scale(40), onPress }: RoundProps) => (
  <IconButton
    icon={icon}
    label={label}
    onPress={onPress}
    size={22}
    style={[styles.round, { width: size, height: size, borderRadius: size / 2 }]}
  />
);

const fade = (ends: string[]) => verticalGradient(ends, [0, 1]);

const TABS = given(60);
const PLAYER = given(48);
const shadow = given({ boxShadow: '0 2px 10px rgba(29,35,30,0.1)' });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.paper },
  start: { flexDirection: 'row', gap: space[12] },
  panel: { justifyContent: 'center' },
  greeting: given({
    fontSize: scale(19),
    fontWeight: 'bold',
    textAlign: 'center',
    marginBottom: scale(20),
  }),
  pair: { flexDirection: 'row' },
  strip: { alignItems: 'center' },
  card: {
    ...shadow,
    ...given({ borderWidth: scale(5.8), borderRadius: 30 }),
    backgroundColor: colors.paper,
  },
  mark: given({
    position: 'absolute',
    top: 0,
    left: scale(10),
    fontSize: scale(80),
    lineHeight: scale(88),
    fontWeight: 'bold',
  }),
  words: given({
    marginTop: scale(40),
    paddingHorizontal: scale(14),
    fontSize: scale(15.6),
    fontWeight: 'bold',
    color: 'black',
  }),
  pill: {
    position: 'absolute',
    right: scale(10),
    bottom: scale(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(4),
    paddingVertical: scale(4),
    paddingHorizontal: scale(10),
    borderRadius: scale(20),
    backgroundColor: given('black'),
  },
  head: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scale(16),
  },
  round: { ...shadow, backgroundColor: colors.paper },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: given(82),
    paddingHorizontal: given(20),
  },
  field: {
    ...shadow,
    height: scale(45),
    paddingHorizontal: scale(18),
    borderRadius: scale(23),
    fontSize: given(scale(15)),
    color: colors.ink,
    backgroundColor: colors.paper,
  },
});

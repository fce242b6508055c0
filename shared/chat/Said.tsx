import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import face from '@/assets/pictures/chat/yinyin-face.svg';
import sits from '@/assets/pictures/chat/yinyin.svg';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { sized } from '@/core/kit/sized';
import { LiveText } from '@/core/kit/LiveText';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';

/** What stands above a conversation. */
export const Heading = ({ children }: { children: string }) => (
  <View style={styles.heading}>
    <Image source={sits} style={styles.sits} />
    <Text look="note" ink="leaf" role="heading">
      {children}
    </Text>
  </View>
);

/** What the listener has said. */
export const ListenerSays = ({ children }: { children: string }) => (
  <View style={styles.bubble}>
    <Text look="body" selectable>
      {children}
    </Text>
  </View>
);

interface YinyinSaysProps {
  children: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
}

/** What Yinyin says, with her face beside it. */
export const YinyinSays = ({ children, ...view }: YinyinSaysProps) => (
  <View {...view} style={styles.answer}>
    <Image source={face} style={styles.face} />
    <View style={styles.words}>
      <Text look="caption" ink="faint">
        茵茵 · Yinyin
      </Text>
      {children}
    </View>
  </View>
);

interface NoticeProps {
  text?: string;
  /** Asks the last question again. */
  retry?: { label: string; onPress: () => void; testID: string };
  testID?: string;
}

/** What became of the last question, below the conversation. */
export const Notice = ({ text, retry, testID }: NoticeProps) => (
  <View testID={testID} style={styles.notice}>
    {text && (
      <LiveText look="note" ink="soft" role="alert">
        {text}
      </LiveText>
    )}
    {retry && <Button kind="quiet" isSmall icon="refresh" {...retry} />}
  </View>
);

/** A small remark at the conversation's end. */
export const Remark = ({ children }: { children: string }) => (
  <LiveText look="note" ink="faint" style={styles.remark}>
    {children}
  </LiveText>
);

const FACE = given(32);

/** Lets what follows begin below her face, to have the whole width. */
export const belowFace = { marginLeft: -sized(FACE) - space[12] };

const styles = StyleSheet.create({
  // Its words begin where hers do.
  heading: { flexDirection: 'row', alignItems: 'center', gap: space[4] },
  sits: { width: sized(FACE) + space[8], aspectRatio: 468 / 378 },
  bubble: {
    alignSelf: 'flex-end',
    maxWidth: '88%',
    paddingVertical: space[8],
    paddingHorizontal: space[16],
    borderRadius: given(18),
    borderBottomRightRadius: corners.small,
    backgroundColor: given('#e3efd9'),
  },
  answer: { flexDirection: 'row', gap: space[12] },
  face: { width: sized(FACE), height: sized(FACE), borderRadius: sized(FACE / 2) },
  words: { flex: 1, gap: space[4] },
  notice: {
    alignItems: 'flex-start',
    gap: space[12],
    marginLeft: sized(FACE) + space[12],
  },
  remark: { textAlign: 'center', color: colors.inkFaint },
});

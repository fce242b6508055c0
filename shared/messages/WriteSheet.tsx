import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { listen } from '@/core/events';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { Motion } from '@/core/kit/Motion';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, looks, space } from '@/core/kit/theme';
import { getLayout } from '@/core/state';
import type { texts } from './texts';
import type { MessageBoardModel } from './useMessageBoard';
import type { usePosting } from './usePosting';

interface WriteSheetProps {
  visible: boolean;
  words: Record<keyof typeof texts, string>;
  board: Pick<MessageBoardModel, 'text' | 'setText'>;
  posting: Pick<ReturnType<typeof usePosting>, 'post' | 'isBusy'>;
  onClose: () => void;
}

/** A sheet to write a longer message. The text stays when it closes, until it is posted. */
export function WriteSheet({ visible, onClose, words, ...sheet }: WriteSheetProps) {
  const close = useEffectEvent(onClose);
  useEffect(() => (visible ? listen('unlockVip', () => close()) : undefined), [visible]);
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      label={words.write}
      color={colors.veil}
      style={styles.place}
    >
      <Sheet {...sheet} words={words} onClose={onClose} />
    </Popup>
  );
}

function Sheet({ words, board, posting, onClose }: Omit<WriteSheetProps, 'visible'>) {
  const { height } = useWindowDimensions();
  const bottom = useBottomInset();
  const [isTyping, setIsTyping] = useState(false);

  async function post() {
    if (await posting.post()) onClose();
  }

  const { small, tall } = heightsOf(height);
  return (
    <>
      <Motion
        from={{ y: tall }}
        to={{ y: isTyping ? 0 : tall - small }}
        style={[styles.sheet, { height: tall }]}
      >
        <View style={styles.top}>
          <Text look="heading" role="heading" style={styles.title}>
            {words.write}
          </Text>
          <Button
            kind="main"
            isSmall
            label={words.post}
            isBusy={posting.isBusy}
            onPress={() => void post()}
          />
        </View>
        <TextInput
          value={board.text}
          onChangeText={board.setText}
          onFocus={() => setIsTyping(true)}
          placeholder={words.placeholder}
          placeholderTextColor={colors.inkFaint}
          aria-label={words.placeholder}
          multiline
          allowFontScaling={false}
          autoCorrect={false}
          style={styles.input}
        />
      </Motion>
      <Pressable
        role="button"
        onPress={onClose}
        style={({ pressed }) => [
          styles.close,
          { height: sized(sizes.close) + bottom, paddingBottom: bottom },
          pressed && styles.pressed,
        ]}
      >
        <Text look="body" ink="soft">
          {words.close}
        </Text>
      </Pressable>
    </>
  );
}

/** Heights of the sheet, which makes room for the keyboard as soon as somebody types. */
const heightsOf = (window: number) =>
  getLayout() === 'phone'
    ? { small: 400, tall: Math.max(400, window - 60) }
    : { small: window * 0.45, tall: window * 0.97 };

const sizes = given({ input: 195, close: 60 });

const column = { width: '100%', maxWidth: 680 } as const;

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  sheet: {
    ...column,
    ...levels.floating,
    maxHeight: '100%',
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space[16],
    paddingLeft: space.edge,
  },
  title: { flex: 1 },
  input: {
    ...looks.reading,
    height: sized(sizes.input),
    marginHorizontal: space.edge,
    color: colors.ink,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  close: {
    ...column,
    position: 'absolute',
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.paper,
  },
  pressed: { opacity: 0.5 },
});

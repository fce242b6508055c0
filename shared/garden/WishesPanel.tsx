import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dayOf } from '@/core/device/clock';
import { Motion } from '@/core/kit/Motion';
import { showAlert } from '@/core/kit/overlay';
import { playUiSound } from '@/core/kit/playUiSound';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { textsNow, useTexts } from '@/core/state/language';
import { addWish, removeWish } from './actions';
import { Action, C, GardenIcon, inkOf, Touch } from './look';
import { OriginalMapDetail } from './OriginalMapDetail';
import { Reward } from './Reward';
import { clip, lengthOf, MAX_WISH_LENGTH, MAX_WISHES } from './state';
import { TextField } from './TextField';
import { texts } from './texts';
import type { Garden } from './useGarden';

interface WishesPanelProps {
  garden: Garden;
  /** The wish that is being written; the panel may close meanwhile. */
  wish: string;
  onWish: (wish: string) => void;
}

/** Where wishes are hung into the tree, and taken down again. */
export function WishesPanel({ garden, wish, onWish }: WishesPanelProps) {
  const { state, change, isBusy } = garden;
  const t = useTexts(texts);
  const [hung, setHung] = useState(0);
  const isFull = state.wishes.length >= MAX_WISHES;

  async function hang() {
    const result = await change((before) => addWish(before, wish));
    if (!result?.changed) return;
    playUiSound('bloom.mp3');
    onWish('');
    setHung((times) => times + 1);
  }

  async function takeDown(id: string) {
    const { removeWish: title, removeWishNote: message, cancel, remove } = textsNow(texts);
    const pressed = await showAlert({ title, message, buttons: [cancel, remove] });
    if (pressed === 1) await change((before) => removeWish(before, id));
  }

  return (
    <>
      <OriginalMapDetail place="wishes">
        <Reward times={hung} icon="wish" color={colors.seal} />
      </OriginalMapDetail>
      <Text look="note" style={[inkOf.muted, styles.intro]}>
        {t.wishesIntro}
      </Text>
      <TextField
        label={t.wishPlaceholder}
        value={wish}
        onChangeText={onWish}
        cut={(typed) => clip(typed, MAX_WISH_LENGTH)}
        readOnly={isBusy}
        multiline
        style={styles.field}
      />
      <Text look="caption" style={[inkOf.muted, styles.counter]}>
        {`${lengthOf(wish)} / ${MAX_WISH_LENGTH}`}
      </Text>
      <Action
        text={t.hangWish}
        disabled={isBusy || isFull || !wish.trim()}
        onPress={() => void hang()}
      />
      {isFull && (
        <Text look="note" style={[inkOf.muted, styles.full]}>
          {t.wishLimit}
        </Text>
      )}

      <Text look="heading" role="heading" style={[inkOf.ink, styles.heading]}>
        {t.myWishes}
      </Text>
      {state.wishes.length === 0 && (
        <Text look="note" style={inkOf.muted}>
          {t.noWishes}
        </Text>
      )}
      {state.wishes.map(({ id, text, createdAt }, index) => (
        <Motion
          key={id}
          from={hung > 0 && index === 0 ? { opacity: 0, y: -16 } : undefined}
          to={{}}
          ms={300}
          style={styles.card}
        >
          <View style={styles.words}>
            <Text look="body" style={inkOf.ink}>
              {text}
            </Text>
            <Text look="caption" style={inkOf.muted}>
              {dayOf(Date.parse(createdAt))}
            </Text>
          </View>
          <Touch
            label={t.removeWish}
            disabled={isBusy}
            onPress={() => void takeDown(id)}
            style={styles.remove}
          >
            <GardenIcon name="remove" size={17} color={C.muted} />
          </Touch>
        </Motion>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  intro: { marginBottom: space[12] },
  field: { minHeight: 106, textAlignVertical: 'top' },
  counter: { textAlign: 'right', marginTop: space[4] },
  full: { marginTop: space[8] },
  heading: { marginTop: space[24], marginBottom: space[8] },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: space[8],
    paddingLeft: space[16],
    paddingVertical: space[8],
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 8,
    borderColor: C.line,
    backgroundColor: C.white,
  },
  words: { flex: 1, gap: space[4] },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

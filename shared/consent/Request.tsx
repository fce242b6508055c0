import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { CheckBox } from '@/core/kit/CheckBox';
import { given } from '@/core/kit/given';
import { useReadOut } from '@/core/kit/LiveText';
import { Motion } from '@/core/kit/Motion';
import { Pressable } from '@/core/kit/Pressable';
import { readableInk } from '@/core/kit/readableInk';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { useStore } from '@/core/store';
import type { Consent } from './consent';
import { requestTexts, texts } from './texts';

const { layout } = info;
const blue = given('#45a0d9');
const words = given({
  request: { fontSize: sized(16), lineHeight: sized(24), color: 'black' },
  line: { fontSize: sized(layout === 'phone' ? 14 : 16), lineHeight: sized(24), color: 'black' },
  hint: { fontSize: sized(13.8), lineHeight: sized(18) },
});

/** The dialog's first page: what is asked, and the line to tick. */
export function Request({ consent }: { consent: Consent }) {
  const { isTicked, hint } = useStore(consent.state);
  const t = useTexts(texts);
  const request = useTexts(requestTexts)[layout];
  const hintText = hint && (hint === 'tick' ? t.tickHint : t.closeHint);
  useReadOut(hintText);
  const link = (page: 'agreement' | 'privacy', text: string) => (
    <Pressable role="link" onPress={() => consent.open(page)} hitSlop={5}>
      <Text style={[styles.line, styles.link]}>{text}</Text>
    </Pressable>
  );

  return (
    <View style={styles.page}>
      <Text style={styles.request}>{request}</Text>
      <View style={styles.tickLine}>
        <Pressable
          role="checkbox"
          aria-checked={isTicked}
          onPress={consent.toggleTick}
          style={styles.tick}
        >
          <CheckBox value={isTicked} size={boxSize} selectedBackgroundColor={blue} />
          <Text style={styles.line}>{t.haveRead}</Text>
        </Pressable>
        {link('agreement', t.agreementLink)}
        <Text style={styles.line}>{t.and}</Text>
        {link('privacy', t.privacyLink)}
        {hintText && (
          <View style={styles.hintPlace}>
            <Motion
              from={{ opacity: 0, y: -4 }}
              to={{}}
              ms={160}
              role="status"
              aria-live="polite"
              style={styles.hint}
            >
              <Text ink="white" style={styles.hintText}>
                {hintText}
              </Text>
            </Motion>
          </View>
        )}
      </View>
    </View>
  );
}

/** How far beyond its line the box takes touches, in points. */
const reach = 10;
const boxSize = layout === 'phone' ? 16 : 18;
/** Lines after the first begin below its words, not below the box. */
const indent = boxSize + sized(6);

const styles = StyleSheet.create({
  // Above what follows, as the note lies over the buttons.
  page: { paddingTop: space[12], paddingHorizontal: space[24], zIndex: 1 },
  request: words.request,
  tickLine: {
    marginTop: sized(12),
    paddingLeft: indent,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
  },
  tick: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(6),
    margin: -reach,
    marginLeft: -reach - indent,
    marginRight: 0,
    padding: reach,
    paddingRight: 0,
  },
  line: words.line,
  link: { fontWeight: 'bold', color: readableInk(blue) },
  hintPlace: {
    position: 'absolute',
    top: sized(24),
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  hint: {
    paddingVertical: sized(5),
    paddingHorizontal: sized(14),
    borderRadius: sized(14),
    backgroundColor: given('#666'),
  },
  hintText: { textAlign: 'center', ...words.hint },
});

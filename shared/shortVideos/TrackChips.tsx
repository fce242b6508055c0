import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { info } from '@/core/device/info';
import { useInsets } from '@/core/device/insets';
import { given } from '@/core/kit/given';
import { GoldText } from '@/core/kit/GoldText';
import { Motion } from '@/core/kit/Motion';
import { Popup } from '@/core/kit/Popup';
import { Pressable } from '@/core/kit/Pressable';
import { useBottomInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { Choice, Tracks } from '@/shared/video/useTracks';
import { playerTexts } from './texts';

const isPhone = info.layout === 'phone';

type Kind = 'clarity' | 'soundEffect' | 'language';

const kinds = [
  { kind: 'clarity', label: 'clarity' },
  { kind: 'soundEffect', label: 'sound' },
  { kind: 'language', label: 'language' },
] as const;

interface TrackChipsProps {
  tracks: Tracks;
  /** Called when a list of choices opens or closes; the controls stay as long as one is open. */
  onOpenChange: (isOpen: boolean) => void;
}

/** Buttons for clarity, language and sound. Each opens its choices above itself. */
export function TrackChips({ tracks, onOpenChange }: TrackChipsProps) {
  const t = useTexts(playerTexts);
  const language = useLanguage();
  const { width, height } = useWindowDimensions();
  const [open, setOpen] = useState<{ kind: Kind; middle: number }>();
  const chips = useRef<Partial<Record<Kind, ViewInstance | null>>>({});

  function show(kind: Kind) {
    chips.current[kind]?.measureInWindow((x, _y, chipWidth) => {
      setOpen({ kind, middle: x + chipWidth / 2 });
      onOpenChange(true);
    });
  }
  function close() {
    setOpen(undefined);
    onOpenChange(false);
  }

  const drawn = kinds.map(({ kind, label }) => {
    const { options, index } = tracks[kind];
    const value = localized(options[index], 'label', language);
    return (
      <Pressable
        key={kind}
        ref={(chip) => {
          chips.current[kind] = chip;
        }}
        role="button"
        aria-label={`${t[label]} ${value}`}
        onPress={() => show(kind)}
        hitSlop={{ top: sized(7), bottom: sized(7) }}
        style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={styles.value}>
          {value}
        </Text>
      </Pressable>
    );
  });
  return (
    <>
      {isPhone ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={[styles.strip, { maxWidth: given(0.52 * Math.min(width, height)) }]}
          contentContainerStyle={styles.chips}
        >
          {drawn}
        </ScrollView>
      ) : (
        <View style={styles.chips}>{drawn}</View>
      )}
      <Popup visible={open !== undefined} onClose={close} staysOpen style={styles.place}>
        {open && (
          <TrackPanel
            choice={tracks[open.kind]}
            isWide={open.kind !== 'clarity'}
            middle={open.middle}
            label={t[kinds.find(({ kind }) => kind === open.kind)!.label]}
            onClose={close}
          />
        )}
      </Popup>
    </>
  );
}

interface TrackPanelProps {
  choice: Choice;
  isWide: boolean;
  /** Centre of the chip that opened the list. */
  middle: number;
  label: string;
  onClose: () => void;
}

function TrackPanel({ choice, isWide, middle, label, onClose }: TrackPanelProps) {
  const language = useLanguage();
  const window = useWindowDimensions();
  const phoneInset = useBottomInset();
  const { bottom: plainInset } = useInsets();
  const bottom = isPhone ? phoneInset + sized(62) : plainInset + given(40);
  const width = sized(!isWide ? 100 : language === 'ENG' ? 176 : 120);
  const left = Math.max(space[8], Math.min(middle - width / 2, window.width - width - space[8]));
  return (
    <Motion
      from={{ opacity: 0, y: sized(8) }}
      to={{}}
      ms={140}
      role="radiogroup"
      aria-label={label}
      style={[styles.panel, { width, left, bottom }]}
    >
      {choice.options.map((option, index) => {
        const Words = option.isVipUnlock ? GoldText : Text;
        return (
          <Pressable
            key={option.value}
            role="radio"
            aria-checked={index === choice.index}
            aria-disabled={!option.isExists}
            onPress={() => choice.select(index) && onClose()}
            style={({ pressed }) => [
              styles.option,
              index > 0 && styles.line,
              (!option.isExists || pressed) && styles.absent,
              index === choice.index && styles.chosen,
            ]}
          >
            <Words style={styles.name}>{localized(option, 'text', language) || option.label}</Words>
          </Pressable>
        );
      })}
    </Motion>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { flexDirection: 'row', alignItems: 'center', gap: sized(isPhone ? 5 : 8) },
  chip: given({
    minHeight: sized(28),
    minWidth: sized(isPhone ? 40 : 48),
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: sized(9),
    borderRadius: sized(14),
    backgroundColor: 'rgba(255,255,255,0.16)',
  }),
  value: given({ fontSize: sized(12), color: 'white' }),
  pressed: { opacity: 0.6 },
  place: { alignItems: 'flex-start', justifyContent: 'flex-end' },
  // The choices are listed from the bottom up.
  panel: given({
    position: 'absolute',
    flexDirection: 'column-reverse',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'rgba(28,32,30,0.96)',
  }),
  option: { height: sized(44), alignItems: 'center', justifyContent: 'center' },
  line: given({ borderBottomWidth: 0.6, borderColor: 'rgba(255,255,255,0.14)' }),
  chosen: given({ backgroundColor: 'rgba(255,255,255,0.1)' }),
  absent: { opacity: 0.6 },
  name: given({ fontSize: sized(14), fontWeight: 'bold', color: 'white' }),
});

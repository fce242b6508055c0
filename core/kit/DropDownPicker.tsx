import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { given } from './given';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Row, Rows } from './Rows';
import { Sheet } from './Sheet';
import { sized } from './sized';
import { Text } from './Text';
import { colors, corners, levels, space } from './theme';

export interface PickerItem<Value> {
  value: Value;
  label: string;
}

interface DropDownPickerProps<Value> {
  /** What is chosen here: the field's name, and the heading over the choices. */
  label: string;
  items: readonly PickerItem<Value>[];
  currentValue: Value | undefined;
  onChange: (item: PickerItem<Value>) => void;
  /** Called as the choices come up, such as to load them anew after a failure. */
  onOpen?: () => void;
  /** Stands in the field while nothing is chosen. */
  placeholder?: string;
  /** Words below the choices. */
  note?: string;
  style?: StyleProp<ViewStyle>;
}

/** A field that shows one of several choices, and offers them all when it is pressed. */
export function DropDownPicker<Value extends string | number>({
  label,
  items,
  currentValue,
  onChange,
  onOpen,
  placeholder = '',
  note,
  style,
}: DropDownPickerProps<Value>) {
  const [isOpen, setOpen] = useState(false);
  const chosen = items.find(({ value }) => value === currentValue);
  const close = () => setOpen(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label={`${label} ${chosen?.label ?? placeholder}`}
        aria-expanded={isOpen}
        onPress={() => {
          setOpen(true);
          onOpen?.();
        }}
        style={({ pressed }) => [styles.field, pressed && styles.pressed, style]}
      >
        <Text look="body" ink={chosen ? 'ink' : 'faint'} numberOfLines={1} style={styles.value}>
          {chosen?.label ?? placeholder}
        </Text>
        <Icon name="down" size={sized(18)} color={colors.inkFaint} />
      </Pressable>
      <Sheet visible={isOpen} onClose={close} title={label}>
        {items.length > 0 && (
          <Rows role="radiogroup">
            {items.map((item) => {
              const isChosen = item === chosen;
              return (
                <Row
                  key={item.value}
                  label={item.label}
                  isChosen={isChosen}
                  ink={isChosen ? 'leaf' : undefined}
                  end={
                    isChosen ? <Icon name="check" size={sized(18)} color={colors.leafInk} /> : ''
                  }
                  onPress={() => {
                    onChange(item);
                    close();
                  }}
                />
              );
            })}
          </Rows>
        )}
        {note && (
          <Text look="note" ink="faint" style={styles.note}>
            {note}
          </Text>
        )}
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    ...levels.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[8],
    minHeight: sized(given(46)),
    paddingHorizontal: space[16],
    borderRadius: corners.card,
  },
  value: { flex: 1 },
  note: { textAlign: 'center' },
  pressed: { opacity: 0.6 },
});

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { renameGarden } from './actions';
import { Action, inkOf } from './look';
import { clip, MAX_NAME_LENGTH } from './state';
import { TextField } from './TextField';
import { texts } from './texts';
import type { Garden } from './useGarden';

/** Where the garden gets its name. */
export function SettingsPanel({ garden, onTravel }: { garden: Garden; onTravel: () => void }) {
  const { state, change, isBusy } = garden;
  const t = useTexts(texts);
  const [name, setName] = useState(state.name);

  async function save() {
    const result = await change((before) => renameGarden(before, name));
    // Spaces that a name doesn't keep go from the field too, or it would still seem unsaved.
    if (result) setName(result.state.name);
  }
  return (
    <>
      <Text look="heading" role="heading" style={[inkOf.ink, styles.heading]}>
        {t.nameLabel}
      </Text>
      <TextField
        label={t.nameLabel}
        placeholder={t.defaultName}
        value={name}
        onChangeText={setName}
        cut={(typed) => clip(typed, MAX_NAME_LENGTH)}
        readOnly={isBusy}
      />
      <Action
        text={t.saveName}
        disabled={isBusy || name.trim() === state.name}
        onPress={() => void save()}
      />
      <Text look="note" style={[inkOf.muted, styles.note]}>
        {t.localNote}
      </Text>
      <Action text={t.mapTravel} secondary onPress={onTravel} />
    </>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: space[8] },
  note: { marginTop: space[16] },
});

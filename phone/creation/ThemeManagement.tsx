import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { DropDownPicker, type PickerItem } from '@/core/kit/DropDownPicker';
import { showAlert } from '@/core/kit/overlay';
import { PageLoading } from '@/core/kit/PageLoading';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import {
  readProposalType,
  WAITS_FOR_REVIEW,
  type ProposalRecord,
  type ThemeRecord,
} from '@/shared/themes/records';
import type { ChangeTheme } from '@/shared/themes/ThemePage';
import { appendProposal, removeProposal, setApproved, updateTheme } from './manageTheme';
import { texts, themeTypes, visibleRanges } from './managementTexts';
import { useManaging } from './useManaging';

interface ThemeManagementProps {
  theme: ThemeRecord;
  change: ChangeTheme;
  /** Called when the theme has moved to another list of the work hub. */
  onMoved: () => void;
}

const labelOf = (items: readonly PickerItem<number>[], value: number) =>
  items.find((item) => item.value === value)?.label ?? '';

/** What staff can do with a theme. Choosing sends nothing, only the buttons do. */
export function ThemeManagement({ theme, change, onMoved }: ThemeManagementProps) {
  const t = useTexts(texts);
  const manage = useManaging(change);
  const range = theme.only_visible_to_labourer ? 1 : 0;
  // The record may first be the one of an earlier visit, and change later: only what was picked by
  // hand is kept, until it is set.
  const [chosenType = theme.theme_type, setType] = useState<number>();
  const [chosenRange = range, setRange] = useState<number>();
  const isWaiting = theme.theme_status === WAITS_FOR_REVIEW;

  async function review() {
    const answer = await showAlert({
      title: t.title,
      message: isWaiting ? t.askApprove : t.askRepeal,
      buttons: [t.cancel, { text: t.confirm, color: isWaiting ? colors.leafInk : colors.seal }],
    });
    if (answer === 1 && (await manage(() => setApproved(theme, isWaiting)))) onMoved();
  }

  async function moveToType() {
    if (!(await manage(() => updateTheme(theme, { theme_type: chosenType })))) return;
    setType(undefined);
    onMoved();
  }

  async function changeRange() {
    const only_visible_to_labourer = chosenRange === 1;
    if (await manage(() => updateTheme(theme, { only_visible_to_labourer }))) setRange(undefined);
  }

  return (
    <Card style={styles.panel}>
      <Text look="heading" role="heading">
        {t.heading}
      </Text>
      <Button
        kind={isWaiting ? 'quiet' : 'destroy'}
        label={isWaiting ? t.approve : t.repeal}
        onPress={() => void review()}
      />
      <View style={styles.group}>
        <Text look="body">{t.type + labelOf(themeTypes, theme.theme_type)}</Text>
        <DropDownPicker
          label={t.setType}
          items={themeTypes}
          currentValue={chosenType}
          onChange={({ value }) => setType(value)}
        />
        <Button label={t.setType} onPress={() => void moveToType()} />
      </View>
      <View style={styles.group}>
        <Text look="body">{t.range + labelOf(visibleRanges, range)}</Text>
        <DropDownPicker
          label={t.setRange}
          items={visibleRanges}
          currentValue={chosenRange}
          onChange={({ value }) => setRange(value)}
        />
        <Button label={t.setRange} onPress={() => void changeRange()} />
      </View>
      <NewPosition theme={theme} manage={manage} />
    </Card>
  );
}

/** The type that is chosen at first, where the server has it. */
const USUAL_TYPE = 2;

const typesRequest = { path: ['proposal_type'] };

interface NewPositionProps {
  theme: ThemeRecord;
  manage: ReturnType<typeof useManaging>;
}

function NewPosition({ theme, manage }: NewPositionProps) {
  const t = useTexts(texts);
  const [chosen, setType] = useState(USUAL_TYPE);
  const [chosenPlace, setPlace] = useState(0);
  const types = useList({
    request: typesRequest,
    read: readProposalType,
    idOf: (type) => type.proposal_type_id,
  });
  const items = types.items.map(({ proposal_type_id: value, proposal_type_text: label }) => ({
    value,
    label,
  }));
  const type = items.some(({ value }) => value === chosen) ? chosen : items[0]?.value;
  const count = theme.proposals.length;
  const place = chosenPlace > count ? 0 : chosenPlace;
  const places = Array.from({ length: count + 1 }, (_, value) => ({
    value,
    label: `${value + 1}`,
  }));

  return (
    <View style={styles.group}>
      <Text look="body">{t.add}</Text>
      {types.status === 'loading' && <PageLoading />}
      {(types.status === 'failed' || types.status === 'missing') && (
        <Text look="note" ink="seal">
          {t.noTypes}
        </Text>
      )}
      {type !== undefined && (
        <>
          <View style={styles.choices}>
            <DropDownPicker
              label={t.add}
              items={items}
              currentValue={type}
              onChange={({ value }) => setType(value)}
              style={styles.type}
            />
            <DropDownPicker
              label={t.append}
              items={places}
              currentValue={place}
              onChange={({ value }) => setPlace(value)}
              style={styles.place}
            />
          </View>
          <Button
            label={t.append}
            onPress={() => void manage(() => appendProposal(theme, type, place))}
          />
        </>
      )}
    </View>
  );
}

interface RemovePositionProps {
  position: ProposalRecord;
  change: ChangeTheme;
}

/** Removes a position at once, as nobody has applied for it. */
export function RemovePosition({ position, change }: RemovePositionProps) {
  const t = useTexts(texts);
  const manage = useManaging(change);
  const language = useLanguage();
  return (
    <Button
      isSmall
      kind="destroy"
      label={t.remove}
      hint={localized(position.proposal_type, 'proposal_type_text', language)}
      onPress={() => void manage(() => removeProposal(position))}
    />
  );
}

const styles = StyleSheet.create({
  panel: { gap: space[24] },
  group: { gap: space[12] },
  choices: { flexDirection: 'row', gap: space[12] },
  type: { flex: 2 },
  place: { flex: 1 },
});

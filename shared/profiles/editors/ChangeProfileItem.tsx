import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import type { OwnFields } from '../records';
import { saveField } from '../requests';
import { OneField } from './OneField';
import { itemTexts, saveTexts } from './texts';

/** Changes one of the texts by which listeners describe themselves. */
export default function ChangeProfileItem() {
  const t = useTexts({ ...saveTexts, ...itemTexts });
  const { key, value } = usePageParams('ChangeProfileItem');
  return (
    <OneField
      name={key}
      kind="words"
      label={t.label}
      initial={value}
      maxLength={50}
      isMultiline
      faultOf={(text) => (text === '' ? t.empty : undefined)}
      save={(text) => saveField({ [key as keyof OwnFields]: text.replaceAll('\n', '') })}
      say={(outcome) => ({ title: t.alertTitle, message: t[outcome], buttons: [t.ok] })}
      buttonLabel={t.save}
    />
  );
}

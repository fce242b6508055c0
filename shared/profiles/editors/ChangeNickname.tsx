import { useTexts } from '@/core/state/language';
import { saveField } from '../requests';
import { OneField } from './OneField';
import { nicknameTexts, saveTexts } from './texts';

/** Changes the name that others see. */
export default function ChangeNickname() {
  const t = useTexts({ ...saveTexts, ...nicknameTexts });
  return (
    <OneField
      name="nickname"
      kind="nickname"
      label={t.label}
      maxLength={15}
      faultOf={(nickname) => (nickname === '' ? t.empty : undefined)}
      save={(nickname) => saveField({ nickname })}
      say={(outcome) => ({ title: t.alertTitle, message: t[outcome], buttons: [t.ok] })}
      buttonLabel={t.save}
    />
  );
}

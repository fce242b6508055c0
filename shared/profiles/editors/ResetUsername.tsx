import { useState } from 'react';
import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { resetUsername } from '../requests';
import { daysUntilRenaming } from '../rules';
import { OneField } from './OneField';
import { usernameTexts } from './texts';

/** Changes the account ID, which the server allows once a year. */
export default function ResetUsername() {
  const t = useTexts(usernameTexts);
  const { last_updated_Corvala_number_time: lastTime } = usePageParams('ResetUsername');
  const [rest] = useState(() => daysUntilRenaming(lastTime, Date.now()));

  function word(outcome: Exclude<Awaited<ReturnType<typeof resetUsername>>, 'saved'>) {
    if (outcome !== 'changedInOneYear') return t[outcome];
    return rest === undefined ? t.changedLately : t[outcome].replace('{rest}', String(rest));
  }

  return (
    <OneField
      name="username"
      kind="account"
      label={t.label}
      maxLength={15}
      faultOf={(username) => {
        if (username === '') return t.inputZivraNumber;
        return /^[A-Za-z0-9]+$/.test(username) ? undefined : t.zivraNumberLimit;
      }}
      save={resetUsername}
      say={(outcome) => ({ message: word(outcome) })}
      buttonLabel={t.save}
      tip={t.tip}
    />
  );
}

import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { LinkButton, SubmitButton } from '@/core/kit/form/buttons';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { FormPage } from '@/core/kit/form/FormPage';
import { showAlert } from '@/core/kit/overlay';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { useOwnPage, usePublish } from '@/core/navigation';
import { getState, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { mergeProfile } from '@/core/session';
import { changePassword } from '../requests';
import { faultsOfNewPassword } from '../rules';
import { useAccountWay } from '../useAccountWay';
import { useEntries } from '../useEntries';
import { changeTexts, firstPasswordTitle } from './texts';
import { wordFaults } from './wordFaults';

const empty = { old_password: '', new_password: '', input_password_again: '' };

/** True if the account had no password when the page opened: the title stays once one is set. */
function useFirstPasswordTitle() {
  const publish = usePublish();
  useEffect(() => {
    if (getState().my_profile.has_not_set_password) publish({ title: firstPasswordTitle });
  }, [publish]);
}

/** Changes the password, or sets the first one of an account that came from another service. */
export default function ChangePassword() {
  const t = useTexts(changeTexts);
  const page = useOwnPage();
  const { open } = useAccountWay();
  const { isBusy, run } = useAct();
  const hasPassword = !useAppState((state) => state.my_profile.has_not_set_password);
  const username = useAppState((state) => state.my_profile.user.username);
  const { entries, entry, setErrors } = useEntries(empty, isBusy);
  useFirstPasswordTitle();

  async function submit() {
    const isMissing = hasPassword && entries.old_password === '';
    const faults = {
      old_password: isMissing ? ('inputOldPassword' as const) : undefined,
      ...faultsOfNewPassword(entries),
    };
    setErrors(wordFaults(faults, t));
    if (Object.values(faults).some(Boolean)) return;

    const userId = getState().my_profile.id;
    const outcome = await run(async () => {
      const outcome = await changePassword(entries);
      if (outcome !== 'changed' || getState().my_profile.id !== userId) return outcome;
      if (!hasPassword) mergeProfile(userId, { has_not_set_password: false });
      // Whoever has left the page must know too that the old password is out of use.
      await showAlert({
        title: t.changeSuccessfully,
        message: t.rememberYourPassword,
        buttons: [t.ok],
      });
      return outcome;
    });
    if (outcome === 'changed') page.close();
    else if (outcome === 'inputOldPassword') setErrors({ old_password: t[outcome] });
    else if (outcome) void showAlert({ message: t[outcome] });
  }

  const toReset = () => open('ResetPassword');
  return (
    <FormPage>
      <Form onSubmit={() => void submit()} username={username}>
        {hasPassword && (
          <Field
            {...entry('old_password')}
            kind="password"
            label={t.oldPassword}
            action={
              isPhone && (
                <Pressable role="button" onPress={toReset} hitSlop={8} style={form.sideAction}>
                  <Text style={form.sideActionText}>{t.forgot}</Text>
                </Pressable>
              )
            }
          />
        )}
        <Field {...entry('new_password')} kind="newPassword" label={t.newPassword} />
        <Field {...entry('input_password_again')} kind="newPassword" label={t.newPasswordAgain} />
        {hasPassword && !isPhone && (
          <LinkButton label={t.forgot} onPress={toReset} style={styles.atRight} />
        )}
        <SubmitButton label={t.confirm} isBusy={isBusy} />
      </Form>
    </FormPage>
  );
}

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({ atRight: { alignSelf: 'flex-end', marginTop: 0 } });

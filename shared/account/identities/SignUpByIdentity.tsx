/*
 * Takes the offered identity once and hands it to a form with two modes, creating an account or
 * binding to an existing one. Both modes send one request through the same submit and answer with
 * outcomes that pick an alert text. Success clears the offer before the user is entered, while a
 * failure leaves the form as it is for another try. The offer is looked up again on focus, and
 * without one the page gives way.
 */
import { StackActions } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAct } from '@/core/acting';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { LinkButton, SubmitButton } from '@/core/kit/form/buttons';
import { Form } from '@/core/kit/form/Form';
import { FormPage } from '@/core/kit/form/FormPage';
import { showAlert } from '@/core/kit/overlay';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { navigationRef, openRoute, useFocusEffect, usePageExtras } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { CredentialFields, noCredentials } from '../CredentialFields';
import type { Identity, Provider } from '../records';
import { useAccountWay } from '../useAccountWay';
import { useEnter } from '../useEnter';
import { forgetOffer, offeredIdentity } from './offer';
import { bindByPassword, signUpWith } from './requests';
import { signUpTexts } from './signUpTexts';

/**
 * For somebody whom another service knows and we don't: a new account, or the one they have.
 * After a reload, or when somebody has signed in elsewhere meanwhile, nobody remembers who it was, and
 * the sign-in takes the page's place.
 */
export default function SignUpByIdentity() {
  const { provider = 'wechat' } = usePageExtras<{ provider: Provider }>();
  const { isFull } = useAccountWay();
  // Held in state so that the form stays mounted when submit clears the offer. An offer made for
  // another provider counts as none: one for `qq` gives undefined on a `wechat` page.
  const [identity] = useState(() => offeredIdentity(provider));

  const leave = useCallback(() => {
    if (offeredIdentity(provider)) return;
    if (isFull) {
      // Replacing rather than pushing keeps this empty page out of the way back.
      navigationRef.dispatch(StackActions.replace('FullScreenLogin'));
    } else openRoute('MyPage');
  }, [provider, isFull]);
  // `leave` reads the offer afresh instead of the held `identity`, so coming back to the page
  // after the offer was cleared leaves it, even though the form could still be drawn.
  useFocusEffect(leave);

  return identity ? <Choice provider={provider} identity={identity} /> : null;
}

function Choice({ provider, identity }: { provider: Provider; identity: Identity }) {
  const t = useTexts(signUpTexts[provider]);
  const enter = useEnter();
  const { isBusy, run } = useAct();
  const [isBinding, setBinding] = useState(false);
  const [credentials, setCredentials] = useState(noCredentials);

  async function submit() {
    const outcome = await run(
      async () => {
        const { outcome, reply } = isBinding
          ? await bindByPassword(provider, identity, credentials)
          : await signUpWith(provider, identity);
        // By now the server has tied the identity to an account, so the offer is used up. It goes
        // before `enter` is awaited, and so is gone even if entering fails.
        if (outcome === 'signedIn') {
          forgetOffer();
          await enter(reply.username);
        }
        return outcome;
      },
      { changesUser: true },
    );
    // `run` may give no outcome, and then nothing is shown. Any other failure must have a text
    // under its own name in `signUpTexts`.
    if (outcome && outcome !== 'signedIn') void showAlert({ message: t[outcome] });
  }

  function switchMode() {
    // A switch during a request would change the form under an answer that belongs to the other
    // mode.
    if (isBusy) return;
    setBinding(!isBinding);
    // A password typed for binding doesn't survive a detour through the other mode.
    setCredentials(noCredentials);
  }

  return (
    <FormPage width={columnWidth}>
      <Form onSubmit={() => void submit()}>
        <PageTitle numberOfLines={1} style={[form.title, styles.title]}>
          {t.greeting + identity.name}
        </PageTitle>
        <Text style={[form.tip, styles.tip]}>{isBinding ? t.bindTip : t.createTip}</Text>
        {isBinding && <CredentialFields value={credentials} onChange={setCredentials} labels={t} />}
        <SubmitButton label={isBinding ? t.bind : t.create} isBusy={isBusy} keepsLabel />
        <LinkButton
          label={isBinding ? t.toCreate : t.toBind}
          isBusy={isBusy}
          onPress={switchMode}
        />
      </Form>
    </FormPage>
  );
}

const columnWidth = { PORTRAIT: '84%', LANDSCAPE: '55%' } as const;

/**
 * These stand after the shared form styles in the style arrays, so their margins win.
 */
const styles = StyleSheet.create({ title: { marginBottom: 0 }, tip: { marginBottom: 20 } });

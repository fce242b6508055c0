/*
 * Shows a row for each service, whose button follows the signed-in user's profile. Linking starts
 * at once, while unlinking first asks in a dialog. The requests write their result into the
 * profile, so a row changes over without keeping a linked flag itself. Outcomes name their own
 * texts, and some also decide whether the dialog closes, the link is dropped locally or the
 * session ends.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import apple from '@/assets/pictures/services/apple.svg';
import qq from '@/assets/pictures/services/qq.svg';
import wechat from '@/assets/pictures/services/wechat.svg';
import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { Image } from '@/core/kit/Image';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { showAlert, showToast } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { endSession } from '@/core/session';
import { getState, useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import type { Provider } from '../records';
import { linkTexts } from './linkTexts';
import { forgetLink, linkAccount, unlinkAccount, type LinkOptions } from './requests';
import { useProviders } from './useProviders';

const isPhone = info.layout === 'phone';
const pictures = { wechat, qq, apple };

/**
 * Chosen once, when the module loads. If Apple gives the id `a1` and no name, a phone sends `a1`
 * as the name and other layouts send null.
 */
const linkOptions: LinkOptions = isPhone
  ? { qqScope: 'get_simple_userinfo', unnamed: 'id' }
  : { qqScope: '', unnamed: 'null' };

/** The other services that the listener can sign in with, to link and unlink. */
export default function SocialAccounts() {
  const available = useProviders();
  // Without WeChat its row is missing and QQ becomes the first, which drops the line above it.
  // Apple's row stays even where it can't be linked, with a note in place of the button.
  return (
    <Page>
      <Card style={styles.list}>
        {available.wechat && <Account provider="wechat" isFirst />}
        <Account provider="qq" isFirst={!available.wechat} />
        <Account provider="apple" canLink={available.apple} />
      </Card>
    </Page>
  );
}

interface AccountProps {
  provider: Provider;
  isFirst?: boolean;
  /**
   * False only rules out a new link; an account that is linked already can still be unlinked.
   */
  canLink?: boolean;
}

function Account({ provider, isFirst = false, canLink = true }: AccountProps) {
  const t = useTexts(linkTexts[provider]);
  const linked = useAppState((state) => state.my_profile[`${provider}_account`]);
  const [isAsking, setAsking] = useState(false);
  const linking = useAct();
  const unlinking = useAct();

  async function link() {
    // Success needs no message, as `linkAccount` has put the account into the profile that this
    // row reads.
    const answer = await linking.run(() => linkAccount(provider, linkOptions));
    if (!answer || answer.outcome === 'linked') return;
    const { outcome } = answer;
    // Only a failed look-up of the identity carries a `message`; the binding request's answer has
    // just an outcome. So a `refused` look-up with the message `x` shows the unknown-error text
    // followed by `x`, and a `refused` binding shows the plain `refused` text.
    const message = 'message' in answer && answer.message;
    if (outcome === 'notAuthorised') showToast(t[outcome]);
    else if (outcome === 'refused' && message) {
      void showAlert({ message: t.unknownError + message });
    } else void showAlert({ message: t[outcome] });
  }

  async function unlink() {
    // Read before the request, so that the clean-up below concerns the user who asked, even if
    // somebody else has signed in by the time the answer comes.
    const userId = getState().my_profile.id;
    const outcome = await unlinking.run(() => unlinkAccount(provider));
    if (!outcome) return;
    // These three leave the dialog open, so the listener can confirm again or cancel.
    if (outcome === 'refused' || outcome === 'neverSent' || outcome === 'unknown') {
      void showAlert({ message: t[outcome] });
      return;
    }
    if (outcome !== 'unlinked') {
      // On layouts other than the phone, WeChat's missing-email alert has the fixed label `OK` in
      // every language, where `t.ok` would give `好` in Chinese.
      const isOddButton = !isPhone && provider === 'wechat' && outcome === 'notSetEmail';
      await showAlert({
        title: t.alertTitle,
        message: t[outcome],
        buttons: [isOddButton ? 'OK' : t.ok],
      });
    }
    // Reached after a success and after the outcomes that asking again wouldn't change. The alert
    // is awaited first, so the question stays behind it until then.
    setAsking(false);
    // The server knows of no link although the profile shows one, so the local entry goes too.
    // After `unlinked` this has already happened in `unlinkAccount`.
    if (outcome === 'notBind') forgetLink(userId, provider);
    // The server no longer counts this user as signed in, so the local session ends before the My
    // page opens.
    if (outcome === 'notLogin') {
      endSession(userId);
      openRoute('MyPage');
    }
  }

  return (
    <View style={[styles.account, !isFirst && styles.lineAbove]}>
      <Image source={pictures[provider]} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text look="body">{t.name}</Text>
        <Text look="note" ink="faint" numberOfLines={1}>
          {linked ? linked.account_name : t.notLinked}
        </Text>
      </View>
      {linked || canLink ? (
        <Button
          kind={linked ? 'second' : 'quiet'}
          isSmall
          label={linked ? t.unlink : t.link}
          hint={t.name}
          isBusy={linking.isBusy}
          onPress={() => (linked ? setAsking(true) : void link())}
        />
      ) : (
        <Text look="caption" ink="faint" style={styles.note}>
          {t.onlyIos}
        </Text>
      )}
      <ModalDialog
        visible={isAsking}
        message={t.question}
        cancelText={t.cancel}
        confirmText={t.confirm}
        confirmColor={colors.seal}
        onCancelPressed={() => setAsking(false)}
        onDismiss={() => setAsking(false)}
        onConfirmPressed={() => void unlink()}
      />
    </View>
  );
}

/**
 * The card drops its vertical padding because the rows bring their own, which lets the dividing
 * lines sit evenly between them.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: 0 },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(72),
    paddingVertical: space[12],
  },
  lineAbove: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  picture: { width: sized(36), height: sized(36), borderRadius: corners.small },
  words: { flex: 1 },
  note: { maxWidth: '50%', textAlign: 'right' },
});

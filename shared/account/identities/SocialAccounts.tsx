import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import apple from '@/assets/pictures/services/apple.svg';
import qq from '@/assets/pictures/services/qq.svg';
import wechat from '@/assets/pictures/services/wechat.svg';
import { useAct } from '@/core/acting';
import { info } from '@/core/device/info';
import { capsuleFormStyles as form } from '@/core/kit/capsuleForm';
import { Image } from '@/core/kit/Image';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { showAlert, showToast } from '@/core/kit/overlay';
import { useContentBottomPad } from '@/core/kit/safeArea';
import { ScrollView } from '@/core/kit/ScrollView';
import { phoneColumn } from '@/core/kit/scale';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners } from '@/core/kit/theme';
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

const linkOptions: LinkOptions = isPhone
  ? { qqScope: 'get_simple_userinfo', unnamed: 'id' }
  : { qqScope: '', unnamed: 'null' };

/** The other services that the listener can sign in with, to link and unlink. */
export default function SocialAccounts() {
  const available = useProviders();
  const paddingBottom = useContentBottomPad();
  return (
    <View style={form.page}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        <View style={styles.list}>
          {available.wechat && <Account provider="wechat" isFirst />}
          <Account provider="qq" isFirst={!available.wechat} />
          <Account provider="apple" canLink={available.apple} />
        </View>
      </ScrollView>
    </View>
  );
}

interface AccountProps {
  provider: Provider;
  isFirst?: boolean;
  canLink?: boolean;
}

function Account({ provider, isFirst = false, canLink = true }: AccountProps) {
  const t = useTexts(linkTexts[provider]);
  const linked = useAppState((state) => state.my_profile[`${provider}_account`]);
  const [isAsking, setAsking] = useState(false);
  const linking = useAct();
  const unlinking = useAct();

  async function link() {
    const answer = await linking.run(() => linkAccount(provider, linkOptions));
    if (!answer || answer.outcome === 'linked') return;
    const { outcome } = answer;
    const message = 'message' in answer && answer.message;
    if (outcome === 'notAuthorised') showToast(t[outcome]);
    else if (outcome === 'refused' && message) {
      void showAlert({ message: t.unknownError + message });
    } else void showAlert({ message: t[outcome] });
  }

  async function unlink() {
    const userId = getState().my_profile.id;
    const outcome = await unlinking.run(() => unlinkAccount(provider));
    if (!outcome) return;
    if (outcome === 'refused' || outcome === 'neverSent' || outcome === 'unknown') {
      void showAlert({ message: t[outcome] });
      return;
    }
    if (outcome !== 'unlinked') {
      const isOddButton = !isPhone && provider === 'wechat' && outcome === 'notSetEmail';
      await showAlert({
        title: t.alertTitle,
        message: t[outcome],
        buttons: [isOddButton ? 'OK' : t.ok],
      });
    }
    setAsking(false);
    if (outcome === 'notBind') forgetLink(userId, provider);
    if (outcome === 'notLogin') {
      endSession(userId);
      openRoute('MyPage');
    }
  }

  return (
    <View style={[styles.account, !isFirst && styles.lineAbove]}>
      <Image source={pictures[provider]} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text style={styles.name}>{t.name}</Text>
        <Text numberOfLines={1} style={styles.holder}>
          {linked ? linked.account_name : t.notLinked}
        </Text>
      </View>
      {linked || canLink ? (
        <Pressable
          role="button"
          aria-label={`${linked ? t.unlink : t.link} ${t.name}`}
          aria-busy={linking.isBusy}
          onPress={() => (linked ? setAsking(true) : void link())}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={[styles.action, !linked && styles.invitation]}>
            {linked ? t.unlink : t.link}
          </Text>
        </Pressable>
      ) : (
        <Text style={styles.note}>{t.onlyIos}</Text>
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

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: sized(isPhone ? 12 : 40) },
  list: {
    ...(isPhone ? phoneColumn : { width: '84%', maxWidth: 640 }),
    paddingHorizontal: sized(isPhone ? 20 : 24),
    backgroundColor: colors.paper,
    borderRadius: isPhone ? 0 : corners.card,
    boxShadow: '0 1px 4px rgba(42, 36, 24, 0.05)',
  },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sized(12),
    minHeight: sized(72),
    paddingVertical: sized(12),
  },
  lineAbove: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  picture: { width: sized(36), height: sized(36), borderRadius: sized(8) },
  words: { flexGrow: 1, flexShrink: 1, maxWidth: '50%' },
  name: { fontSize: sized(15), lineHeight: sized(22), color: colors.ink },
  holder: { fontSize: sized(12.5), lineHeight: sized(18), color: colors.inkFaint },
  button: {
    marginLeft: 'auto',
    minHeight: sized(34),
    paddingHorizontal: sized(16),
    justifyContent: 'center',
    borderRadius: corners.pill,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(48, 42, 34, 0.22)',
  },
  pressed: { opacity: 0.5 },
  action: { fontSize: sized(13), color: colors.inkSoft },
  invitation: { color: colors.leafInk, fontWeight: '600' },
  note: {
    flexShrink: 1,
    marginLeft: 'auto',
    fontSize: sized(12),
    lineHeight: sized(17),
    color: colors.inkFaint,
    textAlign: 'right',
  },
});

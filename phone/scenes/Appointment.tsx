import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAct, whileLoading } from '@/core/acting';
import { act } from '@/core/acting/act';
import { announcer } from '@/core/kit/announcer';
import { SubmitButton } from '@/core/kit/form/buttons';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { FormPage } from '@/core/kit/form/FormPage';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { useOwnPage } from '@/core/navigation';
import { getState } from '@/core/state';
import { useTexts, type Texts } from '@/core/state/language';

const labels = {
  name: ['您的称呼', '您的稱呼', 'Your Name'],
  contact: ['您的联系方式', '您的聯繫方式', 'Your Contact Information'],
  note: [
    '三选一，请填写任意一种联系方式。我们将会和您取得联系，确定具体的参观时间。',
    '三選一，請填寫任意一種聯繫方式。我們將會和您取得聯繫，確定具體的參觀時間。',
    'Choose one of the three options and provide any one of the contact methods. We will get in touch with you to confirm the specific visit time.',
  ],
  wechat: ['微信号', '微信號', 'WeChat Number'],
  qq: ['QQ号', 'QQ號', 'QQ Number'],
  phone: ['手机号', '手機號', 'Phone Number'],
  submit: ['预约', '預約', 'Appointment'],
} satisfies Texts;

const { say, words } = announcer({
  title: ['提示', '提示', 'Alert'],
  ok: ['好的', '好的', 'OK'],
  notNow: ['再看看', '再看看', 'Next time'],
  signIn: ['前往登录', '前往登入', 'Login / Sign up'],
  booked: [
    '您成功预约，我们将与您取得联系',
    '您成功預約，我們將與您取得聯繫',
    'You have successfully made a appointment. We will be in touch with you.',
  ],
  notLogin: [
    '您尚未登录，请先登录/注册',
    '您尚未登入，請先登入/註冊',
    'You are not logged in yet. Please login or sign up first.',
  ],
  noName: ['请填写您的称呼', '請填寫您的稱呼', 'Please enter your name'],
  noContact: ['请填写您的联系方式', '請填寫您的聯繫方式', 'Please enter your contact information'],
  unknownError: [
    '发生未知的错误，请稍候重试',
    '發生未知的錯誤，請稍候重試',
    'An unknown error has occurred, please try again later.',
  ],
  sending: ['提交中，请稍候', '提交中，請稍候', 'Submitting'],
} satisfies Texts);

const LONGEST_ENTRY = 64;

const empty = { fullname: '', wechat_number: '', qq_number: '', phone_number: '' };
type Entries = typeof empty;

function faultOf({ fullname, ...contacts }: Entries) {
  if (getState().my_profile.id === -1) return 'notLogin';
  if (fullname === '') return 'noName';
  return Object.values(contacts).every((contact) => contact === '') ? 'noContact' : undefined;
}

const send = (entries: Entries) =>
  act(
    { path: ['appointment'], body: entries, success: (reply) => 'appointment_id' in reply },
    { success: 'booked', notLogin: 81105, 82001: 'noName', 82002: 'noContact' },
  );

/** Asks to visit the studio; its people then call back. */
export default function Appointment() {
  const [entries, setEntries] = useState(empty);
  const t = useTexts(labels);
  const { run } = useAct();
  const { close } = useOwnPage();

  const entry = (name: keyof Entries) => ({
    name,
    value: entries[name],
    maxLength: LONGEST_ENTRY,
    onChangeText: (text: string) => setEntries((before) => ({ ...before, [name]: text })),
  });

  async function submit() {
    const { sending, notLogin, ...texts } = words();
    const outcome =
      faultOf(entries) ?? (await run(() => whileLoading(sending, () => send(entries))))?.outcome;
    switch (outcome) {
      case undefined:
        return;
      case 'notLogin':
        return askForLogin({ ...texts, message: notLogin });
      case 'booked':
        await say(texts.booked);
        return close();
      case 'noName':
      case 'noContact':
        return say(texts[outcome]);
      default:
        return say(texts.unknownError);
    }
  }

  return (
    <FormPage>
      <Form onSubmit={() => void submit()}>
        <NeededLabel text={t.name} />
        <Field {...entry('fullname')} kind="fullName" label={t.name} placeholder="" />
        <NeededLabel text={t.contact} />
        <Text look="note" ink="soft" style={styles.note}>
          {t.note}
        </Text>
        <Field {...entry('wechat_number')} kind="words" label={t.wechat} />
        <Field {...entry('qq_number')} kind="number" label={t.qq} />
        <Field {...entry('phone_number')} kind="phone" label={t.phone} />
        <SubmitButton label={t.submit} style={styles.submit} />
      </Form>
    </FormPage>
  );
}

const NeededLabel = ({ text }: { text: string }) => (
  <Text look="heading" style={styles.label}>
    <Text look="heading" style={styles.mark}>
      {'* '}
    </Text>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  label: { marginTop: space[8], marginBottom: space[8] },
  mark: { color: colors.seal },
  note: { marginBottom: space[12] },
  submit: { backgroundColor: colors.leafInk },
});

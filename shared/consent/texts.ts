import type { Texts } from '@/core/state/language';

export const texts = {
  request: ['服务协议和隐私政策', '服務協議和隱私政策', 'Terms of Service and Privacy Policy'],
  agreement: ['服务协议', '服務協議', 'Terms of Service'],
  privacy: ['岚栖APP隐私政策', '嵐棲APP隱私政策', 'Privacy Policy for Corvala App'],

  exit: ['退出App', '退出App', 'Exit App'],
  back: ['返回', '返回', 'Back'],
  agree: ['同意并开始使用', '同意併開始使用', 'Agree and Start'],

  tickHint: ['请阅读并勾选协议', '請閱讀併勾選協議', 'Please read and check the agreement.'],
  closeHint: ['请直接关闭App', '請直接關閉App', 'Please close the app yourself.'],

  failed: ['加载失败，点此重试', '加載失敗，點此重試', 'Load failed, click here to retry.'],

  haveRead: ['我已阅读', '我已閱讀', 'I have read '],
  agreementLink: ['《服务协议》', '《服務協議》', '"Terms of Service"'],
  and: ['和', '和', ' and '],
  privacyLink: ['《隐私政策》', '《隱私政策》', '"Privacy Policy"'],
} satisfies Texts;

export const requestTexts = {
  phone: [
    '请你务必审慎阅读“服务协议”和“隐私政策”各项条款，并在充分了解后点击“同意并开始使用”。',
    '請妳務必審慎閱讀“服務協議”和“隱私政策”各項條款，併在充分了解後點選“同意併開始使用”。',
    "Please make sure to carefully read the terms of the 'Service Agreement' and 'Privacy Policy', and click 'Agree and Start' only after fully understanding.",
  ],
  tablet: [
    '请你务必审慎阅读、充分理解“服务协议”和“隐私政策”各项条款。如你同意，请勾选“同意”并开始使用。',
    '請妳務必審慎閱讀、充分理解“服務協議”和“隱私政策”各項條款。如妳同意，請勾選“同意”併開始使用。',
  ],
} satisfies Texts;

import type { PolicyText } from '.';

const date = 'April 24, 2024';

export const eng: PolicyText = {
  title: 'Corvala App Privacy Policy',
  developer: {
    name: 'Developer: ',
    contact: 'Developer Contact: ',
    email: 'Developer Email: ',
    wechat: 'Developer WeChat: ',
  },
  unnamed: '(to be filled in by the operator)',
  released: 'Release/Update Date of this Version: ',
  effective: 'Effective Date: ',
  dates: { phone: date, tablet: date },

  preamble:
    'The Corvala app ("the app") respects and protects the privacy of all its users. We disclose nothing to third parties without your prior permission, except as this policy provides. We update this policy from time to time. By agreeing to the app\'s terms of service you agree to this policy, which is an inseparable part of them.',

  sections: [
    `How do we collect your information?
While you use the app, we collect information in these cases:
(1) When you sign up: the e-mail address, the account ID and the nickname you enter. In your profile you can add your sex, music styles, interests and a signature. All of these but the e-mail address, and your picture, can be seen by other users. When you sign in with WeChat, QQ or Apple: also the ID and name of that account.
(2) When you change your avatar: we ask for access to your photo library and upload the picture you choose. When you save a picture or a music card, we ask to add it to your photo library. When you scan a QR code, we ask to use the camera; what it sees is not uploaded.
(3) When you watch videos or play games in full screen: the device uses data of its acceleration and gravity sensors to detect the screen's orientation. These data stay on the device and are not uploaded. Neither are your games, the wishes you write in the garden, or the birthday you choose to have your fate read.
(4) When you make music and albums your favourites: which they are and the order you give them, so that you find them on your other devices too; and the products you put on your wish list.
(5) When you buy something: your orders, how they were paid and whether the payment succeeded; for goods that are sent, also the recipient, phone number and address you enter. WeChat or Alipay handle the payment itself; we never see your payment account or password. When you ask for after-sales service: what you ask for, and the reason you choose. When you redeem a gift card or coupon code: its number.
(6) When you use other features: what you enter or choose for them, which is your wishes for a piece of music to be composed, the creative themes you join, your name and a way to reach you when you book a visit, the content you report, the users you block, and how you furnish your room.`,

    `How do we use your information?
We use it only to provide our service to you, for example to sign you in, to show your profile and to count how often a work is played. When the app looks for a new version, it sends the type of the system and the type and brand of the device; device information is de-identified and used only for internal statistics.`,

    `Our commitments
(1) We do not show you personalised advertising based on sensitive categories.
(2) We do not give advertisers any information that identifies you without your consent.
(3) We never sell your personal information, and we disclose it only with your consent or as this policy provides.`,

    `We will not transfer or disclose your personal information to any non-affiliated third party unless:
(1) laws, regulations or government authorities make it mandatory;
(2) a merger, a division, an acquisition or a transfer of assets requires it;
(3) you have given your consent beforehand;
(4) you share the information yourself with a sharing feature;
(5) it serves academic research or the public interest;
(6) it is necessary in another case that breaks no mandatory law.`,

    'We will not provide your sensitive personal information to anyone without your consent.',

    `Information storage and exchange
The information we collect is stored on the servers of the app's operator and its affiliates. It may be transferred to other countries or regions, and be accessed and stored there.`,

    `How do we protect your personal information
We have policies for managing information, a technical team that looks after its security, and reasonable precautions against unauthorised access, disclosure, misuse, change, destruction and loss.`,

    `Information you share
Messages that you post in the app are public: other users can see them until you delete them. While you sit in the hall on an animation's page, its other viewers see your picture, until you leave that page.
The creative themes you join are shown on your profile page. Links that you share carry the number of your account.
What you write to Yinyin in a conversation goes, together with the latest messages, to an outside service whose language model writes the answer. With DeepSeek, our server passes it on; with Spark X, the app connects to that service itself and sends your account ID. The connection lasts only while an answer is written. What you write to have Yinyin choose music is sent to our server. The app keeps conversations on your device only.
Even after you have deleted them, copies that others have saved or passed on may remain, and we cannot take those back.
So please think before you post, and do not publish personal information that you would rather keep to yourself.`,

    `About com.tencent Tencent SDK
Tencent's SDK provides the functions of WeChat and QQ. Versions of the app that include it use it for:
(1) signing in with QQ and sharing to QQ;
(2) signing in with WeChat and sharing to WeChat;
(3) paying for purchases with WeChat Pay on Android.

While you use these functions, the SDK does the following:
(1) It reads information about the operating system (Android, iOS).
Purpose: to call the other app in the way that suits the system's version.
Scenario: signing in, sharing or paying.
(2) It reads the device model (Android, iOS).
Scenario: signing in or sharing.
(3) It reads the clipboard (iOS).
Scenario: handing content to QQ.
(4) It asks for the storage-card permission (Android).
Scenario: sharing local pictures to QQ, Qzone, WeChat friends or Moments.
(5) It reads the list of installed apps (Android).
Scenario: checking before sharing whether QQ, TIM or WeChat is installed.`,

    `About com.alipay Alipay SDK
Alipay's SDK provides the functions of Alipay. Versions of the app that include it use it for Alipay payments of purchases on Android.
While you pay with Alipay, the SDK does the following:
(1) It reads the state of the device (Android), to keep accounts and funds safe and to meet the legal duties against money laundering, the financing of terrorism and telecom fraud.
(2) It uses the network-connection permission to carry out the payment.`,

    `About com.facebook.react React Native SDK
This framework draws the app's pages. While you watch videos or play games in full screen, it reads the sensors to switch the screen's orientation.`,

    `Processing time limit for account cancellation
While you are signed in, open "My" and then "Settings" at the top right to remove your account. The removal takes effect at once and clears your personal information.`,

    `Update of this policy
This policy may change. Updates are published as notices on the web site and in the app, where you can read the latest version.`,
  ],

  games: `About game engine SDKs
The app includes no game engine's SDK.
So no game engine gathers a unique device identifier (such as the Android ID) or the type of your device. Games are played on your device alone; the app only asks the server for their music of the day.`,
};

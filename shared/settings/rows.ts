import type { PageName } from '@/core/navigation';
import type { texts } from './texts';

export interface SettingsRow {
  text: keyof typeof texts;
  /** Name of the page that it opens; the row without one looks for a newer version. */
  route?: PageName;
  /** True for rows that only signed-in listeners see. */
  isOwn?: boolean;
  isForPhones?: boolean;
}

/** The rows of the settings, by groups. */
export const settingsGroups: readonly (readonly SettingsRow[])[] = [
  [
    { text: 'purchaseRecords', route: 'PurchaseRecords', isOwn: true },
    { text: 'addresses', route: 'MyAddresses', isOwn: true },
    { text: 'coupons', route: 'MyCoupons', isOwn: true, isForPhones: true },
    { text: 'exchange', route: 'CardOrCouponExchange', isForPhones: true },
  ],
  [
    { text: 'changePassword', route: 'ChangePassword', isOwn: true },
    { text: 'socialAccounts', route: 'SocialAccounts', isOwn: true },
    { text: 'shielded', route: 'ShieldProfileList', isOwn: true },
    { text: 'removeAccount', route: 'RemoveAccount', isOwn: true },
  ],
  [
    { text: 'languages', route: 'Languages' },
    { text: 'clearCache', route: 'ClearCache' },
    { text: 'teenage', route: 'TeenageMode', isForPhones: true },
    { text: 'checkVersion' },
    { text: 'privacyPolicy', route: 'PrivacyPolicy' },
    { text: 'support', route: 'CustomerService' },
  ],
];

import { formatDateTime, formatShortPrice } from '@/core/kit/formatters';
import { nameIn, textsFor } from '@/core/state/language';
import type { AppState, Language, ProfileRecord } from '@/core/state/records';
import { texts } from './texts';

/** The line with the listener's ID. One that the system made up isn't shown. */
export function accountLine(profile: ProfileRecord, language: Language) {
  const t = textsFor(texts, language);
  const isChosen = !profile.system_auto_created_Corvala_number;
  return t.accountId + (isChosen ? profile.user.username : t.notChosen);
}

type Memberships = Pick<
  ProfileRecord,
  'is_vip' | 'vip_expired_time' | 'is_music_vip' | 'music_vip_expired_time'
>;

/** A few words on the better of the listener's two memberships. */
export function membershipTip(
  { is_vip, vip_expired_time, is_music_vip, music_vip_expired_time = -1 }: Memberships,
  language: Language,
) {
  const t = textsFor(texts, language);
  if (is_vip || is_music_vip) {
    const end = is_vip ? vip_expired_time : music_vip_expired_time;
    return end > 0 ? t.runsUntil.replace('{expireDate}', formatDateTime(end)) : t.runs;
  }
  return Math.max(vip_expired_time, music_vip_expired_time) > -1 ? t.expired : t.neverHeld;
}

export const coinTip = (
  { coin_balance }: Pick<ProfileRecord, 'coin_balance'>,
  language: Language,
) => textsFor(texts, language).balance + formatShortPrice(coin_balance);

/** Name of the applied skin, or an invitation to choose one. */
export function skinTip(
  { app_theme_product_id: id, app_theme_names: names }: SkinState,
  language: Language,
) {
  const isDressed = id !== '' && id !== 'unset';
  return (isDressed && nameIn(names, language)) || textsFor(texts, language).noSkin;
}

type SkinState = Pick<AppState, 'app_theme_product_id' | 'app_theme_names'>;

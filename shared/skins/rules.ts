import { nameIn } from '@/core/state/language';
import type { Language, ProfileRecord } from '@/core/state/records';
import { compareVersion } from '@/shared/versions/rules';
import type { AppThemeRecord } from './records';

type Named = Pick<
  AppThemeRecord,
  'app_theme_name_chs' | 'app_theme_name_cht' | 'app_theme_name_eng'
>;

/** A skin's names in all languages. */
export const namesOf = (skin: Named) => ({
  chs: skin.app_theme_name_chs,
  cht: skin.app_theme_name_cht ?? '',
  eng: skin.app_theme_name_eng ?? '',
});

export const nameOf = (skin: Named, language: Language) => nameIn(namesOf(skin), language);

export type Choice =
  | { kind: 'nothing' | 'signIn' | 'upgrade' | 'becomeVip' | 'apply' }
  /** The skin was made for older versions of the app only. */
  | { kind: 'tooNew'; version: string };

/** What choosing a skin leads to for this listener, with this version of the app. */
export function preApplyTheme(
  skin: AppThemeRecord,
  { id, is_vip }: Pick<ProfileRecord, 'id' | 'is_vip'>,
  version: string,
): Choice {
  const { configs, unlock_mode, app_minimum_version, app_maximum_version } = skin;
  if (!configs) return { kind: 'nothing' };
  if (id === -1) return { kind: 'signIn' };
  if (app_maximum_version && compareVersion(app_maximum_version, version) === 1) {
    return { kind: 'tooNew', version: app_maximum_version };
  }
  const isTooOld = app_minimum_version && compareVersion(version, app_minimum_version) === 1;
  if (isTooOld || (unlock_mode !== 0 && unlock_mode !== 1)) return { kind: 'upgrade' };
  return { kind: is_vip === true ? 'apply' : 'becomeVip' };
}

import { isSignedIn, onUserChange } from '@/core/session';
import { dispatch, getState, subscribe } from '@/core/state';
import { setAppThemeConfigs, setAppThemeNames, setAppThemeProductId } from '@/core/state/actions';
import { cacheAppThemeResource, checkCachesExists } from './cache';
import type { AppThemeRecord } from './records';
import { namesOf } from './rules';
import { forgetSkin, readStoredSkin, storeSkin, type AppliedSkin } from './storedSkin';

const warn = (error: Error) => console.warn('skin:', error.message);

/** Number of changes so far, so that slow work doesn't undo a later one. */
let changes = 0;

function show(skin: AppliedSkin) {
  changes += 1;
  dispatch(setAppThemeNames(namesOf(skin)));
  dispatch(setAppThemeConfigs(skin.configs));
  dispatch(setAppThemeProductId(String(skin.app_theme_product_id)));
}

const isVip = () => getState().my_profile.is_vip === true;

/** Returns a function that tells whether the skin has been changed since. */
function watch() {
  const { id } = getState().my_profile;
  const count = changes;
  return () => changes === count && getState().my_profile.id === id;
}

/** Dresses the app in a skin, with its pictures downloaded first. */
export async function applySkin(
  skin: AppThemeRecord,
  onProgress?: (part: number) => void,
): Promise<'applied' | 'outdone' | 'failed'> {
  const isCurrent = watch();
  try {
    const productId = skin.app_theme_product_id;
    const configs = await cacheAppThemeResource(productId, skin.configs ?? {}, onProgress);
    if (!isCurrent() || !isVip()) return 'outdone';
    const applied = { ...skin, configs };
    show(applied);
    await storeSkin(applied).catch(warn);
    return 'applied';
  } catch (error) {
    warn(error as Error);
    return 'failed';
  }
}

/** Goes back to the app's own look. The pictures stay on the device for the next time. */
export async function removeSkin() {
  changes += 1;
  dispatch(setAppThemeProductId(''));
  dispatch(setAppThemeNames({ chs: '', cht: '', eng: '' }));
  dispatch(setAppThemeConfigs({}));
  await forgetSkin();
}

async function restoreSkin() {
  const isCurrent = watch();
  const skin = await readStoredSkin();
  if (!skin) return;
  const isComplete = await checkCachesExists(skin.app_theme_product_id, skin.configs);
  if (!isCurrent()) return;
  if (!isComplete) await forgetSkin();
  else if (isVip()) show(skin);
}

/**
 * Takes the skin off when its wearer's VIP membership has ended, and brings it back with the
 * membership.
 */
export async function recheckSkin() {
  const isApplied = getState().app_theme_product_id !== '';
  if (!isSignedIn() || (isApplied && !isVip())) await removeSkin();
  else if (!isApplied) await restoreSkin();
}

/** Keeps the skin in line with the signed-in user and their membership. */
export function followSkin() {
  const check = () => void recheckSkin().catch(warn);
  let wasVip = isVip();
  check();
  onUserChange('skin', check);
  return subscribe(() => {
    if (isVip() === wasVip) return;
    wasVip = isVip();
    check();
  });
}

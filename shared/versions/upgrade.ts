import { encrypted } from '@/core/device/encrypted';
import { files } from '@/core/device/files';
import { info } from '@/core/device/info';
import { installer } from '@/core/device/installer';
import { opener } from '@/core/device/opener';
import { settings } from '@/core/device/settings';
import { showToast } from '@/core/kit/overlay';
import { clearFolder } from '@/core/server/cacheFolder';
import { textsFor, type Texts } from '@/core/state/language';
import type { Language } from '@/core/state/records';

const texts = {
  started: ['开始下载，请稍候', '開始下載，請稍候', 'Download started, please wait.'],
  failed: ['下载失败，请重试', '下載失敗，請重試', 'Download failed, please retry'],
} satisfies Texts;

/** Opens the app's page in the App Store. */
export async function upgradeIOSApp() {
  if (!(await opener.open(settings.storeLink))) console.log('无法打开：', settings.storeLink);
}

/**
 * Downloads a package and hands it to the installer, which accepts only this app by the same maker.
 */
async function install(address: string) {
  if (!/^https:\/\//i.test(address)) return false;
  const folder = `${files.documents}/cache/apk`;
  const path = `${folder}/Corvala_${Date.now()}.apk`;
  try {
    // Earlier packages were installed or refused, and nobody else could ever delete them.
    await clearFolder(folder);
    await files.download(address, path);
    if (await installer.open(path)) return true;
  } catch (error) {
    console.warn('upgrade:', (error as Error).name);
  }
  await files.delete(path).catch(() => {});
  return false;
}

let isDownloading = false;

export async function upgradeAndroidApp(address: string, language: Language | '') {
  if (isDownloading) return;
  isDownloading = true;
  const t = textsFor(texts, language || 'ENG');
  showToast(t.started, 3000);
  const isHandedOver = await install(encrypted(address));
  isDownloading = false;
  if (!isHandedOver) showToast(t.failed, 3000);
}

/** Upgrades the app in the way that this device has. */
export const upgradeApp = (address: string, language: Language | '') =>
  info.os === 'ios' ? upgradeIOSApp() : upgradeAndroidApp(address, language);

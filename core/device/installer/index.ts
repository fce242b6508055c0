import { File } from 'expo-file-system';

import { files } from '../files';
import { toFileUrl, toPath } from '../files/paths';
import { askOutside } from '../outside';
import type { Installer } from './types';

export type * from './types';

const grantReading = 1;

export const installer: Installer = {
  async open(path) {
    if (!(await askOutside('installer', 'isOurs', [toPath(path)], false))) return false;
    const { startActivityAsync } = await import('expo-intent-launcher');
    const { contentUri } = new File(await files.toShowable(toFileUrl(path)));
    // Not awaited: the installer answers only when the user comes back, and nothing is left to do
    // then.
    startActivityAsync('android.intent.action.VIEW', {
      data: contentUri,
      type: 'application/vnd.android.package-archive',
      flags: grantReading,
    }).catch(() => console.log('[installer] not opened'));
    return true;
  },
};

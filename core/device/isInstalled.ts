import { askOutside } from './outside';

/** After this long, in ms, another company's app counts as silent. */
const PATIENCE_MS = 1000;

/** Whether another company's app is there; `otherwise` when that can't be found out. */
export function isInstalled(service: string, otherwise: boolean): Promise<boolean> {
  const silence = new Promise<boolean>((resolve) => {
    setTimeout(() => resolve(otherwise), PATIENCE_MS);
  });
  const answer = askOutside(service, 'isInstalled', [], false).catch(() => otherwise);
  return Promise.race([answer, silence]);
}

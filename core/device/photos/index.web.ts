import { loadPart } from '@/core/loadPart';
import { recordCall } from '../calls';
import { encrypted } from '../encrypted';
import type { PickedPhoto, Photos } from './types';

export type * from './types';

function pickFile(): Promise<File | undefined> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  return new Promise((resolve) => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}

export const photos: Photos = {
  async pickSquare(texts) {
    const answer = await recordCall<PickedPhoto | undefined>(
      'photos',
      'pickSquare',
      [texts],
      undefined,
    );
    if (answer) return answer;
    const file = await pickFile();
    const { cutSquare } = await loadPart(() => import('./cutSquare'));
    const picture = file && (await cutSquare(file, texts));
    return picture ? { picture } : { missing: 'cancelled' };
  },

  /** A browser saves into its downloads. */
  async save(address) {
    await recordCall('photos', 'save', [address], undefined);
    const { files } = await import('../files');
    const reply = await fetch(await files.toShowable(encrypted(address)));
    if (!reply.ok) throw new Error(`The server answered ${reply.status}`);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await reply.blob());
    link.download = decodeURIComponent(address.split(/[?#]/)[0]?.split('/').pop() ?? '');
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  },
};

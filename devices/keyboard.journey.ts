import { expect, test } from 'vitest';
import { onBothSystems } from './walk';

/** Where the keyboard begins in a phone's window of 844. */
const top = 500;

onBothSystems(({ os, open }) => {
  // Scroll views on iOS keep clear of the keyboard by themselves.
  test.runIf(os === 'android')('the keyboard covers nothing of a form under a header', async () => {
    const { see, showKeyboard, visible } = await open({ path: 'FullScreenLogin' });
    await see('密码');
    showKeyboard(top);
    const room = ({ props }: { props: { paddingBottom?: number } }) =>
      props.paddingBottom === 844 - top;
    await expect.poll(() => visible(room)).not.toEqual([]);
  });

  test('the keyboard covers nothing of what one writes below a list', async () => {
    const { see, tap, showKeyboard, visible } = await open({ path: 'PortraitMusicVideosFlat' });
    await tap('留言 1');
    await see('记录下您的心情、感悟');
    showKeyboard(top);
    // The line to write in keeps clear of the window's edge by itself.
    const room = ({ props }: { props: { paddingBottom?: number } }) =>
      props.paddingBottom === 844 - top - 24;
    await expect.poll(() => visible(room)).not.toEqual([]);
  });
});

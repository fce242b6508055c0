import { expect, test } from 'vitest';
import { onBothSystems, server } from './walk';

onBothSystems(({ os, open }) => {
  test('the server knows its user by the session’s cookie', async () => {
    const { says } = await open({ path: 'PersonalData' });
    // It tells an address to its owner alone.
    await says('musicvip@corvala.test');
  });

  test('what another app answers by a link leaves the page open that waits for it', async () => {
    const { says, follow, tap } = await open({ path: 'album/15' });
    await says('邮戳');
    follow('https://corvala.example/app/wx0123/oauth?code=a&state=b');
    follow('corvala://app/album/19');
    await says('薄荷说');
    await tap('返回');
    await says('邮戳');
  });

  // Only Android closes an app's window and keeps the app.
  test.runIf(os === 'android')(
    'a second window is upright too, and starts nothing anew',
    async () => {
      const asked = async () => {
        const requests = await server.read<{ path: string }[]>('/__dev/requests');
        return requests.filter(({ path }) => path.endsWith('/search_word/')).length;
      };
      const phone = await open();
      await expect.poll(asked).toBe(1);
      phone.reopen();
      await expect.poll(() => phone.lock).toBeDefined();
      await phone.says('听曲');
      phone.follow('corvala://app/album/15');
      await phone.play('播放 邮戳');
      expect(await asked()).toBe(1);
    },
  );
});

import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { onBothSystems, server } from './walk';

onBothSystems(({ os, open }) => {
  test('a screen reader stays in the window in front', async () => {
    const { tap, readTexts } = await open({ path: 'article/1' });
    await expect.poll(readTexts).toContain('留言');
    await tap('写留言');
    await expect.poll(readTexts).toContain('关闭');
    expect(readTexts()).not.toContain('留言');
    await tap('发布');
    await expect.poll(readTexts).toContain('所交内容为空，请填写内容');
    expect(readTexts()).not.toContain('关闭');
    await tap('好的');
    await expect.poll(readTexts).toContain('关闭');
    expect(readTexts()).not.toContain('留言');
  });

  test('a screen reader reads by itself what comes up', async () => {
    const { follow, tap, see, keyboard, readOut } = await open({ path: 'ChangeNickname' });
    await tap('确定修改');
    await expect.poll(readOut).toContain('请输入昵称');
    await server.rule({ path: '/api/v1/message/', method: 'POST', drop: true });
    follow('corvala://app/album/15');
    keyboard.write(await see('记录下您的心情、感悟'), '灯');
    keyboard.send();
    await expect.poll(readOut).toContain('发送失败，请稍后重试');
  });

  test('the player takes a tap of a thumb that moves a little', async () => {
    const { see, drag } = await open({ path: 'album/15' });
    drag(await see('播放列表'), { x: 5, y: 3 });
    await see('列表循环');
  });

  test('a second tap on the way back, or a second press of its key, closes no second page', async () => {
    const { says, find, press, follow, goBack, texts } = await open({ path: 'album/15' });
    const pass = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
    await says('邮戳');
    const tapBack = () => press(find('返回')!);
    for (const close of os === 'android' ? [tapBack, goBack] : [tapBack]) {
      follow('corvala://app/album/19');
      await says('薄荷说');
      await pass(600);
      close();
      await pass(120);
      close();
      await expect.poll(texts).not.toContain('薄荷说');
      await pass(600);
      expect(texts()).toContain('邮戳');
    }
  });

  test.runIf(os === 'android').each([
    ['a film’s clarities', 'short_video_comp/3/landscape/0', '清晰度', '1080P'],
    ['the levels of chess', 'GameContainer?game=ChineseChess', 'AI（中等）▾', 'AI（难）'],
    ['a question', 'RemoveAccount', '注销账号', '取消'],
  ])('the back key closes %s before the page', async (_, path, button, choice) => {
    const { tap, goBack, readTexts } = await open({ path });
    await tap(button);
    await expect.poll(readTexts).toContain(choice);
    goBack();
    await expect.poll(readTexts).not.toContain(choice);
    await tap(button);
    await expect.poll(readTexts).toContain(choice);
  });

  test.runIf(os === 'android')('the back key leaves a tablet’s newer version offered', async () => {
    const { tap, says, see, goBack } = await open({ layout: 'tablet', path: 'Settings' });
    await server.rule({ path: '/api/app/has_new_version/', body: { has_new_version: true } });
    await tap('检查更新');
    await see('立即更新');
    goBack();
    await tap('立即更新');
    await says('下载失败，请重试');
  });

  test('a skin shows its pictures whatever their names', async () => {
    const path = '/api/v1/app_theme/';
    const reply = JSON.stringify(await server.read(path));
    const body = reply.replaceAll('/home_sky.svg', '/home%5Fsky.svg');
    expect(body).not.toBe(reply);
    await server.rule({ path, body: JSON.parse(body) });
    const { says, follow, press, visible } = await open({ path: 'MyPage', user: 'vip' });
    await says('远航的信');
    follow('corvala://app/AppThemes');
    const skins = () =>
      visible(({ props }: { props: { role?: string } }) => props.role === 'radio');
    await expect.poll(skins).not.toEqual([]);
    press(skins()[1]!);
    await says('应用主题成功');
    follow('corvala://app');
    const kept = () =>
      visible(({ props }: { props: { source?: unknown } }) =>
        JSON.stringify(props.source ?? '').includes('app_themes'),
      ).map(({ props }: { props: { source: { uri: string }[] } }) => props.source[0]!.uri);
    await expect.poll(kept).toContainEqual(expect.stringContaining('sky.svg'));
    for (const uri of kept()) expect(existsSync(new URL(uri))).toBe(true);
  });
});

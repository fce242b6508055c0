import { expect, test } from 'vitest';
import { openApp, server } from './harness';
import { gone, pathOf, press, says } from './walk';

test('the company’s words follow the language, and its people lead to their profiles', async () => {
  const page = await openApp({ device: 'phone', path: '/app/AboutUs' });
  await says(page, '使命、价值观与企业愿景');
  await page.getByRole('tab', { name: '发展历史' }).click();
  await says(page, '未完待续...');

  await page.getByRole('tab', { name: 'AI生命体' }).click();
  await says(page, '茵茵');
  await page.getByRole('tab', { name: '核心团队' }).click();
  await press(page, '顾听澜');
  await expect.poll(() => pathOf(page)).toContain('tinglan');
  const asked = (await server.requests()).filter(({ path }) => path.endsWith('/member/'));
  const groups = asked.map(({ query }) => new URLSearchParams(query).get('identity'));
  expect(groups.sort()).toEqual(['3', '6']);
});

test('a tablet tells of its own places of music, and keeps the page that the bar names', async () => {
  const page = await openApp({ device: 'tablet', path: '/app/Instruction' });
  await says(page, '首页推荐');
  await gone(page.getByText('我喜欢的音乐'));
  await page.goto(new URL('/app/AboutUs?device=tablet', page.url()).href);
  await page.getByRole('tab', { name: '产权声明' }).click();
  await says(page, '本公司享有这些音乐的全部权利。');
});

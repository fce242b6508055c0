import { expect, test } from 'vitest';
import { privacyPolicy } from '.';

const headings = (text: string) => text.match(/(?<=^# ).*$/gm)!;

test.each([
  ['CHS', 'phone', 13, '1. 我们如何搜集您的信息？', '13.本政策的更新'],
  ['CHT', 'phone', 13, '1. 我們如何搜集您的信息？', '13.本政策的更新'],
  ['ENG', 'phone', 13, '1. How do we collect your information?', '13. Update of this policy'],
  ['CHS', 'tablet', 14, '1.我们如何搜集您的信息？', '14.本政策的更新'],
  ['CHT', 'tablet', 14, '1. 我們如何搜集您的信息？', '14.本政策的更新'],
] as const)('the policy in %s on a %s has %i sections', (language, layout, count, first, last) => {
  const found = headings(privacyPolicy(language, layout));
  expect(found).toHaveLength(count);
  expect([found[0], found.at(-1)]).toEqual([first, last]);
});

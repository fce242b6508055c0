import type { Token } from 'marked';
import { expect, it } from 'vitest';
import { asWhole, blocksOf, decoded } from './blocks';

const runs = (text: string) =>
  blocksOf(text).flatMap((block) =>
    ('tokens' in block ? (block.tokens ?? []) : []).map(({ type, raw }) => `${type} ${raw}`),
  );

it.each([
  ['**注意：**请休息', ['strong **注意：**', 'text 请休息']],
  ['是**“累”**的**意思**', ['text 是', 'strong **“累”**', 'text 的', 'strong **意思**']],
  ['`2**3`和`3**2`', ['codespan `2**3`', 'text 和', 'codespan `3**2`']],
  ['2 ** 3 ** 4', ['text 2 ** 3 ** 4']],
  ['***好***', ['em ***好***']],
])('finds what is bold in %s', (text, found) => expect(runs(text)).toEqual(found));

it('strikes out nothing between single waves', () => {
  expect(runs('好呀~慢慢来~').join()).not.toContain('del');
  expect(runs('~~好呀~~')).toEqual(['del ~~好呀~~']);
});

it.each([
  ['我是**岚汪', '我是**岚汪**'],
  ['我是**岚汪*', '我是**岚汪**'],
  ['我是**', '我是'],
  ['**我**是', '**我**是'],
  ['试试：\n-', '试试：'],
  ['一\n\n2', '一\n'],
  ['用 `npm', '用 `npm`'],
  ['用 `', '用 '],
  ['```\n2**3\n-', '```\n2**3\n-'],
])('makes %j whole as %j', (text, whole) => expect(asWhole(text)).toBe(whole));

it('decodes what is named once, and nothing unknown', () => {
  expect(decoded('A&nbsp;&amp;amp; &lt;b&gt; &x; &constructor;')).toBe(
    'A\u00a0&amp; <b> &x; &constructor;',
  );
});

const within = (token: Token) =>
  'items' in token ? token.items : 'tokens' in token ? token.tokens : [];
const depthOf = (tokens: Token[] = []): number =>
  Math.max(0, ...tokens.map((token) => 1 + depthOf(within(token) as Token[])));

it.each(['>', '1. ', '- ', '> - ', '*a _b '])('keeps %j a thousand times shallow', (sign) => {
  const blocks = blocksOf(`${sign.repeat(1000)}好\n\n再见`);
  expect(depthOf(blocks)).toBeLessThan(25);
  expect(blocks.at(-1)!.raw).toBe('再见');
});

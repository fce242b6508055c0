/*
 * Checks drawPicture() from outside, by reading the SVG text it returns. Fifty drawings of each
 * kind are made once and shared by the tests of that kind.
 */
import { describe, expect, test } from 'vitest';

import { drawPicture, pictureKinds } from './index';

/** Names the first tag that isn't closed in its turn; a whole document gives undefined. */
function brokenTag(svg: string): string | undefined {
  const open: string[] = [];
  // Accepts only well-formed tags with quoted attributes. Anything else isn't matched, so its
  // angle bracket is left over and found at the end.
  const tag = /<(\/?)([a-zA-Z]+)((?: [a-zA-Z][\w-]*="[^"<&]*")*)(\/?)>/g;
  for (const [, closes, name, , isEmpty] of svg.matchAll(tag)) {
    if (closes && open.pop() !== name) return name;
    if (!closes && !isEmpty) open.push(name!);
  }
  return open.at(-1) ?? /[<>]/.exec(svg.replace(tag, ''))?.[0];
}

describe.each(pictureKinds)('pictures of the kind "%s"', (kind) => {
  const drawings = Array.from({ length: 50 }, (_, number) =>
    drawPicture(kind, String(number), { title: number % 2 ? '山中 <七> & 日' : undefined }),
  );

  test('are whole documents of moderate size', () => {
    for (const svg of drawings) {
      expect(brokenTag(svg)).toBeUndefined();
      expect(svg).not.toMatch(/NaN|undefined|Infinity/);
      expect(svg.length).toBeLessThan(20_000);
      // Collects the ids that fills and links point to, since a missing gradient would leave a
      // shape unpainted without an error.
      const shown = [...svg.matchAll(/(?:url\(|href=")#(\w+)/g)].map(([, id]) => id);
      for (const id of shown) expect(svg).toContain(`id="${id}"`);
    }
  });

  test('differ from their neighbours and are the same each time', () => {
    drawings.forEach((svg, number) => expect(svg).not.toBe(drawings[number - 1]));
    // Key 8 is even and so was drawn without a title, which makes this call equal to the stored
    // one.
    expect(drawPicture(kind, '8')).toBe(drawings[8]);
  });
});

test('a title is set as text, whatever is in it', () => {
  const svg = drawPicture('album', '1', { title: '<b>"Q" & A</b>' });
  expect(svg).toContain('&#60;b&#62;&#34;Q&#34;');
  expect(svg).not.toContain('<b>');
});

test('a cover shows what its title speaks of', () => {
  // Key and kind stay the same, so a different count of paths must come from the title.
  const shapes = (title: string) => drawPicture('album', '1', { title }).match(/<path/g)?.length;
  expect(shapes('猫')).not.toBe(shapes('竹'));
});

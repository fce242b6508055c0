import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { complaintAbout } from '@/assets/drawings/check.mjs';

const folder = 'assets/pictures/scenes';

test('every device draws the pictures of places, and none is heavy', () => {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const pictures = files.filter((file) => /\.\w+$/.test(file));
  expect(pictures).toContain('jingCafe/background.webp');
  const complaints = pictures.map((file) =>
    complaintAbout(file, readFileSync(`${folder}/${file}`)),
  );
  expect(complaints.filter(Boolean)).toEqual([]);

  expect(complaintAbout('a.svg', '<svg><text>Tea</text></svg>')).toContain('<text');
  expect(complaintAbout('a.svg', '<svg><path d="M0 0"/></svg>')).toBeUndefined();
});

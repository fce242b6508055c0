/*
 * Checks the picture files on disk with complaintAbout, and how spreadOpacity rewrites a group's
 * opacity. The folder is a relative path, so the tests have to run from the directory that holds
 * assets.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { complaintAbout } from '@/assets/drawings/check.mjs';
import { spreadOpacity } from '@/assets/drawings/spreadOpacity.mjs';

const folder = 'assets/pictures';

test('every device draws the pictures of places, and none is heavy', () => {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  // The recursive listing also names folders; only entries with a file ending are kept.
  const pictures = files.filter((file) => /\.\w+$/.test(file));
  // Proves that the listing found pictures, as an empty one would pass the check below.
  expect(pictures).toContain('scenes/jingCafe/background.webp');
  const complaints = pictures.map((file) =>
    complaintAbout(file, readFileSync(`${folder}/${file}`)),
  );
  // Of the other pictures, none may end the app.
  const grave = complaints.filter((one) => one?.startsWith('scenes/') || one?.includes('opacity'));
  expect(grave).toEqual([]);

  expect(complaintAbout('a.svg', '<svg><text>Tea</text></svg>')).toContain('<text');
  expect(complaintAbout('a.svg', '<svg><path d="M0 0"/></svg>')).toBeUndefined();
});

test('a pale group hands its opacity to the fills and strokes within', () => {
  // The first path's own .5 times the group's .5 gives 0.25; the second has no fill to pale, so
  // only its stroke takes 0.5.
  const leaf = '<path fill="#fff" opacity=".5"/><path fill="none" stroke="#fff"/>';
  const drawn = spreadOpacity(`<svg><g fill="red" opacity=".5">${leaf}</g><path/></svg>`);
  expect(drawn).toBe(
    '<svg><g fill="red"><path fill="#fff" fill-opacity="0.25"/>' +
      '<path fill="none" stroke="#fff" stroke-opacity="0.5"/></g><path/></svg>',
  );
});

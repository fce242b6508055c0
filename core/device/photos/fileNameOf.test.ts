import { expect, test } from 'vitest';
import { fileNameOf } from './fileNameOf';

test.each([
  ['a/photo.png?sign=1', 'photo.png'],
  ['a/photo.jpg!w640', 'photo_jpg_w640.jpg'],
  ['media/8231', '8231.jpg'],
  ['media/', 'picture.jpg'],
])('the picture at "%s" is kept as %s', (path, name) => {
  expect(fileNameOf(`https://media.example/${path}`)).toBe(name);
});

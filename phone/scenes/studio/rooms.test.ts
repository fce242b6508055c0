import { expect, test } from 'vitest';
import { roomBeside } from './rooms';

test.each([
  ['music', -0.25, 'product'],
  ['music', 0.3, 'hangZhou'],
  ['music', -0.2, undefined],
  ['product', -0.4, undefined],
  ['product', 0.4, 'music'],
  ['hangZhou', -0.4, 'music'],
  ['hangZhou', 0.4, undefined],
  ['shaoXing', 0.6, undefined],
] as const)('from the %s room, a drag by %s of its width leads to %s', (room, dragged, next) => {
  expect(roomBeside(room, dragged)).toBe(next);
});

import { expect, test } from 'vitest';
import { readFormAddress } from './records';

test('an address can be corrected when it comes without its number or a name', () => {
  const address = { full_name: '远航', phone: '13800000031', detail: '听松巷 12 号' };
  expect(readFormAddress(address)).toEqual(address);
  expect(readFormAddress({ ...address, full_name: null })).toEqual({ ...address, full_name: '' });
  expect(readFormAddress({ code: 15101 })).toBeUndefined();
});

import { expect, test } from 'vitest';

import * as format from './formatters';

const morning = new Date(2024, 2, 5, 9, 7, 3);

test.each([
  [format.formatDateTime(morning), '2024-03-05'],
  [format.formatDateTime(morning.getTime()), '2024-03-05'],
  [format.formatDateTimeForExpiredTime(morning), '2024/03/05'],
  [format.formatDateTimeWithDot(morning), '2024.3.5'],
  [format.formatDateTimeWithDot(morning, true), '2024.03.05'],
  [format.formatFullDateTime(morning), '2024-03-05 09:07:03'],
  [format.formatFullDateTime(new Date(2024, 11, 31)), '2024-12-31 00:00:00'],
  [format.formatFullDateTime('no date'), ''],
  [format.formatShortDate('2024-03-05T23:59:59+08:00'), '2024-03-05'],
])('date %s', (shown, expected) => {
  expect(shown).toBe(expected);
});

test.each([
  { amount: 0, price: '0.00', short: '0' },
  { amount: 5, price: '0.05', short: '0.05' },
  { amount: 50, price: '0.50', short: '0.5' },
  { amount: 1990, price: '19.90', short: '19.9' },
  { amount: 1999, price: '19.99', short: '19.99' },
  { amount: 2000, price: '20.00', short: '20' },
])('amount $amount is $price or $short', ({ amount, price, short }) => {
  expect(format.formatPrice(amount)).toBe(price);
  expect(format.formatShortPrice(amount)).toBe(short);
  expect(format.formatShortPrice(amount, true)).toBe(short);
});

test.each([null, undefined])('%s has no date, no price and no address', (missing) => {
  const words = [
    format.formatDateTime(missing),
    format.formatDateTimeForExpiredTime(missing),
    format.formatDateTimeWithDot(missing),
    format.formatFullDateTime(missing),
    format.formatShortDate(missing),
    format.formatPrice(missing),
    format.formatShortPrice(missing),
    format.hideEmailInfo(missing),
  ];
  expect(words.join('')).toBe('');
});

test.each([
  [undefined, false, '00:00'],
  [0, true, '00:00:00'],
  [59.9, false, '00:59'],
  [245, false, '04:05'],
  [3599, false, '59:59'],
  [3599, true, '00:59:59'],
  [3600, false, '01:00:00'],
  [3725, false, '01:02:05'],
  [360000, false, '100:00:00'],
])('duration %s (with hours: %s) is %s', (seconds, withHours, expected) => {
  expect(format.formatDuration(seconds, withHours)).toBe(expected);
});

test('masks an address and numbers a bill', () => {
  expect(format.hideEmailInfo('listener@corvala.example')).toBe('lis***ample');
  expect(format.formatBillNumber(42)).toBe('ZV000000042');
  expect(format.formatBillNumber(123456789)).toBe('ZV123456789');
});

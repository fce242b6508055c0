import { describe, expect, test } from 'vitest';
import { readShopCarItem } from './records';
import { getProductName, getPurchasableItemShortName, orderOf, totalOf } from './rules';

let lastId = 0;
const line = (fields: object = {}, item: object = {}) =>
  readShopCarItem({
    shop_car_item_id: ++lastId,
    quantity: 2,
    is_valid: true,
    for_sale: true,
    product: { product_id: 15, product_name: '听茶', product_name_eng: 'Tea' },
    purchasable_item: {
      purchasable_item_id: 151,
      short_name: '一罐',
      price: 450,
      vip_price: 395,
      inventory_quantity: 3,
      ...item,
    },
    ...fields,
  })!;
const soldOut = line({}, { inventory_quantity: 0 });
const closed = line({ for_sale: false, reason: { chs: '预约中' } });
const gone = line({
  is_valid: false,
  product_name: '风铃',
  purchasable_item_short_name: '盛夏',
});

describe('the chosen lines', () => {
  test.each([
    ['nothing', [], 0, 0, 'noSelectItem'],
    ['goods', [line()], 900, 790, 'order'],
    ['sold out goods count, but hold the order up', [line(), soldOut], 1800, 1580, 'invalid'],
    ['goods that are not for sale', [closed], 0, 0, 'invalid'],
    ['goods that are gone', [gone, line()], 900, 790, 'invalid'],
    ['a broken line', [line({ product: undefined })], 0, 0, 'invalid'],
  ])('%s', (_, lines, total, forMembers, order) => {
    expect([totalOf(lines, false), totalOf(lines, true)]).toEqual([total, forMembers]);
    const found = orderOf(lines);
    if (order === 'order') {
      expect(found).toMatchObject([
        { product_id: 15, purchasable_item_id: 151, quantity: 2, price: 450, vip_price: 395 },
      ]);
    } else expect(found).toBe(order === 'invalid' ? 'includeInvalidItems' : order);
  });
});

test('what is gone has the names that the line kept', () => {
  expect([getProductName(gone, 'CHS'), getPurchasableItemShortName(gone, 'CHS')]).toEqual([
    '风铃',
    '盛夏',
  ]);
  expect(getProductName(line(), 'ENG')).toBe('Tea');
});

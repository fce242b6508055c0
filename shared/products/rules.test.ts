import { describe, expect, test } from 'vitest';
import { readProduct, type ProductRecord } from './records';
import { buyButton, getPurchasableItemStockText, shownPrice, stockText } from './rules';

let lastId = 0;
const style = (fields: object) => ({
  purchasable_item_id: ++lastId,
  price: 1990,
  vip_price: 1990,
  purchasable_item_status: 1,
  ...fields,
});
const left = (...quantities: number[]) =>
  quantities.map((inventory_quantity) => style({ inventory_quantity }));
const product = (purchasable_items: object[], fields: object = {}): ProductRecord =>
  readProduct({ product_id: 1, product_status: 3, purchasable_items, ...fields })!;

describe('stock and the buy button', () => {
  const ended = { product_status_text: '已下架' };
  const unlimited = style({ unlimited_inventory: true });
  test.each([
    ['the sum, lacks not counted', product(left(3, -2, 0)), -1, '库存：3', '立即购买'],
    ['a style with a lack', product(left(3, -2, 0)), 1, '缺货', '已售罄'],
    ['a style that is used up', product(left(3, -2, 0)), 2, '缺货', '已售罄'],
    ['one without end among none', product([...left(0, 0), unlimited]), -1, '', '立即购买'],
    ['no styles at all', product([]), -1, '缺货', '已售罄'],
    [
      'a product with words of its own',
      product(left(3), { product_status: 6, others_status_text: '众筹中', ...ended }),
      0,
      '',
      '众筹中',
    ],
    [
      'a product that has ended',
      product(left(3), { product_status: 4, ...ended }),
      0,
      '',
      '已下架',
    ],
    [
      'a style that is not for sale',
      product([
        style({
          inventory_quantity: 5,
          purchasable_item_status: 2,
          purchasable_item_status_text: '预约中',
        }),
      ]),
      0,
      '',
      '预约中',
    ],
  ])('%s', (_, of, chosen, stock, label) => {
    const item = of.purchasable_items[chosen];
    expect(stockText(of, item, 'CHS')).toBe(stock);
    expect(buyButton(of, item, 'CHS')).toEqual({ canBuy: label === '立即购买', label });
  });

  test('a list of styles says what is for sale, and why the others are not', () => {
    const offered = product([
      ...left(2),
      style({
        inventory_quantity: 2,
        purchasable_item_status: 0,
        purchasable_item_status_text: '停售',
      }),
    ]);
    const [some, closed] = offered.purchasable_items;
    expect(getPurchasableItemStockText(offered, some!, 'ENG')).toBe('Stock: 2');
    expect(getPurchasableItemStockText(offered, closed!, 'ENG')).toBe('停售');
    const ended = { ...offered, product_status: 4 };
    expect(getPurchasableItemStockText(ended, some!, 'ENG')).toBe('');
  });
});

describe('prices', () => {
  test.each([
    ['the same for members', {}, '¥19.9', ''],
    ['none for members', { vip_price: null }, '¥19.9', ''],
    ['less for members', { vip_price: 1500 }, '¥19.9', ' (会员价¥15)'],
    [
      'in the server’s words',
      { vip_price: 1234, use_price_text: true, price_text: '定金 ¥9.9' },
      '定金 ¥9.9',
      ' (会员价¥12.34)',
    ],
    ['the number where those words are missing', { use_price_text: true }, '¥19.9', ''],
  ])('%s', (_, fields, price, memberPrice) => {
    const of = product([style(fields)], { price_text: '¥19.9 起' });
    expect(shownPrice(of, of.purchasable_items[0], 'CHS')).toEqual({ price, memberPrice });
    expect(shownPrice(of, undefined, 'CHT')).toEqual({ price: '¥19.9 起', memberPrice: '' });
  });
});

import { expect, test } from 'vitest';
import { readOrder } from './records';
import { amounts, cardState, parcelText, priceText, received } from './rules';

const order = (fields: object) => readOrder({ purchase_record_id: 1234, ...fields })!;

test('amounts stand in what the order was paid with', () => {
  const fees = { status: 0, total_fee: 1250, products_fee: 1500, discount: 250, transport_fee: 0 };
  expect(amounts(order({ paid_way: 0, ...fees }), 'ENG')).toEqual({
    sum: 'Actual paid: 12.5 Coin',
    parts: 'Total: 15 Coin, Discount: 2.5 Coin\nShipping fee: 0 Coin',
  });
  expect(amounts(order({ paid_way: 1, ...fees }), 'CHS')).toEqual({
    sum: '实付：¥12.5',
    parts: '总价：¥15，优惠：¥2.5，运费：¥0',
  });
  expect(priceText({ paid_way: 0 }, 1250, 'ENG')).toBe('12.5 zivraCoin');
  expect(priceText({ paid_way: 2 }, 1234, 'ENG')).toBe('¥12.34');
});

test('an order that waits for its money isn’t called paid', () => {
  const { sum } = amounts(order({ status: 3, paid_way: 0, total_fee: 9900 }), 'CHS');
  expect(sum).toBe('合计：99岚币');
});

test('a confirmed receipt reads well in a language that is chosen later', () => {
  expect(received(order({ status: 1 }))).toMatchObject({
    status: 2,
    status_text: '已完成',
    status_text_eng: 'Completed',
  });
});

test('a parcel shows once carrier and number are known', () => {
  const express_company = '顺风';
  const shown = order({ express_company, express_company_eng: 'Tailwind', express_no: 7 });
  expect(parcelText(shown, 'ENG')).toBe('Tailwind 7');
  expect(parcelText(order({ express_company }), 'CHS')).toBeUndefined();
});

test.each([
  ['souvenirCard', 1, [], 'open'],
  ['souvenirCard', 1, [false], 'open'],
  ['souvenirCard', 1, [true], 'exchanged'],
  ['souvenirCard', 1, [true, false], undefined],
  ['souvenirCard', 3, [], 'several'],
  ['souvenirCard', 0, [], undefined],
  ['', 1, [], undefined],
])('%s, %i times, with cards %j: %s', (product_key, quantity, exchanged, state) => {
  const gift_card_records = exchanged.map((is_exchanged) => ({ is_exchanged }));
  expect(cardState({ product_key, quantity, gift_card_records })).toBe(state);
});

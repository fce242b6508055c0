import { act, actSurely } from '@/core/acting/act';
import type { Request } from '@/core/server/request';

export const ordersRequest: Request = { path: ['purchase_record'], lastQuery: { limit: 20 } };
export const orderRequest = (id: number): Request => ({ path: ['purchase_record', id] });

/** Tells the server that the goods have arrived. */
export const confirmReceipt = (id: number) =>
  act(
    {
      method: 'PATCH',
      path: ['purchase_record', id, 'confirm_receive'],
      introduction: 'none',
      success: 'code',
    },
    {
      success: 'received',
      notLogin: 62104,
      84020: 'notFoundError',
      84021: 'identifyError',
      84022: 'canNotReceive',
    },
  );

/** Has the server grant the benefit of a souvenir card that is still on its way. */
export const exchangeEarly = (purchase_detail_id: number) =>
  actSurely(
    {
      path: ['gift_card_record', 'exchange_early'],
      body: { purchase_detail_id },
      bodyKind: 'plain',
      success: 'code',
    },
    {
      success: 'successfully',
      notLogin: 62104,
      40001: 'missParams',
      40002: 'cannotFindRecord',
      40003: 'cannotFindBill',
      40004: 'billNotMine',
      40005: 'billStatusNotAllow',
      40006: 'tooManyQuantity',
      40007: 'billErrorForZeroQuantity',
      40008: 'giftCardWasExchanged',
      40009: 'dataError',
    },
  );

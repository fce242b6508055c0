import { dateTime } from '../../dates';
import { keep, type User } from '../../state';

/** Names by the numbers that the app sends, in simplified Chinese only. */
export const types = { 1: '退货', 2: '换货', 3: '仅退款' } as const;
export const reasons = { 1: '运输出现破损', 2: '商品质量问题', 3: '不想要了' } as const;

const statuses = {
  1: '待处理',
  2: '已同意，请寄回商品',
  3: '商品寄回途中',
  4: '已退款',
  5: '逾期未寄回，申请已关闭',
  6: '已取消',
} as const;

export type Applied = {
  status: keyof typeof statuses;
  type: keyof typeof types;
  reason: keyof typeof reasons;
};

type Application = Applied & { id: number; created: string };

/** The applications for each line of an order, the latest first. */
export const afterSales = keep((_: User) => new Map<number, Application[]>());

export const applicationOf = (id: number, applied: Applied, at?: number): Application => ({
  id,
  created: dateTime(at),
  ...applied,
});

/** Whether the platform still works on an application; there can't be another one then. */
export const isOpen = ({ status }: Application) => status < 4;

export const applicationRecord = ({ id, created, status, type, reason }: Application) => ({
  after_sale_apply_record_id: id,
  creation_time: `${created}Z`,
  after_sale_type_text: types[type],
  reason_type_text: reasons[reason],
  apply_status: status,
  apply_status_text: statuses[status],
  return_address:
    status === 1 ? '' : '浙江省杭州市余杭区良渚街道玉琮路 6 号 岚栖售后，0571-80000099',
});

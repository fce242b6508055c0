/*
 * Holds the words and the choices for managing a theme. The words are looked up by key and
 * resolved to the chosen language, while the two lists of choices pair a fixed Chinese label with
 * the number that stands for it. The numbers of the types don't follow the order of the list, so a
 * choice has to be identified by its value and not by its position.
 */
import type { Texts } from '@/core/state/language';

/**
 * Each entry runs simplified Chinese, traditional Chinese, English, and the last may be left out.
 * Checking with satisfies keeps the exact keys known, so a misspelt one fails to compile.
 */
export const texts = {
  heading: ['创作管理', '創作管理', 'Workhub Management'],
  type: ['目前项目类型为：', '目前項目類型為：', 'Current Type:'],
  range: ['目前可见范围为：', '目前可見範圍為：', 'Current Visible Range:'],
  add: ['请添加岗位：', '請添加崗位：', 'Please Add Proposal:'],
  approve: ['通过审核', '通過審核', 'Approve'],
  repeal: ['撤销通过审核', '撤銷通過審核', 'Revoke Approval'],
  setType: ['设置类型', '設定類型', 'Set Type'],
  setRange: ['设置可见范围', '設定可見範圍', 'Set Visible Range'],
  append: ['添加', '添加', 'Add'],
  remove: ['移除', '移除', 'Del'],
  title: ['提示', '提示', 'Alert'],
  cancel: ['取消', '取消', 'Cancel'],
  confirm: ['确定', '確定', 'Confirm'],
  askApprove: ['您是否要通过审核？', '您是否要通過審核？', 'Do you want to approve this theme?'],
  askRepeal: [
    '您是否要撤销通过审核？',
    '您是否要撤銷通過審核？',
    'Do you want to revoke the approval of this theme?',
  ],
  working: ['正在处理，请稍候', '正在處理，請稍候', 'Processing, please wait'],
  success: ['处理成功', '處理成功', 'Successfully'],
  failure: [
    '发生错误，请稍后重试',
    '發生錯誤，請稍後重試',
    'An error occurred, please try again later',
  ],
  noTypes: ['获取岗位失败，请重新打开', '获取岗位失败，请重新打开'],
} satisfies Texts;

/** Staff sees these in simplified Chinese, whatever language is chosen. */
export const themeTypes = [
  { value: 0, label: '动画' },
  { value: 3, label: '视频' },
  { value: 1, label: '游戏' },
  { value: 7, label: '电视剧' },
  { value: 2, label: '广播剧' },
  { value: 4, label: '组织' },
  { value: 5, label: '个人' },
  { value: 6, label: '原创' },
];

/** Who may see a theme; the same holds for their language. */
export const visibleRanges = [
  { value: 1, label: '仅制作组可见' },
  { value: 0, label: '全部人可见' },
];

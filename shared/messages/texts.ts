import type { Texts } from '@/core/state/language';

export const texts = {
  title: ['留言板', '留言闆', 'Message Board'],
  placeholder: ['记录下您的心情、感悟', '記錄下您的心情、感悟', 'Leave your thoughts and feelings'],
  pending: ['待审核', '待審核', 'Pending Review'],
  write: ['写留言', '寫留言', 'Write Message'],
  post: ['发布', '發布', 'Submit'],
  close: ['关闭', '關閉', 'Close'],
  none: ['- 此处暂无留言 -', '- 此處暫無留言 -', '- There are no messages here -'],
  /** Title of the question whether to delete a message; empty on most boards. */
  askTitle: ['', '', ''],
  /** The answer that keeps the message. */
  keep: ['取消', '取消', 'Cancel'],
} satisfies Texts;

/** Texts that a kind of content has of its own. */
export type BoardTexts = Partial<Record<keyof typeof texts, Texts[string]>>;

/** Over a video the question whether to delete a message has a title. */
export const sheetTexts = { ...texts, askTitle: ['提示', '提示', 'Alert'] } satisfies Texts;

export const postingTexts = {
  notLogin: [
    '您还没有登录，请先登录',
    '您還沒有登入，請先登入',
    'You are not logged in yet. Please login or sign up first.',
  ],
  empty: [
    '所交内容为空，请填写内容',
    '所交內容為空，請填寫內容',
    'The submitted content is empty.',
  ],
  notPosted: ['发送失败，请稍后重试', '發送失敗，請稍後重試', 'Not sent, please try again later.'],
} satisfies Texts;

export const deletingTexts = {
  delete: ['删除', '刪除', 'Delete'],
  ask: [
    '您确定要删除这条留言吗？',
    '您確定要刪除這條留言嗎？',
    'Do you want to delete this message?',
  ],
  confirm: ['确定删除', '確定刪除', 'Confirm'],
  notDeleted: [
    '删除失败，请稍后重试',
    '刪除失敗，請稍後重試',
    'Not deleted, please try again later.',
  ],
} satisfies Texts;

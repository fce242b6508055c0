import type { Texts } from '@/core/state/language';

export const texts = {
  title: ['留言板', '留言闆', 'Message Board'],
  placeholder: ['记录下您的心情、感悟', '記錄下您的心情、感悟', 'Leave your thoughts and feelings'],
  pending: ['待审核', '待審核', 'Pending Review'],
  delete: ['删除', '刪除', 'Delete'],
  askDelete: [
    '您确定要删除这条留言吗？',
    '您確定要刪除這條留言嗎？',
    'Do you want to delete this message?',
  ],
  cancel: ['取消', '取消', 'Cancel'],
  confirmDelete: ['确定删除', '確定刪除', 'Confirm'],
  notPosted: ['发送失败，请稍后重试', '發送失敗，請稍後重試', 'Not sent, please try again later.'],
  notDeleted: [
    '删除失败，请稍后重试',
    '刪除失敗，請稍後重試',
    'Not deleted, please try again later.',
  ],
} satisfies Texts;

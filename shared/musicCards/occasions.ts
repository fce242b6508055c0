import type { TextRow } from '@/core/state/language';

/** What a card can be made for. A new card starts with the first. */
export const OCCASIONS: readonly Occasion[] = [
  {
    id: 'birthday',
    names: ['生日快乐', '生日快樂', 'Birthday'],
    titles: ['生日快乐', '生日快樂', 'Happy birthday'],
    messages: [
      '愿新的一岁，\n有喜欢的事，有惦念的人。\n愿平凡的日子，也闪闪发光。',
      '願新的一歲，\n有喜歡的事，有惦念的人。\n願平凡的日子，也閃閃發光。',
      'May this new chapter bring you little joys, people you love, and ordinary days that shine.',
    ],
  },
  {
    id: 'thanks',
    names: ['谢谢有你', '謝謝有你', 'Thank you'],
    titles: ['谢谢有你', '謝謝有你', 'Thank you'],
    messages: [
      '有些温暖，一直记在心里。\n把这首歌送给你，谢谢你带来的美好。',
      '有些溫暖，一直記在心裡。\n把這首歌送給你，謝謝你帶來的美好。',
      'Some kindness stays with us. This little song is for you, with thanks for all the warmth you bring.',
    ],
  },
  {
    id: 'miss',
    names: ['有点想你', '有點想你', 'Thinking of you'],
    titles: ['有点想你', '有點想你', 'Thinking of you'],
    messages: [
      '听到这段旋律，忽然想起你。\n愿你此刻的天空，也有一点温柔。',
      '聽到這段旋律，忽然想起你。\n願你此刻的天空，也有一點溫柔。',
      'This melody made me think of you. Wherever you are, I hope a little gentleness finds you today.',
    ],
  },
  {
    id: 'blessing',
    names: ['送个祝福', '送個祝福', 'Good wishes'],
    titles: ['愿你如意', '願你如意', 'Wishing you well'],
    messages: [
      '愿心有所安，事有所成。\n带着这份小小的祝福，走向喜欢的生活。',
      '願心有所安，事有所成。\n帶著這份小小的祝福，走向喜歡的生活。',
      'May you find peace in the present and joy in what comes next. A little wish for a life you love.',
    ],
  },
  {
    id: 'holiday',
    names: ['节日问候', '節日問候', 'Happy holidays'],
    titles: ['好时节，好心情', '好時節，好心情', 'A season of joy'],
    messages: [
      '在这个特别的日子，送你一首歌。\n愿相聚有欢笑，日常有暖意。',
      '在這個特別的日子，送你一首歌。\n願相聚有歡笑，日常有暖意。',
      'A song for you on this special day. May it be filled with good company, warm moments, and a little joy.',
    ],
  },
  {
    id: 'justbecause',
    names: ['只想送给你', '只想送給你', 'Just because'],
    titles: ['这一刻，送给你', '這一刻，送給你', 'A moment for you'],
    messages: [
      '没有特别的理由，只想把美好分享给你。\n愿这段音乐，陪你度过一小段好时光。',
      '沒有特別的理由，只想把美好分享給你。\n願這段音樂，陪你度過一小段好時光。',
      'No special reason. Just a little beauty to share with you, and a melody to keep you company.',
    ],
  },
];

export interface Occasion {
  id: string;
  names: TextRow;
  /** The headline on the card. */
  titles: TextRow;
  /** What the card says until the listener writes something else. */
  messages: readonly [chs: string, cht: string, eng: string];
}

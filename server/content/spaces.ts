import type { Text } from './types';

/** What figures say, by the name that the app knows them by. */
export type Speeches = Readonly<Record<string, readonly Text[]>>;

const cafe = {
  npc: [
    [
      '你好呀~欢迎来到栖息站，电车刚走，不急~',
      '妳好呀~歡迎來到棲息站，電車剛走，不急~',
      'Hello~ Welcome. The tram has just left, so take your time~',
    ],
    [
      '左边的电视机里一直放着动画，随便看~',
      '左邊的電視機裏一直放著動畫，隨便看~',
      'There is always a film on the televisions to the left~',
    ],
    [
      '想来线下坐坐？右下角的预约机可以取号~',
      '想來線下坐坐？右下角的預約機可以取號~',
      'Would you like to visit us? Take a number at the machine, bottom right~',
    ],
  ],
} satisfies Speeches;

const studio = {
  orvikSleep: [
    [
      '老板说他在听低音，用额头听。',
      '老闆說他在聽低音，用額頭聽。',
      'The boss says he is listening to the bass. With his forehead.',
    ],
    ['嘘……梦里也在开会。', '噓……夢裏也在開會。', 'Shh… he is in a meeting, even in his dreams.'],
  ],
  orvikSit: [
    [
      '老板在看书，书是倒着的。',
      '老闆在看書，書是倒著的。',
      'The boss is reading. The book is upside down.',
    ],
  ],
  quillhaven: [
    [
      '人声往左一点点……不，再回来一点点。',
      '人聲往左一點點……不，再回來一點點。',
      'The voice a touch to the left… no, a touch back again.',
    ],
    [
      '好的混音，你听不出我来过。',
      '好的混音，你聽不出我來過。',
      'In a good mix, you can’t hear that I was there.',
    ],
  ],
  marvi: [
    [
      '客户要“像雨，但是不要湿”。',
      '客戶要“像雨，但是不要濕”。',
      'The client wants rain. Only not wet.',
    ],
    [
      '这一段，先用筷子敲碗试试。',
      '這一段，先用筷子敲碗試試。',
      'For this part, let me try chopsticks on a bowl.',
    ],
    ['叮——就是这个音！', '叮——就是這個音！', 'Ding! That is the note!'],
  ],
  lirue: [
    [
      '水开了吗？我只会画茶，不会泡茶。',
      '水開了嗎？我只會畫茶，不會泡茶。',
      'Is it boiling? I can draw tea, but not make it.',
    ],
  ],
  lirueDraw: [
    [
      '别动，正画到柘苓的叶子。',
      '別動，正畫到柘苓的葉子。',
      'Hold still, I am at the Tolvane’s leaves.',
    ],
  ],
  belmo: [
    [
      '第一百二十七个柘苓，这次它笑了！',
      '第一百二十七個柘苓，這次它笑了！',
      'Tolvane number 127, and this one smiles!',
    ],
    [
      '零件没有丢，它只是藏起来了。',
      '零件沒有丟，它只是藏起來了。',
      'No part is lost. It is only hiding.',
    ],
    ['莉如，茶呢？', '莉如，茶呢？', 'Lirue, where is the tea?'],
  ],
  mianmian: [
    [
      '低音区的邻居已经习惯我了。',
      '低音區的鄰居已經習慣我了。',
      'The neighbours of the low notes are used to me.',
    ],
  ],
  kobi: [
    [
      '戴上耳机，船桨的声音就在左边。',
      '戴上耳機，船槳的聲音就在左邊。',
      'With headphones on, the oar is right there, to the left.',
    ],
  ],
  // The app expects this spelling.
  qianyun: [
    [
      '你好呀~我是巧芸，湖上的风刚好~',
      '妳好呀~我是巧芸，湖上的風剛好~',
      'Hello~ I’m Qiaoyun. The breeze on the lake is just right~',
    ],
    [
      '墙上的三张专辑，都是在这间屋子里录的~',
      '牆上的三張專輯，都是在這間屋子裏錄的~',
      'The three albums on the wall were recorded in this room~',
    ],
    [
      '想来线下参观？左下角的预约机可以取号~',
      '想來線下參觀？左下角的預約機可以取號~',
      'Would you like to visit us? Take a number at the machine, bottom left~',
    ],
  ],
} satisfies Speeches;

const kennel = {
  dog: [
    ['z..', 'z..', 'z..'],
    ['zz..', 'zz..', 'zz..'],
    ['（耳朵动了一下）', '（耳朵動了一下）', '(One ear moves)'],
    ['汪？', '汪？', 'Woof?'],
    ['骨头……会唱歌……', '骨頭……會唱歌……', 'A bone… that sings…'],
    ['困困...', '睏睏...', 'Sleepy...'],
    ['再睡一首歌的时间', '再睡一首歌的時間', 'One more song, then I’ll get up.'],
    ['（翻了个身）', '（翻了個身）', '(Turns over)'],
    ['（肚子咕噜噜响）', '（肚子咕嚕嚕響）', '(Stomach grumbling)'],
    ['（噗）', '（噗）', '(Puff)'],
  ],
} satisfies Speeches;

export const spoken = { cafe, studio, kennel };

/*
 * Records the making of one product as plain data, newest entry first. An entry joins a day, a
 * text in simplified Chinese, traditional Chinese and English, in that order, and the numbers of
 * its pictures. The traditional text is written out by hand here, whereas inThree makes it for the
 * reading texts, so a change to one script has to be carried into the other. Nothing here sorts
 * the list, so a new entry has to go at the top.
 */
import type { Text } from './types';

/**
 * The numbers 0 to 9 each occur once in the list below, but they don't strictly follow the dates:
 * 4 belongs to a later entry than 3 and 5. Look up the highest number in use before adding one. 0
 * is a real picture, so a truthiness test would lose it.
 */
export type Progress = {
  /**
   * Year, month and day with dots, month and day padded to two digits. The padding keeps text
   * order equal to time order: "02" sorts before "10", but "2" would sort after it. This isn't the
   * ISO form that articles use, so how Date would parse it depends on the engine.
   */
  date: string;
  text: Text;
  /** Numbers of the workshop's pictures. */
  photos: readonly number[];
};

/** How the Tolvane comes into being, the latest first. */
export const progress: readonly Progress[] = [
  {
    date: '2026.12.08',
    text: [
      '第一批二十只小柘苓住进了同事家里。有一只被放在窗台上，陪主人听了一整天的雨，晚上自己小声说：“明天也许会晴。”',
      '第一批二十隻小柘苓住進了同事家裡。有一隻被放在窗臺上，陪主人聽了一整天的雨，晚上自己小聲說：“明天也許會晴。”',
      'The first twenty Tolvanes have moved in with our colleagues. One sat on a window sill, listened to the rain all day, and said quietly in the evening: “It may clear up tomorrow.”',
    ],
    photos: [9, 8],
  },
  {
    date: '2026.09.21',
    text: [
      '睡前模式做好了：灯光随音乐慢慢暗下去，最后一首结束时，它会比你先闭上眼睛。',
      '睡前模式做好了：燈光隨音樂慢慢暗下去，最後一首結束時，它會比你先閉上眼睛。',
      'Bedtime works: the light fades with the music, and when the last piece ends, it closes its eyes before you do.',
    ],
    photos: [7],
  },
  {
    date: '2026.06.01',
    text: [
      '六一那天请来十一位小朋友。他们教会我们一件事：说明书应该是一幅画。',
      '六一那天請來十一位小朋友。他們教會我們一件事：說明書應該是一幅畫。',
      'Eleven children came to visit. They taught us that a manual should be a drawing.',
    ],
    photos: [6],
  },
  {
    date: '2026.02.14',
    text: [
      '叶帽试了五种颜色。投票结果出来了，还是最初的那片绿。另外四种我们也舍不得，先收在抽屉里。',
      '葉帽試了五種顏色。投票結果出來了，還是最初的那片綠。另外四種我們也捨不得，先收在抽屜裡。',
      'Five colours for the leaf cap. The vote went to the green it always had. We like the other four too much to throw them away, so they live in a drawer.',
    ],
    photos: [4],
  },
  {
    date: '2025.10.30',
    text: [
      '在消声室里住了两周。低音多了半个八度，人声不再像隔着一层布。',
      '在消聲室裡住了兩週。低音多了半個八度，人聲不再像隔著一層布。',
      'Two weeks in the silent room: half an octave more bass, and voices no longer sound as if through a cloth.',
    ],
    photos: [3, 5],
  },
  {
    date: '2024.08.16',
    text: [
      '第三版电路板点亮了。比第一版小了一半，省下来的地方全部留给了喇叭。',
      '第三版電路板點亮了。比第一版小了一半，省下來的地方全部留給了喇叭。',
      'The third circuit board is alive. It is half the size of the first; all the room it saved went to the speaker.',
    ],
    photos: [2],
  },
  {
    date: '2022.11.05',
    text: [
      '捏了三只模型：一只陶的、一只木的、一只灰泥的。放在桌上，大家不约而同地去摸中间那只。',
      '捏了三隻模型：一隻陶的、一隻木的、一隻灰泥的。放在桌上，大家不約而同地去摸中間那隻。',
      'Three models: one of clay, one of wood, one of plaster. Everybody who passed the table touched the one in the middle.',
    ],
    photos: [1],
  },
  {
    date: '2021.05.12',
    text: [
      '重新立项。先画了一张图，没有屏幕，也没有按钮，只有一顶叶子帽和一对愿意听的耳朵——藏在帽子底下。',
      '重新立項。先畫了一張圖，沒有螢幕，也沒有按鈕，只有一頂葉子帽和一對願意聽的耳朵——藏在帽子底下。',
      'A new beginning, on paper: no screen and no buttons, only a leaf cap and a pair of ears that like to listen. They are under the cap.',
    ],
    photos: [0],
  },
];

import type { AlbumEntry } from './entry';

/** Albums that stand in no list. The app hangs them on walls before it knows what hangs there. */
export const unlisted: AlbumEntry[] = [
  {
    id: 46,
    title: ['夜车之前', '夜車之前', 'Before the Night Train'],
    released: '2022-11-18',
    by: ['trio'],
    character: 'calm',
    about: [
      '午后三人组在栖息站录了四个晚上，每晚录到夜车进站为止。',
      '午後三人組在棲息站錄了四個晚上，每晚錄到夜車進站為止。',
      'The trio recorded at Habitat Station on four evenings, each time until the night train came in.',
    ],
    tracks: [
      ['靠窗的位子', '靠窗的位子', 'A Seat by the Window'],
      ['续一杯', '續一杯', 'Another Cup'],
      ['铁轨先听见', '鐵軌先聽見', 'The Rails Hear It First'],
      ['收椅子', '收椅子', 'Putting Up the Chairs'],
    ],
  },
  {
    id: 54,
    title: ['湖边的夏天', '湖邊的夏天', 'Summer by the Lake'],
    released: '2024-04-12',
    by: ['lin', 'qingwu'],
    character: 'bright',
    about: [
      '杭州工作室的窗开了一个夏天，湖上的风也录了进去。',
      '杭州工作室的窗開了一個夏天，湖上的風也錄了進去。',
      'The windows of the Hangzhou studio stood open all summer, so the breeze from the lake is on the recordings too.',
    ],
    tracks: [
      ['开窗', '開窗', 'Opening the Windows'],
      ['慢板给水鸟', '慢板給水鳥', 'Adagio for Water Birds'],
      ['船桨的节拍', '船槳的節拍', 'In Time with the Oars'],
      ['再来一遍', '再來一遍', 'Once More'],
    ],
  },
];

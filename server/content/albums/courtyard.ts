import type { AlbumEntry } from './entry';

export const courtyard: AlbumEntry = {
  id: 12,
  title: ['三幕庭院', '三幕庭院', 'A Courtyard in Three Acts'],
  released: '2022-03-18',
  by: ['gu', 'qingwu'],
  character: 'calm',
  about: [
    '同一座庭院，三个时辰：清晨、正午与入夜。顾听澜用三年时间，在同一把椅子上写完三张唱片。他请听者按自己的作息来听，不必按顺序，也不必一次听完；如果恰好在下雨，那就从第三幕开始。录音师把话筒架在屋檐下，所以安静的地方会听见水缸、麻雀和隔壁人家的收音机。',
    '同一座庭院，三個時辰：清晨、正午與入夜。顧聽瀾用三年時間，在同一把椅子上寫完三張唱片。他請聽者按自己的作息來聽，不必按順序，也不必一次聽完；如果恰好在下雨，那就從第三幕開始。錄音師把話筒架在屋簷下，所以安靜的地方會聽見水缸、麻雀和隔壁人家的收音機。',
    "One courtyard at three hours: morning, noon and night. Gu Tinglan wrote the three discs over three years, always in the same chair. Listen in whatever order your own day takes, and if it happens to rain, begin with the third act. The microphones hung under the eaves, so the quiet places hold a water jar, some sparrows and the neighbours' radio.",
  ],
  disks: [
    {
      id: 3,
      name: ['晨', '晨', 'Morning'],
      about: [
        '扫帚、麻雀和第一壶水。',
        '掃帚、麻雀和第一壺水。',
        'A broom, the sparrows and the first kettle.',
      ],
      tracks: [
        ['扫院子的人', '掃院子的人', 'Sweeping the Yard'],
        ['第一壶水', '第一壺水', 'The First Kettle'],
        ['麻雀会议', '麻雀會議', 'A Meeting of Sparrows'],
        ['晾衣绳', '晾衣繩', 'The Clothes Line'],
      ],
    },
    {
      id: 4,
      name: ['午', '午', 'Noon'],
      about: [
        '影子最短的时候，什么也不必做。',
        '影子最短的時候，什麼也不必做。',
        'When shadows are shortest there is nothing one must do.',
      ],
      tracks: [
        ['影子很短', '影子很短', 'Short Shadows'],
        ['竹帘', '竹簾', 'Bamboo Blind'],
        ['半个西瓜', '半個西瓜', 'Half a Watermelon'],
        ['蝉停了一秒', '蟬停了一秒', 'The Cicadas Stop for a Second'],
      ],
    },
    {
      id: 5,
      name: ['夜', '夜', 'Night'],
      about: [
        '隔壁的收音机关了，院子还醒着。',
        '隔壁的收音機關了，院子還醒著。',
        'Next door the radio goes off; the courtyard is still awake.',
      ],
      tracks: [
        ['点灯', '點燈', 'Lighting the Lamp'],
        ['水缸里的月亮', '水缸裡的月亮', 'The Moon in the Water Jar'],
        ['隔壁的收音机', '隔壁的收音機', 'The Radio Next Door'],
        ['雨从屋檐开始', '雨從屋簷開始', 'Rain Begins at the Eaves'],
        ['门没有锁', '門沒有鎖', 'The Door Is Not Locked'],
      ],
    },
  ],
};

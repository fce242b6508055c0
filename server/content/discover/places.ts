import type { Place } from './types';

export const places: readonly Place[] = [
  {
    id: 101,
    name: ['短有声', 'Audio Dramas'],
    slogan: ['关灯，戴上耳机，门自己会开', 'Lights off. The door opens itself'],
    page: 'AudioDramas',
  },
  {
    id: 102,
    name: ['岚看影片', 'Films'],
    slogan: ['十二部电影，先有了配乐才开拍', 'Scored first, filmed after'],
    page: 'ZivraMovie',
  },
  {
    id: 103,
    name: ['岚看剧院', 'Animated Series'],
    slogan: ['邮差去了月球背面，还没回来', 'The moon’s postman is late'],
    page: 'ZivraAnime',
  },
  {
    id: 104,
    name: ['岚览中华', 'Ways of Making'],
    slogan: ['一把琴、一张纸、一口锅的来历', 'How a zither comes to be'],
    page: 'ZivraViewChina',
  },
  {
    id: 105,
    name: ['岚栖书屋', 'Reading Room'],
    slogan: ['图书馆里最响的地方，是哪一格？', 'Which shelf is the loudest?'],
    page: 'ReadingRoom',
  },
  {
    id: 106,
    name: ['动画放映厅', 'Animation Hall'],
    slogan: ['灯暗下来以前，先挑个座位', 'Take a seat before it gets dark'],
    page: 'Animations',
  },
  {
    id: 107,
    name: ['短视频', 'Short Videos'],
    slogan: ['一集九十秒，够煮一只溏心蛋', 'As long as a soft-boiled egg'],
    page: 'ShortVideoComps',
  },
  {
    id: 108,
    name: ['音乐卡片', 'Music Cards'],
    slogan: ['把心意，寄予一曲。', 'Let music carry your heart.'],
    page: 'MusicCards',
  },
  {
    id: 109,
    name: ['和茵茵聊聊', 'Talk to Yinyin'],
    slogan: ['她听过这里的每一首歌，也想听听你', 'She would like to hear you'],
    page: 'ChatYinyin',
  },
  {
    id: 110,
    name: ['我的家园', 'My Garden'],
    slogan: ['种下一首歌，看它开什么花', 'Plant a song, see what flowers'],
    page: 'MyWorld',
  },
  {
    id: 111,
    name: ['岚玩游戏', 'Games'],
    slogan: ['只用耳朵也能赢的小游戏', 'Games that you win by ear'],
    page: 'GameHall',
  },
  {
    id: 112,
    name: ['生活服务', 'Everyday Life'],
    slogan: ['听完歌以后，还有半天可以过', 'The music is over. What now?'],
    page: 'Services',
  },
  {
    id: 113,
    name: ['栖息站', 'Habitat Station'],
    slogan: ['电车还要一会儿，先坐下喝杯茶', 'Have some tea till the tram comes'],
    page: 'JingCafe',
    isDrawn: true,
  },
  {
    id: 114,
    name: ['工作室', 'The Studio'],
    slogan: ['老板好像又睡着了，小声点进来', 'Softly: the boss has nodded off'],
    page: 'Studio',
    isDrawn: true,
  },
  {
    id: 115,
    name: ['夜里的小屋', 'A Room at Night'],
    slogan: ['唱片还没翻面，主人马上回来', 'The record has one side to go'],
    page: 'ShenCafe',
    isDrawn: true,
  },
  {
    id: 116,
    name: ['岚汪茵茵窝', 'Yinyin’s Kennel'],
    slogan: ['它说它没睡，只是闭着眼睛听', 'Not asleep, just listening'],
    page: 'DogHome',
    isDrawn: true,
  },
];

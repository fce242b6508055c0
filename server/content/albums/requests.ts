import type { AlbumEntry } from './entry';

export const requests: AlbumEntry[] = [
  {
    id: 33,
    title: ['婚礼进行时', '婚禮進行時', 'A Wedding Under Way'],
    released: '2021-05-20',
    by: ['su', 'qingwu'],
    about: [
      '应一对植物学家的邀请而作。进场音乐的长度，正好是穿过那座温室所需的步数。',
      '應一對植物學家的邀請而作。進場音樂的長度，正好是穿過那座溫室所需的步數。',
      'Written for two botanists. The entrance lasts exactly as long as it takes to walk through their greenhouse.',
    ],
    tracks: [
      ['温室入场', '溫室入場', 'Entering the Greenhouse'],
      ['交换种子', '交換種子', 'Exchanging Seeds'],
      ['第一支舞', '第一支舞', 'The First Dance'],
      ['敬父母', '敬父母', 'To Our Parents'],
    ],
  },
  {
    id: 34,
    title: ['图书馆闭馆曲', '圖書館閉館曲', 'Music to Close a Library'],
    released: '2020-10-10',
    by: ['cheng'],
    about: [
      '一座县城图书馆想用音乐代替闭馆铃。程砚写了五首，按离门的远近依次变轻。',
      '一座縣城圖書館想用音樂代替閉館鈴。程硯寫了五首，按離門的遠近依次變輕。',
      'A county library wanted music in place of its closing bell. There are five pieces, softer the nearer you are to the door.',
    ],
    tracks: [
      ['还有十五分钟', '還有十五分鐘', 'Fifteen Minutes Left'],
      ['请把书放回推车', '請把書放回推車', 'Books Back on the Trolley'],
      ['儿童阅览室', '兒童閱覽室', "The Children's Room"],
      ['灯一排一排地关', '燈一排一排地關', 'Row by Row the Lights Go Out'],
      ['明天九点见', '明天九點見', 'See You at Nine'],
    ],
  },
  {
    id: 35,
    title: ['外婆的摇篮', '外婆的搖籃', "Grandmother's Cradle"],
    released: '2022-10-04',
    by: ['jiang', 'egret'],
    about: [
      '一位听众寄来外婆哼唱的录音，只有二十秒。我们把它写完，再寄了回去。',
      '一位聽眾寄來外婆哼唱的錄音，只有二十秒。我們把它寫完，再寄了回去。',
      'A listener sent us twenty seconds of her grandmother humming. We finished the song and sent it home.',
    ],
    tracks: [
      ['二十秒的录音', '二十秒的錄音', 'Twenty Seconds on Tape'],
      ['蒲扇', '蒲扇', 'Palm-Leaf Fan'],
      ['摇到桥那边', '搖到橋那邊', 'Rocked Across the Bridge'],
      ['她的名字', '她的名字', 'Her Name'],
    ],
  },
  {
    id: 36,
    title: ['马拉松第三十五公里', '馬拉松第三十五公里', 'Kilometre Thirty-Five'],
    released: '2023-11-05',
    by: ['ye', 'nightflight'],
    about: [
      '跑者们说，三十五公里以后需要的不是节奏，而是理由。',
      '跑者們說，三十五公里以後需要的不是節奏，而是理由。',
      'After thirty-five kilometres, the runners told us, what you need is no longer a beat but a reason.',
    ],
    tracks: [
      ['热身', '熱身', 'Warm-Up'],
      ['一百八十步', '一百八十步', 'One Hundred and Eighty Steps'],
      ['撞墙', '撞牆', 'The Wall'],
      ['陌生人的加油', '陌生人的加油', "A Stranger's Cheer"],
      ['冲线', '衝線', 'The Line'],
    ],
  },
  {
    id: 37,
    title: ['手术室歌单', '手術室歌單', 'Playlist for an Operating Room'],
    released: '2024-03-30',
    by: ['wen'],
    about: [
      '为一家儿童医院而作：主刀医生要求没有惊喜，麻醉师要求有一点希望。',
      '為一家兒童醫院而作：主刀醫生要求沒有驚喜，麻醉師要求有一點希望。',
      "Made for a children's hospital. The surgeon asked for no surprises, the anaesthetist for a little hope.",
    ],
    tracks: [
      ['倒数到七', '倒數到七', 'Counting Back to Seven'],
      ['稳定的手', '穩定的手', 'Steady Hands'],
      ['监护仪是 B 调', '監護儀是 B 調', 'The Monitor Is in B'],
      ['醒来', '醒來', 'Waking Up'],
    ],
  },
  {
    id: 38,
    title: ['咖啡馆不打烊', '咖啡館不打烊', 'The Café That Stays Open'],
    released: '2019-07-19',
    by: ['lin', 'trio'],
    about: [
      '写给一家开了二十年、即将搬走的小店。最后一晚，三人组在那里演奏到天亮。',
      '寫給一家開了二十年、即將搬走的小店。最後一晚，三人組在那裡演奏到天亮。',
      'For a small place that moved away after twenty years. On its last night the trio played there until morning.',
    ],
    tracks: [
      ['靠窗的位置', '靠窗的位置', 'The Table by the Window'],
      ['手冲', '手衝', 'Pour-Over'],
      ['常客', '常客', 'The Regulars'],
      ['续杯', '續杯', 'Refill'],
      ['椅子放到桌上', '椅子放到桌上', 'Chairs on the Tables'],
    ],
  },
  {
    id: 39,
    title: ['校史馆', '校史館', 'The School Museum'],
    released: '2025-09-01',
    by: ['lu', 'egret'],
    about: [
      '一所百年小学的委约作品，歌词全部来自历届学生的作文。',
      '一所百年小學的委約作品，歌詞全部來自歷屆學生的作文。',
      "Commissioned by a primary school for its hundredth year. All the words come from pupils' essays.",
    ],
    tracks: [
      ['一九二五年的课桌', '一九二五年的課桌', 'A Desk from 1925'],
      ['我的理想', '我的理想', 'What I Want to Be'],
      ['操场会变小', '操場會變小', 'The Playground Gets Smaller'],
      ['下课', '下課', "School's Out"],
    ],
  },
  {
    id: 40,
    title: ['灯塔值班表', '燈塔值班表', 'The Lighthouse Rota'],
    released: '2026-06-19',
    by: ['meng', 'chamber'],
    about: [
      '应三位灯塔守护人之邀：一人一首，再加一首写给交班的那五分钟。',
      '應三位燈塔守護人之邀：一人一首，再加一首寫給交班的那五分鐘。',
      'For three lighthouse keepers: a piece for each, and one for the five minutes in which they change over.',
    ],
    tracks: [
      ['老周，零点到八点', '老周，零點到八點', 'Old Zhou, Midnight to Eight'],
      ['阿珍，八点到十六点', '阿珍，八點到十六點', 'Ah Zhen, Eight to Four'],
      ['小海，十六点到零点', '小海，十六點到零點', 'Xiao Hai, Four to Midnight'],
      ['交班', '交班', 'Changing Over'],
    ],
  },
];

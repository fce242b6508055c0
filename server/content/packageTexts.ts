import type { Taste } from './selection';
import type { Text } from './types';

export const packageTexts: ({ title: Text; description: Text; introduction: Text } & Taste)[] = [
  {
    title: ['安静地工作', '安靜地工作', 'Quietly at Work'],
    description: [
      '低声的钢琴与弦乐，替你把门关上。',
      '低聲的鋼琴與絃樂，替你把門關上。',
      'Low piano and strings that shut the door for you.',
    ],
    introduction: [
      '专注不需要沉默，只需要没有人打断。我们挑选了节奏平稳、没有人声的曲子，音量忽大忽小的一律不收。适合写作、画图，也适合把积了三天的邮件一口气回完。',
      '專注不需要沉默，只需要沒有人打斷。我們挑選了節奏平穩、沒有人聲的曲子，音量忽大忽小的一律不收。適合寫作、畫圖，也適合把積了三天的郵件一口氣回完。',
      "Concentration doesn't need silence, only nobody to interrupt it. These pieces keep a steady pace, have no voices and never jump in volume. Good for writing and drawing, and for answering three days of mail in one go.",
    ],
    sounds: ['calm'],
  },
  {
    title: ['雨天限定', '雨天限定', 'Rainy Days Only'],
    description: [
      '请在窗外有雨的时候打开。',
      '請在窗外有雨的時候打開。',
      'Please open while it rains outside.',
    ],
    introduction: [
      '有些曲子在晴天听来有点多余，一下雨就刚刚好。这份音乐包按雨势排列：先是几滴，然后倾盆，最后屋檐滴水。',
      '有些曲子在晴天聽來有點多餘，一下雨就剛剛好。這份音樂包按雨勢排列：先是幾滴，然後傾盆，最後屋簷滴水。',
      'Some pieces sound unnecessary in the sun and exactly right in the rain. They are arranged by weather: a few drops, a downpour, and at last the dripping eaves.',
    ],
    sounds: ['calm', 'wistful'],
    about: '雨',
  },
  {
    title: ['清晨厨房', '清晨廚房', 'Morning Kitchen'],
    description: [
      '水开之前，先让音乐醒来。',
      '水開之前，先讓音樂醒來。',
      'Let the music wake up before the kettle does.',
    ],
    introduction: [
      '煎蛋、研磨咖啡豆、找不到的另一只袜子。这里的每首曲子都不超过四分钟，正好够完成早晨的一件小事。',
      '煎蛋、研磨咖啡豆、找不到的另一隻襪子。這裡的每首曲子都不超過四分鐘，正好夠完成早晨的一件小事。',
      "Eggs, coffee beans, the sock that can't be found. No piece is longer than four minutes, just enough for one small morning task.",
    ],
    sounds: ['bright', 'lively'],
    about: '清晨',
  },
  {
    title: ['长途夜车', '長途夜車', 'Long Night Drive'],
    description: [
      '前方三百公里，没有岔路。',
      '前方三百公里，沒有岔路。',
      'Three hundred kilometres, no turnings.',
    ],
    introduction: [
      '电子节拍保持清醒，弦乐负责路灯之间的黑暗。听到第七首，你大概已经出了省界。',
      '電子節拍保持清醒，絃樂負責路燈之間的黑暗。聽到第七首，你大概已經出了省界。',
      'Electronic beats to keep you awake, strings for the dark between the street lamps. By the seventh piece you will have left the province.',
    ],
    sounds: ['lively', 'sport'],
  },
  {
    title: ['给孩子的睡前半小时', '給孩子的睡前半小時', 'Half an Hour Before Bed'],
    description: [
      '一点点冒险，然后慢慢变轻。',
      '一點點冒險，然後慢慢變輕。',
      'A little adventure, then softer and softer.',
    ],
    introduction: [
      '先陪孩子把一天的力气用完，再一首比一首安静。家长反馈：通常撑不到最后一首，包括家长自己。',
      '先陪孩子把一天的力氣用完，再一首比一首安靜。家長反饋：通常撐不到最後一首，包括家長自己。',
      'It first uses up what is left of the day, then grows quieter piece by piece. Parents report that hardly anyone lasts to the end, themselves included.',
    ],
    sounds: ['bright', 'lullaby', 'sleep'],
  },
  {
    title: ['山中七日', '山中七日', 'Seven Days in the Mountains'],
    description: [
      '七种天气，七段山路。',
      '七種天氣，七段山路。',
      'Seven kinds of weather, seven stretches of path.',
    ],
    introduction: [
      '古琴、竹笛与不着急的打击乐。第一天适合赶路，第七天适合什么都不做。',
      '古琴、竹笛與不著急的打擊樂。第一天適合趕路，第七天適合什麼都不做。',
      'Zither, bamboo flute and percussion in no hurry. Day one is for walking, day seven for doing nothing.',
    ],
    sounds: ['calm', 'wistful'],
    about: '山',
  },
  {
    title: ['电影散场之后', '電影散場之後', 'After the Credits'],
    description: [
      '灯亮了，先别急着走。',
      '燈亮了，先別急著走。',
      'The lights are on; stay a moment.',
    ],
    introduction: [
      '我们从原声带里选出那些在片尾响起的段落。它们的任务不是推动剧情，而是陪观众走到门口。',
      '我們從原聲帶裡選出那些在片尾響起的段落。它們的任務不是推動劇情，而是陪觀眾走到門口。',
      'Closing passages from our soundtracks. Their task is not to move the plot but to walk the audience to the door.',
    ],
    sounds: ['wistful'],
  },
  {
    title: ['跑步机也有风景', '跑步機也有風景', 'The Treadmill Has a View'],
    description: [
      '每分钟一百八十步，窗外随你想象。',
      '每分鐘一百八十步，窗外隨你想像。',
      'A hundred and eighty steps a minute; imagine the window.',
    ],
    introduction: [
      '热身、巡航、冲刺、走路，四段连在一起不到半小时。',
      '熱身、巡航、衝刺、走路，四段連在一起不到半小時。',
      'Warm-up, cruising, sprint and walk: four parts in under half an hour.',
    ],
    sounds: ['sport', 'lively'],
  },
  {
    title: ['一个人的晚餐', '一個人的晚餐', 'Dinner for One'],
    description: [
      '摆好筷子，也给音乐留个位置。',
      '擺好筷子，也給音樂留個位置。',
      'Lay the table, with a place for the music.',
    ],
    introduction: [
      '不热闹，也不伤感。这些曲子像一位坐在对面、不急着说话的朋友。',
      '不熱鬧，也不傷感。這些曲子像一位坐在對面、不急著說話的朋友。',
      'Neither lively nor sad: a friend across the table who is in no hurry to speak.',
    ],
    sounds: ['bright', 'wistful'],
  },
  {
    title: ['旧信件整理术', '舊信件整理術', 'Sorting Old Letters'],
    description: [
      '适合翻箱倒柜，也适合重新装好。',
      '適合翻箱倒櫃，也適合重新裝好。',
      'For emptying drawers and for filling them again.',
    ],
    introduction: [
      '从老照片的背面开始听。每一首都有一段熟悉的旋律，却说不出在哪里听过。',
      '從老照片的背面開始聽。每一首都有一段熟悉的旋律，卻說不出在哪裡聽過。',
      "Begin with the backs of old photographs. Each piece holds a tune you know and can't place.",
    ],
    sounds: ['wistful'],
    about: '信',
  },
  {
    title: ['海边阅读室', '海邊閱讀室', 'Reading Room by the Sea'],
    description: [
      '翻页声和浪声差不多大。',
      '翻頁聲和浪聲差不多大。',
      'Pages and waves, about equally loud.',
    ],
    introduction: [
      '编辑把书架上借阅次数最多的八本书读了一遍，为它们各挑了一首曲子。书名不剧透。',
      '編輯把書架上借閱次數最多的八本書讀了一遍，為它們各挑了一首曲子。書名不劇透。',
      'Our editors read the eight most borrowed books on the shelf and chose a piece for each. No titles, no spoilers.',
    ],
    sounds: ['calm', 'bright'],
    about: '海',
  },
  {
    title: ['深呼吸练习', '', ''],
    description: ['吸气四拍，呼气六拍。', '', ''],
    introduction: [
      '与一位呼吸治疗师共同编排。乐句的长短就是呼吸的长短，不必数拍子，跟着走就好。',
      '',
      '',
    ],
    sounds: ['sleep', 'calm'],
  },
];

import type { Taste } from './selection';
import type { Text } from './types';

/** The escape \n in a label marks where its bubble breaks the line. */
export const labelTexts: ({ text: Text; subtitle: Text } & Taste)[] = [
  {
    text: ['睡觉', '睡覺', 'Sleep'],
    subtitle: ['把灯调暗一点', '把燈調暗一點', 'Dim the light a little'],
    sounds: ['sleep', 'lullaby'],
  },
  {
    text: ['有点\\n困意', '有點\\n困意', 'A Little \\nDrowsy'],
    subtitle: ['午后两点的椅子', '午後兩點的椅子', 'A chair at two in the afternoon'],
    sounds: ['lullaby', 'calm'],
  },
  {
    text: ['躺平', '躺平', 'Lie Flat'],
    subtitle: ['今天到此为止', '今天到此為止', "That's all for today"],
    sounds: ['calm', 'sleep'],
  },
  {
    text: ['早起', '早起', 'Early Start'],
    subtitle: ['比闹钟早一分钟', '比鬧鐘早一分鐘', 'A minute before the alarm'],
    sounds: ['bright'],
  },
  {
    text: ['清晨', '清晨', 'Daybreak'],
    subtitle: ['窗帘边上的光', '窗簾邊上的光', 'Light at the edge of the curtain'],
    sounds: ['bright', 'calm'],
    about: '清晨',
  },
  {
    text: ['放松', '放鬆', 'Unwind'],
    subtitle: ['肩膀可以放下了', '肩膀可以放下了', 'You may lower your shoulders'],
    sounds: ['calm'],
  },
  {
    text: ['专注', '專注', 'Focus'],
    subtitle: ['一次只做一件事', '一次只做一件事', 'One thing at a time'],
    sounds: ['calm'],
  },
  {
    text: ['冥想', '冥想', 'Meditate'],
    subtitle: ['听见自己的呼吸', '聽見自己的呼吸', 'Hear yourself breathe'],
    sounds: ['sleep'],
  },
  {
    text: ['下雨了', '下雨了', "It's Raining"],
    subtitle: ['屋檐下的四重奏', '屋簷下的四重奏', 'A quartet under the eaves'],
    sounds: ['calm', 'wistful'],
    about: '雨',
  },
  {
    text: ['想走远\\n一点', '想走遠\\n一點', 'A Bit \\nFurther'],
    subtitle: ['下一站再下车', '下一站再下車', 'Get off one stop later'],
    sounds: ['bright', 'lively'],
  },
  {
    text: ['写作业', '寫作業', 'Homework'],
    subtitle: ['还剩最后两页', '還剩最後兩頁', 'Only two pages left'],
    sounds: ['calm'],
  },
  {
    text: ['一个人\\n吃饭', '一個人\\n吃飯', 'Table \\nfor One'],
    subtitle: ['碗筷轻轻响', '碗筷輕輕響', 'Quiet chopsticks'],
    sounds: ['bright', 'wistful'],
  },
  {
    text: ['失眠', '失眠', 'Awake'],
    subtitle: ['凌晨三点的陪伴', '凌晨三點的陪伴', 'Company at three in the morning'],
    sounds: ['sleep'],
  },
  {
    text: ['开心', '開心', 'Happy'],
    subtitle: ['没有什么理由', '沒有什麼理由', 'For no particular reason'],
    sounds: ['lively', 'bright'],
  },
  {
    text: ['想家', '想家', 'Homesick'],
    subtitle: ['拨通之前的那几秒', '撥通之前的那幾秒', 'The seconds before they pick up'],
    sounds: ['wistful'],
  },
  {
    text: ['赶路', '趕路', 'On the Move'],
    subtitle: ['鞋带系紧', '鞋帶繫緊', 'Tie your laces'],
    sounds: ['lively', 'sport'],
  },
  {
    text: ['发呆', '發呆', 'Daydream'],
    subtitle: ['看云换了三次形状', '看雲換了三次形狀', 'Three changes of cloud'],
    sounds: ['calm', 'wistful'],
  },
  {
    text: ['泡澡', '泡澡', 'Long Bath'],
    subtitle: ['水面以上禁止工作', '水面以上禁止工作', 'No work above the water'],
    sounds: ['calm'],
  },
  {
    text: ['雪天', '雪天', 'Snow Day'],
    subtitle: ['世界调低了音量', '世界調低了音量', 'The world turns itself down'],
    sounds: ['calm'],
    about: '雪',
  },
  {
    text: ['读一本\\n旧书', '讀一本\\n舊書', 'An Old \\nBook'],
    subtitle: ['扉页上有别人的名字', '扉頁上有別人的名字', "Someone else's name inside"],
    sounds: ['wistful', 'calm'],
    about: '书',
  },
  {
    text: ['加班', '加班', 'Working Late'],
    subtitle: ['最后一盏灯归你', '最後一盞燈歸你', 'The last lamp is yours'],
    sounds: ['calm'],
  },
  {
    text: ['散步', '散步', 'A Walk'],
    subtitle: ['绕开近路', '繞開近路', 'Avoid the short cut'],
    sounds: ['bright'],
  },
  {
    text: ['海边', '海邊', 'Seaside'],
    subtitle: ['鞋子里有沙', '鞋子裡有沙', 'Sand in your shoes'],
    sounds: ['bright', 'wistful'],
    about: '海',
  },
  {
    text: ['做饭', '做飯', 'Cooking'],
    subtitle: ['盐少许，音乐适量', '鹽少許，音樂適量', 'A pinch of salt, music to taste'],
    sounds: ['lively', 'bright'],
  },
  {
    text: ['想念', '想念', 'Missing You'],
    subtitle: ['没有写完的一句', '沒有寫完的一句', 'A sentence left open'],
    sounds: ['wistful'],
  },
  {
    text: ['运动', '運動', 'Work Out'],
    subtitle: ['再来一组', '再來一組', 'One more set'],
    sounds: ['sport'],
  },
  {
    text: ['晚风', '晚風', 'Evening Wind'],
    subtitle: ['阳台上的十分钟', '陽臺上的十分鐘', 'Ten minutes on the balcony'],
    sounds: ['calm', 'wistful'],
    about: '晚',
  },
  {
    text: ['喝茶', '喝茶', 'Tea Time'],
    subtitle: ['第三泡最好', '第三泡最好', 'The third cup is best'],
    sounds: ['calm'],
    about: '茶',
  },
  {
    text: ['周末', '週末', 'Weekend'],
    subtitle: ['闹钟也放假', '鬧鐘也放假', 'The alarm has the day off'],
    sounds: ['bright', 'lively'],
  },
  {
    text: ['重新\\n开始', '重新\\n開始', 'Begin \\nAgain'],
    subtitle: ['翻到空白的一页', '翻到空白的一頁', 'Turn to an empty page'],
    sounds: ['bright'],
  },
];

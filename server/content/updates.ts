/** An official update: who posted it, when, its words, and the ids of what it shares. */
export interface Update {
  id: number;
  by: string;
  created: string;
  text: string;
  eng?: string;
  /** What its pictures show. */
  pictures?: readonly string[];
  albums?: readonly number[];
  packages?: readonly number[];
  musicVideos?: readonly number[];
  series?: readonly number[];
  animations?: readonly number[];
  articles?: readonly number[];
  books?: readonly number[];
  scores?: readonly number[];
  audioDramas?: readonly number[];
  themes?: readonly number[];
  products?: readonly number[];
  audios?: readonly number[];
  /** Posted with the music alone, without the albums it is from. */
  hidesSources?: boolean;
  likes: number;
}

/** The time of the newest update, which the app asks for when it starts. */
export const LATEST_UPDATE = '2026-12-01T08:00:00Z';

/** The feed, the newest first. */
export const updates: readonly Update[] = [
  {
    id: 24,
    by: 'staff',
    created: LATEST_UPDATE,
    text: '十二月的第一天，先听一张慢的。《慢船》已经靠岸，船上只有三件乐器和一只不肯下来的猫。',
    eng: 'The first of December calls for something slow. “Slow Boat” has come in, with three instruments aboard and a cat that refuses to leave.',
    albums: [17],
    likes: 999,
  },
  {
    id: 23,
    by: 'tinglan',
    created: '2026-11-27T12:30:00Z',
    text: '上周去海边录了一夜的浪，回来发现最好听的是收音机没关时的那段杂音。挑了三首给你，第二首里有它。',
    eng: 'I spent a night by the sea recording waves. The best sound turned out to be the noise of a radio I had left on. Here are three pieces; it is in the second one.',
    audios: [15001, 16001, 18001],
    likes: 412,
  },
  {
    id: 22,
    by: 'staff',
    created: '2026-11-21T09:07:00Z',
    text: `有人问我们，录音棚里平时到底在做什么。这周我们记了一份流水账。

周一，给一把走了音的二胡做思想工作。周二，为了录下“雨刚停”的声音，等了六个小时，雨没有停。周三，雨停了，录音师睡着了。周四，大提琴手把谱架修好，又坐坏了一把椅子。周五，终于录成了一首三分钟的曲子，大家都觉得应该再慢一点。于是周末又录了一遍。

照片里是这一周的窗外。`,
    eng: `People ask what we do in the studio all day. This week we kept a diary.

Monday: reasoned with an erhu that was out of tune. Tuesday: waited six hours to record the sound of rain having just stopped. It didn't stop. Wednesday: it stopped, and the engineer was asleep. Thursday: the cellist mended a music stand and broke a chair. Friday: finished a piece of three minutes, and everybody felt that it should be a little slower. So we recorded it again at the weekend.

The pictures show the week outside our window.`,
    pictures: ['雨', '远山', '日出', '灯塔'],
    likes: 1286,
  },
  {
    id: 21,
    by: 'xiaoye',
    created: '2026-11-14T15:20:00Z',
    text: '《晚风邮局》的现场版上线了。最后一分钟停电，但是没有人停下来。',
    eng: 'The live version of “The Evening Wind Post Office” is out. The power failed in the last minute. Nobody stopped.',
    musicVideos: [1],
    likes: 530,
  },
  {
    id: 20,
    by: 'staff',
    created: '2026-11-08T10:00:00Z',
    text: '立冬。煮一壶水，读一篇关于水的文章，水开的时候刚好读完。',
    eng: 'Winter begins. Put the kettle on and read about water; you will finish as it boils.',
    articles: [16],
    books: [4],
    likes: 367,
  },
  {
    id: 19,
    by: 'banxia',
    created: '2026-11-02T11:45:00Z',
    text: '这首曲子没有写完，先放在这里。听见什么，请告诉我。',
    eng: 'This piece is not finished. Tell me what you hear in it.',
    audios: [21001],
    hidesSources: true,
    likes: 208,
  },
  {
    id: 18,
    by: 'staff',
    created: '2026-10-26T08:30:00Z',
    text: '谱架空着也是空着。新整理好的琴谱，初学也能弹。',
    eng: 'An empty music stand looks sad. These scores are newly engraved, and kind to beginners.',
    scores: [1, 2, 3],
    likes: 451,
  },
  {
    id: 17,
    by: 'staff',
    created: '2026-10-18T13:00:00Z',
    text: '今晚十二点，末班电台开播。请关灯。',
    eng: 'The last frequency goes on air at midnight. Lights off, please.',
    audioDramas: [1],
    likes: 742,
  },
  {
    id: 16,
    by: 'ruxu',
    created: '2026-10-11T09:50:00Z',
    text: '下雨天和开车的夜里，各配了一份音乐。',
    eng: 'Music for rain, and music for driving at night.',
    packages: [2, 4],
    likes: 318,
  },
  {
    id: 15,
    by: 'staff',
    created: '2026-10-03T07:40:00Z',
    text: '山海快递今天发货，收件人：你。',
    eng: 'Mountain and Sea Express delivers today. The parcel is for you.',
    animations: [8],
    likes: 655,
  },
  {
    id: 14,
    by: 'staff',
    created: '2026-09-25T08:10:00Z',
    text: '雾岛来了一位客人，没有带行李。',
    eng: 'A visitor has come to Mist Island, without luggage.',
    series: [1],
    likes: 489,
  },
  {
    id: 13,
    by: 'staff',
    created: '2026-09-16T10:30:00Z',
    text: '灯塔还缺一首歌。词、曲、唱都在征集。',
    eng: 'The lighthouse still needs a song: words, music and a voice.',
    themes: [1],
    likes: 274,
  },
  {
    id: 12,
    by: 'staff',
    created: '2026-09-09T09:00:00Z',
    text: '杯子烧好了，一共开了三次窑。',
    eng: 'The cups are done. It took three firings.',
    products: [14],
    likes: 196,
  },
  {
    id: 11,
    by: 'staff',
    created: '2026-09-01T08:00:00Z',
    text: '开学了，给还没准备好的人。',
    eng: 'School begins. For those who are not ready.',
    albums: [18, 22],
    articles: [18],
    likes: 333,
  },
];

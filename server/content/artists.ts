import type { Text } from './types';

const artists = {
  gu: ['顾听澜', '顧聽瀾', 'Gu Tinglan'],
  ye: ['叶北辰', '葉北辰', 'Ye Beichen'],
  su: ['苏半夏', '蘇半夏', 'Su Banxia'],
  jiang: ['江暮云', '江暮雲', 'Jiang Muyun'],
  cheng: ['程砚', '程硯', 'Cheng Yan'],
  wen: ['温如许', '溫如許', 'Wen Ruxu'],
  lu: ['陆知秋', '陸知秋', 'Lu Zhiqiu'],
  lin: ['林小野', '林小野', 'Lin Xiaoye'],
  shen: ['沈未央', '沈未央', 'Shen Weiyang'],
  fang: ['方鹤鸣', '方鶴鳴', 'Fang Heming'],
  meng: ['孟溪白', '孟溪白', 'Meng Xibai'],
  chamber: ['岚栖室内乐团', '嵐棲室內樂團', 'Corvala Chamber Orchestra'],
  nightflight: ['夜航电子', '夜航電子', 'Night Flight'],
  egret: ['白鹭童声合唱团', '白鷺童聲合唱團', "Egret Children's Choir"],
  nanping: ['南屏民乐社', '南屏民樂社', 'Nanping Folk Ensemble'],
  trio: ['午后三人组', '午後三人組', 'Afternoon Trio'],
  qingwu: ['青梧弦乐四重奏', '青梧弦樂四重奏', 'Qingwu Quartet'],
} satisfies Record<string, Text>;

export type ArtistKey = keyof typeof artists;

/** The artist line of a track. */
export function credits(keys: readonly ArtistKey[]): Text {
  const [chs, cht, eng] = [0, 1, 2].map((language) =>
    keys.map((key) => artists[key][language]).join(' / '),
  );
  return [chs ?? '', cht ?? '', eng ?? ''];
}

/** Who did what, as the album lists show it: the first wrote the music, the others play it. */
export function contributors(keys: readonly ArtistKey[]): Text {
  const [composer, ...players] = keys;
  const [chs, cht, eng] = credits(composer ? [composer] : []);
  if (players.length === 0)
    return [`作曲、演奏：${chs}`, `作曲、演奏：${cht}`, `Written and played by ${eng}`];
  const by = credits(players);
  return [
    `作曲：${chs}　演奏：${by[0]}`,
    `作曲：${cht}　演奏：${by[1]}`,
    `Music: ${eng}. Played by ${by[2]}`,
  ];
}

import type { Product } from './types';

/** Goods for the home. */
export const homeProducts: readonly Product[] = [
  {
    id: 14,
    name: ['听雨茶杯', '聽雨茶杯', 'Listening-to-Rain Cup'],
    slogan: ['杯壁薄，雨声就近', '杯壁薄，雨聲就近', 'A thin wall keeps the rain close'],
    description: [
      '手拉坯，杯壁薄到能透光。外面三层釉，像雨里的三座山；里面留白，好看清茶色。容量 160 毫升。',
      '手拉坯，杯壁薄到能透光。外面三層釉，像雨裡的三座山；裡面留白，好看清茶色。容量 160 毫升。',
      'Thrown by hand, so thin that the light comes through. Three glazes outside, like three hills in the rain; white inside, to show the tea. Holds 160 ml.',
    ],
    isHandmade: true,
    styles: [
      { id: 141, name: ['单杯', '單杯', 'One cup'], price: 8800, vipPrice: 7800, stock: 34 },
      { id: 142, name: ['对杯', '對杯', 'Two cups'], price: 16600, vipPrice: 14800, stock: 12 },
    ],
  },
  {
    id: 15,
    name: ['听茶·雨前龙井', '聽茶·雨前龍井', 'Listening Tea, Early Dragon Well'],
    slogan: [
      '谷雨前采，第三泡最好听',
      '穀雨前採，第三泡最好聽',
      'Picked before the rains; the third cup sounds best',
    ],
    description: [
      '谷雨前一周手采，当天炒制。罐底印着一个曲名，泡茶的三分钟刚好听完。净含量 100 克。',
      '穀雨前一週手採，當天炒制。罐底印著一個曲名，泡茶的三分鐘剛好聽完。淨含量 100 克。',
      'Picked by hand in the week before the spring rains and roasted the same day. Under the tin stands the name of a piece that lasts as long as the tea takes: three minutes. 100 g.',
    ],
    isWide: true,
    styles: [
      { id: 151, name: ['一罐', '一罐', 'One tin'], price: 12800, vipPrice: 11500, stock: 56 },
      {
        id: 152,
        name: ['两罐礼盒', '兩罐禮盒', 'Gift box of two'],
        price: 24800,
        vipPrice: 21900,
        stock: 20,
      },
      {
        id: 153,
        name: ['体验装 10 克', '體驗裝 10 克', 'Taster, 10 g'],
        price: 1990,
        vipPrice: 1500,
        stock: 120,
      },
    ],
  },
  {
    id: 12,
    name: ['手写乐谱笔记本', '手寫樂譜筆記本', 'Manuscript Notebook'],
    slogan: ['左页写字，右页写歌', '左頁寫字，右頁寫歌', 'Words on the left, songs on the right'],
    description: [
      '左页横线，右页五线谱，一共一百六十页。纸张偏厚，钢笔不会透到背面；配一支六角铅笔。',
      '左頁橫線，右頁五線譜，一共一百六十頁。紙張偏厚，鋼筆不會透到背面；配一支六角鉛筆。',
      'Lines on the left, staves on the right, 160 pages in all. The paper is thick enough for a fountain pen. A pencil comes with it.',
    ],
    styles: [
      { id: 121, name: ['朱砂红', '硃砂紅', 'Cinnabar'], price: 4800, vipPrice: 4200, stock: 75 },
      { id: 122, name: ['墨绿', '墨綠', 'Deep green'], price: 4800, vipPrice: 4200, stock: 64 },
    ],
  },
  {
    id: 19,
    name: ['《灯塔值班表》版画', '《燈塔值班表》版畫', 'The Lighthouse Rota, Art Print'],
    slogan: ['挂在墙上的一小段海', '掛在牆上的一小段海', 'A small stretch of sea for the wall'],
    description: [
      '为同名专辑所作的封面原画，十二色微喷于棉浆纸，限量一百张，每张有编号和印章。',
      '為同名專輯所作的封面原畫，十二色微噴於棉漿紙，限量一百張，每張有編號和印章。',
      'The painting made for the album of the same name, printed in twelve colours on cotton paper. A hundred copies, each numbered and sealed.',
    ],
    styles: [
      {
        id: 191,
        name: ['画芯 30×40 厘米', '畫芯 30×40 釐米', 'Unframed, 30 × 40 cm'],
        price: 22800,
        vipPrice: 19800,
        stock: 41,
      },
      { id: 192, name: ['带框', '帶框', 'Framed'], price: 35800, vipPrice: 31800, stock: 13 },
    ],
  },
  {
    id: 28,
    name: ['半山线香', '半山線香', 'Halfway Up the Hill Incense'],
    slogan: [
      '一炷香，正好一面唱片',
      '一炷香，正好一面唱片',
      'One stick lasts one side of a record',
    ],
    description: [
      '柏木、艾草和一点陈皮，烟很轻。每支燃二十二分钟，正好一面唱片。香插是一座小山，香就从山顶升起来。',
      '柏木、艾草和一點陳皮，煙很輕。每支燃二十二分鐘，正好一面唱片。香插是一座小山，香就從山頂升起來。',
      'Cypress, mugwort and a little dried tangerine peel, with very light smoke. A stick burns for twenty-two minutes: one side of a record. The holder is a small hill, and the smoke rises from its top.',
    ],
    styles: [
      {
        id: 281,
        name: ['线香一筒', '線香一筒', 'A tube of incense'],
        price: 5800,
        vipPrice: 5200,
        stock: 66,
      },
      {
        id: 282,
        name: ['线香与山形香插', '線香與山形香插', 'With the hill to hold it'],
        price: 15800,
        vipPrice: 13900,
        stock: 18,
      },
    ],
  },
  {
    id: 29,
    name: ['街灯纸灯笼', '街燈紙燈籠', 'Street Lamp Paper Lantern'],
    slogan: [
      '天黑以后，替你留一盏',
      '天黑以後，替你留一盞',
      'It keeps a light on for you after dark',
    ],
    description: [
      '竹骨，楮皮纸，里面是可以调亮度的暖光灯。灯面上的远山要亮起来才看得见。充一次电，可以亮三个晚上。',
      '竹骨，楮皮紙，裡面是可以調亮度的暖光燈。燈面上的遠山要亮起來才看得見。充一次電，可以亮三個晚上。',
      'Bamboo, mulberry paper and a warm light that can be dimmed. The hills on it appear only when it is lit. One charge lasts three evenings.',
    ],
    isHandmade: true,
    styles: [
      { id: 291, name: ['小号', '小號', 'Small'], price: 18800, vipPrice: 16800, stock: 16 },
      { id: 292, name: ['大号', '大號', 'Large'], price: 26800, vipPrice: 23900, stock: 6 },
    ],
  },
  {
    id: 23,
    name: ['曲谱折扇', '曲譜摺扇', 'Folding Fan with a Song'],
    slogan: ['打开是山，合上是歌', '打開是山，合上是歌', 'Open it is a hill, closed it is a song'],
    description: [
      '正面是山，背面是一支八小节的曲子，扇到第三下正好唱完。玉竹扇骨，十八档。',
      '正面是山，背面是一支八小節的曲子，扇到第三下正好唱完。玉竹扇骨，十八檔。',
      'A hill on one side, a tune of eight bars on the other: it ends with the third wave of the hand. Eighteen ribs of pale bamboo.',
    ],
    styles: [
      { id: 231, name: ['远山', '遠山', 'Far hills'], price: 9900, vipPrice: 8800, stock: 48 },
    ],
  },
  {
    id: 24,
    name: ['落日帆布袋', '落日帆布袋', 'Sunset Canvas Bag'],
    slogan: [
      '装得下一张唱片和一把青菜',
      '裝得下一張唱片和一把青菜',
      'Room for a record and some greens',
    ],
    description: [
      '十二盎司帆布，底部加宽，正好竖着放进十二寸唱片。内袋缝了一小块绒布，用来擦唱片。',
      '十二盎司帆布，底部加寬，正好豎著放進十二寸唱片。內袋縫了一小塊絨布，用來擦唱片。',
      'Twelve-ounce canvas with a wide base that takes a twelve-inch record upright. A piece of velvet is sewn inside to wipe it with.',
    ],
    isUnpictured: true,
    styles: [
      { id: 241, name: ['本白', '本白', 'Natural'], price: 6900, vipPrice: 5900, stock: 93 },
    ],
  },
  {
    id: 30,
    name: ['草木明信片', '草木明信片', 'Postcards of Plants'],
    slogan: ['写给不常见面的人', '寫給不常見面的人', 'For people you seldom see'],
    description: [
      '梅、莲、竹，一共十二张，背面各有一个二维码，扫开是那一株植物的曲子。收信的人不用下载什么，就能听见。',
      '梅、蓮、竹，一共十二張，背面各有一個二維碼，掃開是那一株植物的曲子。收信的人不用下載什麼，就能聽見。',
      'Plum, lotus and bamboo, twelve cards in all. Each has a code on its back that plays the music of that plant; whoever gets the card can hear it at once.',
    ],
    styles: [
      {
        id: 301,
        name: ['一套十二张', '一套十二張', 'Set of twelve'],
        price: 3600,
        vipPrice: 3200,
        stock: 140,
      },
    ],
  },
  {
    id: 25,
    key: 'souvenirCard',
    name: ['岚栖纪念卡', '嵐棲紀念卡', 'Corvala Souvenir Card'],
    slogan: ['送一段听歌的时间', '送一段聽歌的時間', 'A gift of time to listen'],
    description: [
      '卡上有一个兑换码，收到的人可以换取会员时长。实体卡片随信封寄出，信封里夹着一片压干的叶子。',
      '卡上有一個兌換碼，收到的人可以換取會員時長。實體卡片隨信封寄出，信封裡夾著一片壓乾的葉子。',
      'The card carries a code for a membership. It is sent in an envelope, with a pressed leaf inside.',
    ],
    takesCoupons: false,
    styles: [
      { id: 251, name: ['月卡', '月卡', 'One month'], price: 2500, vipPrice: 2500 },
      { id: 252, name: ['年卡', '年卡', 'One year'], price: 19800, vipPrice: 19800 },
    ],
  },
];

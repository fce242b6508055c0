import type { Product } from './types';

/** Instruments, and goods for listening. */
export const musicProducts: readonly Product[] = [
  {
    id: 11,
    name: ['《三幕庭院》黑胶套装', '《三幕庭院》黑膠套裝', 'A Courtyard in Three Acts, Vinyl Set'],
    slogan: [
      '三张唱片，附庭院手绘地图',
      '三張唱片，附庭院手繪地圖',
      'Three records and a hand-drawn map',
    ],
    description: [
      '180 克重盘，三张唱片对应庭院的三幕：晨、午、夜。随盒附一张可以摊开在地板上的手绘地图，听到哪一首，就走到哪一处。',
      '180 克重盤，三張唱片對應庭院的三幕：晨、午、夜。隨盒附一張可以攤開在地板上的手繪地圖，聽到哪一首，就走到哪一處。',
      'Three heavy 180-gram records for the three acts of the courtyard: morning, noon and night. With them comes a hand-drawn map to spread on the floor, so that you can walk to wherever the music is.',
    ],
    isWide: true,
    styles: [
      {
        id: 111,
        name: ['黑色胶片', '黑色膠片', 'Black vinyl'],
        price: 26800,
        vipPrice: 23800,
        stock: 36,
      },
      {
        id: 112,
        name: ['半透明松绿', '半透明松綠', 'Clear pine green'],
        price: 29800,
        vipPrice: 26800,
        stock: 8,
      },
      {
        id: 113,
        name: ['签名版', '簽名版', 'Signed edition'],
        price: 39800,
        vipPrice: 36800,
        stock: 0,
      },
    ],
  },
  {
    id: 16,
    name: ['听松唱机', '聽松唱機', 'The Pine Turntable'],
    slogan: [
      '把唱针放下，房间就安静了',
      '把唱針放下，房間就安靜了',
      'Lower the needle and the room goes quiet',
    ],
    description: [
      '皮带传动，内置唱放，接上音箱就能听。底座是整块的胡桃木，每一台的木纹都不一样；防尘罩可以取下，夏天的晚上开着盖听也很好。',
      '皮帶傳動，內置唱放，接上音箱就能聽。底座是整塊的胡桃木，每一台的木紋都不一樣；防塵罩可以取下，夏天的晚上開著蓋聽也很好。',
      'Belt-driven, with a built-in phono stage: connect a speaker and listen. The base is one piece of walnut, so no two look alike. The lid comes off for summer nights.',
    ],
    styles: [
      { id: 161, name: ['胡桃木', '胡桃木', 'Walnut'], price: 168000, vipPrice: 152000, stock: 9 },
      {
        id: 162,
        name: ['白橡木', '白橡木', 'White oak'],
        price: 168000,
        vipPrice: 152000,
        stock: 5,
      },
    ],
  },
  {
    id: 17,
    name: ['桐木七弦琴', '桐木七絃琴', 'Seven-stringed Zither in Paulownia'],
    slogan: ['一张琴，做了两百天', '一張琴，做了兩百天', 'Two hundred days for one instrument'],
    description: [
      '老桐木为面，梓木为底，生漆上了十一道。琴身略短，适合放在书桌上，初学者的手也够得着每一个徽位。随琴附琴囊、备用丝弦和一本入门琴谱。',
      '老桐木為面，梓木為底，生漆上了十一道。琴身略短，適合放在書桌上，初學者的手也夠得著每一個徽位。隨琴附琴囊、備用絲絃和一本入門琴譜。',
      'Old paulownia above, catalpa below, and eleven coats of raw lacquer. A little shorter than usual, so that it fits a desk and beginners reach every mark. With a bag, spare silk strings and a first book of pieces.',
    ],
    isHandmade: true,
    styles: [
      {
        id: 171,
        name: ['蕉叶式', '蕉葉式', 'Banana-leaf form'],
        price: 468000,
        vipPrice: 428000,
        stock: 2,
      },
      {
        id: 172,
        name: ['伏羲式', '伏羲式', 'Fuxi form'],
        price: 528000,
        vipPrice: 488000,
        stock: 1,
      },
    ],
  },
  {
    id: 18,
    name: ['对笛·晨与暮', '對笛·晨與暮', 'A Pair of Flutes, Dawn and Dusk'],
    slogan: [
      '一支吹日出，一支吹归鸟',
      '一支吹日出，一支吹歸鳥',
      'One for sunrise, one for birds coming home',
    ],
    description: [
      '取自同一片竹林的两支竹笛：晨笛是 G 调，声音明亮；暮笛是 D 调，声音宽厚。竹材阴干三年，笛膜和护膜一并附上。',
      '取自同一片竹林的兩支竹笛：晨笛是 G 調，聲音明亮；暮笛是 D 調，聲音寬厚。竹材陰乾三年，笛膜和護膜一併附上。',
      'Two bamboo flutes from one grove: Dawn is in G and bright, Dusk is in D and warm. The bamboo dried in the shade for three years. Spare membranes are included.',
    ],
    isHandmade: true,
    closed: [
      '等新一批竹子阴干，明年春天再开售',
      '等新一批竹子陰乾，明年春天再開售',
      'Back next spring, once the new bamboo has dried',
    ],
    styles: [
      {
        id: 181,
        name: ['晨笛（G 调）', '晨笛（G 調）', 'Dawn, in G'],
        price: 32800,
        vipPrice: 29800,
        stock: 14,
      },
      {
        id: 182,
        name: ['暮笛（D 调）', '暮笛（D 調）', 'Dusk, in D'],
        price: 35800,
        vipPrice: 32800,
        stock: 11,
      },
      { id: 183, name: ['一对', '一對', 'The pair'], price: 62800, vipPrice: 56800, stock: 6 },
    ],
  },
  {
    id: 13,
    name: ['竹笛音色八音盒', '竹笛音色音樂盒', 'Bamboo Flute Music Box'],
    slogan: ['转十二圈，听完一座渡口', '轉十二圈，聽完一座渡口', 'Twelve turns to cross the river'],
    description: [
      '三十音机芯，音梳后面藏了一片薄竹，所以声音里有一点笛子的气息。摇得快是顺水，摇得慢是逆水。',
      '三十音機芯，音梳後面藏了一片薄竹，所以聲音裡有一點笛子的氣息。搖得快是順水，搖得慢是逆水。',
      'A movement of thirty notes with a thin strip of bamboo behind the comb, which gives it the breath of a flute. Turn fast to go downstream, slowly to go up.',
    ],
    isHandmade: true,
    styles: [
      { id: 131, name: ['渡口', '渡口', 'The Ferry'], price: 16800, vipPrice: 14800, stock: 22 },
      { id: 132, name: ['摇篮', '搖籃', 'The Cradle'], price: 16800, vipPrice: 14800, stock: 17 },
    ],
  },
  {
    id: 26,
    name: ['雨滴拇指琴', '雨滴拇指琴', 'Raindrop Thumb Piano'],
    slogan: ['两个拇指，就是一场小雨', '兩個拇指，就是一場小雨', 'Two thumbs make a little rain'],
    description: [
      '十一键，整块相思木挖空而成。音已经调好，随手拨几下就好听；琴身背后有两个小孔，按住再放开，声音会像水面一样晃。',
      '十一鍵，整塊相思木挖空而成。音已經調好，隨手撥幾下就好聽；琴身背後有兩個小孔，按住再放開，聲音會像水面一樣晃。',
      'Eleven keys on a hollowed block of acacia. It comes tuned, so whatever you play sounds right. Cover and open the two holes at the back and the notes ripple.',
    ],
    isHandmade: true,
    styles: [
      { id: 261, name: ['原木', '原木', 'Natural'], price: 19900, vipPrice: 17900, stock: 31 },
    ],
  },
  {
    id: 27,
    name: ['归鸟陶笛', '', ''],
    slogan: ['手心里的一阵风', '', ''],
    description: [
      '十二孔中音 C，柴窑烧成，釉色由火决定。附挂绳和一张指法图，半小时就能吹出第一支曲子。',
      '十二孔中音 C，柴窯燒成，釉色由火決定。附掛繩和一張指法圖，半小時就能吹出第一支曲子。',
      'Twelve holes in alto C, fired with wood, so that the flames choose the glaze. With a cord and a fingering chart: the first tune takes half an hour.',
    ],
    isHandmade: true,
    styles: [
      { id: 271, name: ['赤陶', '赤陶', 'Terracotta'], price: 12800, vipPrice: 11500, stock: 19 },
      { id: 272, name: ['青釉', '青釉', 'Celadon'], price: 14800, vipPrice: 13300, stock: 0 },
    ],
  },
  {
    id: 21,
    name: ['松下听耳机', '松下聽耳機', 'Under the Pine Headphones'],
    slogan: [
      '戴上，就是一个人的树荫',
      '戴上，就是一個人的樹蔭',
      'Put them on for a shade of your own',
    ],
    description: [
      '四十毫米振膜，声音偏暖，久听不累。耳罩是可以拆洗的麻布，重 210 克，折起来放得进大衣口袋。有线，不用充电。',
      '四十毫米振膜，聲音偏暖，久聽不累。耳罩是可以拆洗的麻布，重 210 克，折起來放得進大衣口袋。有線，不用充電。',
      'Forty-millimetre drivers, warm and easy on long evenings. The linen pads come off to be washed. 210 grams, folds into a coat pocket. With a cable: nothing to charge.',
    ],
    styles: [
      { id: 211, name: ['墨黑', '墨黑', 'Ink black'], price: 59900, vipPrice: 53900, stock: 42 },
      { id: 212, name: ['米白', '米白', 'Rice white'], price: 59900, vipPrice: 53900, stock: 0 },
      {
        id: 213,
        name: ['松绿', '松綠', 'Pine green'],
        price: 62900,
        vipPrice: 56900,
        stock: 15,
        closed: ['预约中', '預約中', 'By reservation'],
      },
    ],
  },
  {
    id: 22,
    name: ['石屋桌面音箱', '石屋桌面音箱', 'Stone House Desk Speaker'],
    slogan: [
      '小小一间，住得下整支乐队',
      '小小一間，住得下整支樂隊',
      'A small house with room for the whole band',
    ],
    description: [
      '混凝土与再生木屑浇筑的箱体，不会跟着低音一起发抖。放在书架上、窗台上都可以，两只能配成一对。',
      '混凝土與再生木屑澆築的箱體，不會跟著低音一起發抖。放在書架上、窗台上都可以，兩隻能配成一對。',
      'A cabinet cast of concrete and recycled wood that does not tremble with the bass. Good on a shelf or a windowsill, and two make a pair.',
    ],
    styles: [
      { id: 221, name: ['一只', '一隻', 'One'], price: 79900, vipPrice: 71900, stock: 18 },
      { id: 222, name: ['一对', '一對', 'A pair'], price: 149900, vipPrice: 134900, stock: 7 },
    ],
  },
  {
    id: 20,
    name: ['四季专辑典藏盒', '四季專輯典藏盒', 'The Four Seasons Album Case'],
    slogan: [
      '一年的声音，收在一只书匣里',
      '一年的聲音，收在一隻書匣裡',
      'A year of sound in one case',
    ],
    description: [
      '春、夏、秋、冬四张专辑，配一册四十八页的创作手记。书匣用布面精装，脊上的四个字由沈未央手写。',
      '春、夏、秋、冬四張專輯，配一冊四十八頁的創作手記。書匣用布面精裝，脊上的四個字由沈未央手寫。',
      'Spring, summer, autumn and winter on four albums, with forty-eight pages of notes on how they were made. Cloth-bound; the four signs on the spines are in Shen Weiyang’s own hand.',
    ],
    isWide: true,
    styles: [
      { id: 201, name: ['激光唱片', '激光唱片', 'CDs'], price: 39800, vipPrice: 35800, stock: 27 },
      { id: 202, name: ['黑胶唱片', '黑膠唱片', 'Vinyl'], price: 88800, vipPrice: 79900, stock: 4 },
    ],
  },
  {
    id: 31,
    name: [
      '《雨夜小曲》钢琴谱',
      '《雨夜小曲》鋼琴譜',
      'Small Pieces for a Rainy Night, Piano Scores',
    ],
    slogan: [
      '二十首，不难，也不着急',
      '二十首，不難，也不著急',
      'Twenty pieces, none of them hard or in a hurry',
    ],
    description: [
      '由岚栖原创专辑改编的二十首小曲，按难度排列，左手从两个音开始。锁线装订，摊开就不会自己合上。',
      '由嵐棲原創專輯改編的二十首小曲，按難度排列，左手從兩個音開始。鎖線裝訂，攤開就不會自己合上。',
      'Twenty small pieces from our own albums, in order of difficulty: the left hand begins with two notes. Sewn, so that it stays open where you open it.',
    ],
    styles: [
      { id: 311, name: ['平装', '平裝', 'Paperback'], price: 6800, stock: 88 },
      { id: 312, name: ['活页', '活頁', 'Loose leaves'], price: 7800, stock: 23 },
    ],
  },
];

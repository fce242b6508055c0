/*
 * Supplies one book of four articles as a constant, with no logic of its own. The reading index
 * puts it in its list of books, then flattens the articles of all books into one list and sorts
 * that by publication time. Each text is a pair of simplified Chinese and English, which inThree
 * turns into three by converting the Chinese half, so no traditional text belongs here. The bodies
 * carry light markup that works by line starts, so their line breaks and blank lines are part of
 * the content.
 */
import type { BookEntry } from './entry';

/**
 * The order of the articles here is the book's own, not that of time: flatMap builds a new array,
 * so the later sort leaves this one alone. Listed as 3, 13, 14, 15, they come out newest first as
 * 14, 3, 13, 15. That sort compares the published strings as text, which works because they all
 * have the same padded ISO form. Book and article ids are separate series, as 3 is used for both.
 * The body templates start at the left margin because indentation would become part of the text
 * and move "## " and "> " away from the line start.
 */
export const courtyardYear: BookEntry = {
  id: 3,
  title: ['院子里的一年', 'A Year in the Courtyard'],
  description: [
    '十二步长，八步宽，一棵石榴，一口水缸。四个季节轮流来住，谁也不付房租。',
    'Twelve paces long and eight wide, with a pomegranate tree and a water jar. Four seasons take turns to live here, and none of them pays any rent.',
  ],
  scene: '庭院',
  articles: [
    {
      id: 3,
      title: ['二十四节气与慢下来的理由', 'Solar Terms and Reasons to Slow Down'],
      introduction: [
        '一年有二十四次机会，可以理直气壮地停一停。',
        'Twenty-four times a year there is a perfectly good excuse to stop for a moment.',
      ],
      by: [15],
      scene: '小满',
      published: '2026-05-21T07:00:00',
      audio: 21001,
      album: 21,
      body: [
        `我奶奶不看日历，她看墙。

厨房外面有一道白墙，墙上是石榴树的影子。影子爬到第三块砖，她说该晒被子了；影子碰到窗台，她把冬天的棉鞋收进柜子。她一辈子没有迟到过，因为她没有什么地方要赶去，要来的东西都会自己来。

后来我在城里上班，手机每天提醒我十七次。有一天它说：今日小满。后面跟着一句，点击领取优惠券。

## 还没有满

节气里我最喜欢小满。麦子的壳里有了浆，鼓起来了，可是还没有全满。奇怪的是，后面并没有一个“大满”。小暑后面有大暑，小雪后面有大雪，只有小满，说到这里就不往下说了。

奶奶的解释是：满了就要往外淌，淌了可惜。

我试着按这个道理过日子。水只倒八分，话只说八分，周末留出一个下午，不安排任何事情。起先很难受，像嘴里少了一颗牙，舌头总要去找。过了几个星期，那个空下来的下午慢慢长出了东西：先是一觉，再是一壶茶，再后来是邻居的孩子，抱着一只不知道谁家的猫来敲门。

> 小满三日望麦黄
> 望着望着
> 自己先静了下来

## 二十四个理由

人要慢下来，其实缺的不是时间，是理由。你说累了，别人会劝你再坚持一下；你说今天是霜降，要回家腌菜，大家都觉得应该。

所以我把二十四个节气抄在一张纸上，贴在冰箱门上，每一个后面写一件小事。惊蛰：开窗听雷。谷雨：把花盆搬出去淋。白露：早上光脚踩一下地砖，记住这个凉。大寒那一行我空着，想了两年还没有想好。

去年奶奶来看我，戴上老花镜，把那张纸从头看到尾。看到大寒，她拿起笔，写了三个字：

“等春天。”`,
        `My grandmother didn’t look at the calendar. She looked at the wall.

Outside the kitchen there was a white wall, and on it the shadow of the pomegranate tree. When the shadow had climbed to the third brick, she said that it was time to air the quilts. When it touched the window sill, she put the padded shoes away. She was never late in her life, because there was nowhere she had to hurry to. What was to come came by itself.

Later I worked in the city, and my phone reminded me of something seventeen times a day. One morning it said: Today is Grain Buds. And after that: tap for your coupon.

## Not yet full

Of all the solar terms I like this one best. In Chinese it is called Lesser Fullness. The wheat has milk in its husks, it is swelling, but it isn’t full yet. And the strange thing is that no Greater Fullness follows. After Lesser Heat comes Greater Heat, after Lesser Snow comes Greater Snow; only here the calendar stops in the middle of what it was saying.

My grandmother explained it so: what is full runs over, and that would be a pity.

I have tried to live by that. I fill the cup to eight tenths. I say eight tenths of what I meant to say. And at weekends I keep one afternoon with nothing in it at all. At first it was uncomfortable, like a missing tooth that the tongue can’t leave alone. After some weeks things began to grow in the empty afternoon: first a nap, then a pot of tea, and then the neighbours’ child at the door, carrying a cat that belonged to nobody we knew.

> Three days, and we wait for the wheat to turn
> and waiting
> it is we who grow quiet

## Twenty-four reasons

What we lack, when we can’t slow down, isn’t time. It is a reason. Say that you are tired, and you will be told to hold out a little longer. Say that it is Frost’s Descent and you must go home to pickle cabbage, and everybody understands.

So I copied out the twenty-four terms, stuck the sheet on the fridge and wrote one small thing beside each. Awakening of Insects: open the window and listen for thunder. Grain Rain: put the flowerpots outside. White Dew: step on the tiles with bare feet in the morning and remember this coolness. The line for Great Cold I left empty. I thought about it for two years.

Last year my grandmother came to see me. She put on her glasses and read the sheet from top to bottom. When she came to Great Cold, she took the pen and wrote:

“Wait for spring.”`,
      ],
    },
    {
      id: 13,
      title: ['给水仙换水', 'Fresh Water for the Narcissus'],
      introduction: [
        '每天早上一次，用昨天晾过的水。其余的事情，它自己会做。',
        'Once every morning, with water that has stood overnight. It does the rest by itself.',
      ],
      by: [13],
      scene: '草木',
      published: '2026-01-24T08:00:00',
      body: [
        `水仙不要土，不要肥，只要一只浅盆、几粒石子和清水。邻居阿姨给我三只球，说三十五天开花。我算了算，刚好是除夕。

第一个星期，它什么也没有做。我每天早上换水，把盆端到水池边，一只手挡住石子，另一只手慢慢地倒。石子碰着盆底，叮，叮叮。这大概是一天里我唯一不着急的三分钟。

第二个星期冒出了芽。绿得很小心，像是先派出来看看的。

## 太阳和灯

阿姨在楼道里碰见我，问：“白天晒太阳了没有？晚上别放灯底下，会长疯的。”

我才知道水仙也会熬夜。灯光太久，叶子就拼命往上蹿，又高又软，花反而开不好。于是每天晚上我写稿子的时候，先把它端到黑着灯的客厅里去。有时候写到一点多，出去喝水，看见它立在窗边，叶子上有一点路灯的光，好像在说：你也该关灯了。

那个冬天我睡得比往年都早。

除夕它没有开。初一也没有。到初三，我已经不太去看了，早上照旧端着盆去换水，闻见一股很淡的、凉丝丝的香味，低头一看，开了一朵，脸朝着墙。

我去告诉阿姨。她说她那几只也是今早开的，“它们不看春晚，也不知道哪天过年。”她想了想，又说，“知道也不管。”`,
        `A narcissus needs no soil and no feeding, only a shallow dish, a few pebbles and clear water. My neighbour gave me three bulbs and said that they flower in thirty-five days. I counted: New Year’s Eve exactly.

In the first week they did nothing. Every morning I changed the water. I carried the dish to the sink, held back the pebbles with one hand and poured slowly with the other. The pebbles touched the bottom: ting, ting-ting. Those were probably the only three minutes of the day in which I wasn’t in a hurry.

In the second week shoots came up. A cautious green, as if somebody had been sent ahead to have a look.

## Sun and lamp

My neighbour met me on the stairs. “Do they get sun in the daytime? And don’t leave them under a lamp at night. They’ll shoot up like mad.”

So narcissi too can stay up too late. With light for too long, the leaves race upwards, tall and limp, and the flowers come to nothing. And so every evening before I began to write I took the dish out into the dark living room. Sometimes, after one o’clock, when I went for a glass of water, it stood there by the window with a little street light on its leaves and seemed to say: lights out for you too.

That winter I went to bed earlier than in any other year.

On New Year’s Eve it didn’t flower. On New Year’s Day neither. By the third I had almost stopped looking. I carried the dish to the sink as usual and noticed a very faint, cool scent; and when I looked down, one of them was open, with its face to the wall.

I went to tell my neighbour. Hers had opened that morning too. “They don’t watch the gala on television,” she said. “They don’t know which day New Year is.” She considered. “And if they knew, they wouldn’t care.”`,
      ],
    },
    {
      id: 14,
      title: ['墙角的薄荷不听话', 'The Mint in the Corner Won’t Behave'],
      introduction: [
        '你给它一个花盆，它要一面墙。你给它一面墙，它去找邻居。',
        'Give it a pot, and it wants the wall. Give it the wall, and it calls on the neighbours.',
      ],
      by: [12],
      scene: '夏',
      published: '2026-07-06T17:30:00',
      audio: 11001,
      album: 11,
      body: [
        `薄荷是楼下奶茶店送的，杯子里插着一小枝，我没舍得扔，拿水养了三天，长出了白胡子一样的根。

春天我把它种在墙角。夏天它占领了墙角。到了六月，我在三米以外的砖缝里发现了它的一个侄子。

我查了书，书上说薄荷的根会在地下走，走到哪里，就在哪里探出头来看看，觉得不错，就住下了。要管住它，得在土里埋一圈瓦片。我埋了。它从瓦片上面翻了过去。

## 好处

不听话的东西也有好处：它不怕你。玫瑰要哄，兰花要猜，薄荷你只管揪，揪完第二天它又是一头乱发。天气热的傍晚，我端一盆水往墙角一泼，整个院子就凉下来，味道先到，风后到。

隔壁的小男孩趴在墙头上问：“你家用的什么空调？”

我揪了一把给他。第二天他妈妈端来一盘炸薄荷叶，裹着薄薄的面糊，咬下去咔嚓一声，夏天就碎在嘴里。又过了一个星期，男孩告诉我，他家墙根底下也长出来了。“不是我种的，”他很郑重地说，“是它自己来的。”

[picture 夏] 六月的墙角，从左数第三块砖已经看不见了

我现在不埋瓦片了。整条巷子的墙根都是绿的，谁家煮绿豆汤，出门弯一下腰就行。开店的、上学的、遛狗的，走过去裤脚都带着一点凉。

有一天我看见奶茶店的姑娘蹲在路边摘薄荷。她抬头冲我笑笑：“你们这儿野薄荷真多，我就不用进货了。”

我说是啊，也不知道是从哪儿来的。`,
        `The mint came from the tea shop downstairs. A small sprig of it stood in my cup, and I didn’t like to throw it away. After three days in water it had roots like a white beard.

In spring I planted it in the corner of the yard. In summer it took the corner. In June, three metres away, I found a nephew of it between two bricks.

I looked it up. Mint, says the book, walks underground, and wherever it gets to it puts out its head, and if it likes the place, it stays. To keep it in, one must bury a ring of tiles. I buried a ring of tiles. It climbed over.

## The good side

Things that won’t behave have a good side: they aren’t afraid of you. Roses have to be coaxed and orchids guessed at. Mint you simply pull, and the next day it has its wild hair again. On hot evenings I throw a basin of water into the corner, and the whole yard turns cool. First comes the scent, then the breeze.

The little boy next door leaned over the wall. “What kind of air conditioning have you got?”

I picked a handful for him. The next day his mother brought a plate of mint leaves fried in a thin batter. One bite, a crunch, and the summer broke in your mouth. A week later the boy reported that it was growing at the foot of their wall too. “I didn’t plant it,” he said with great dignity. “It came of its own accord.”

[picture 夏] The corner in June; the third brick from the left has disappeared

I don’t bury tiles any more. The whole lane is green at the foot of its walls, and anyone who is cooking mung bean soup only has to step out and bend down. Shopkeepers, schoolchildren, people with dogs: they all carry a little coolness home on their trouser legs.

The other day I saw the girl from the tea shop squatting by the road, picking mint. She looked up and smiled. “So much wild mint here! I don’t have to buy any.”

Yes, I said. Nobody knows where it comes from.`,
      ],
    },
    {
      id: 15,
      title: ['落叶先别扫', 'Leave the Leaves for Now'],
      introduction: [
        '扫地的声音很好听，可是落叶底下还有人在开会。',
        'Sweeping sounds lovely. But under the leaves there is still a meeting going on.',
      ],
      by: [11, 15],
      scene: '庭院',
      published: '2025-11-23T16:05:00',
      audio: 12010,
      album: 12,
      body: [
        `石榴树落叶很有礼貌，一天落几片，落满十天，刚好铺成一块毯子。

以前我每天扫。竹扫帚划过青砖，唰——唰——，像有人在院子里慢慢地翻书。扫完很干净，干净得像没有过秋天。

去年秋天我扭了腰，医生不许弯。叶子就这么留了下来。第三天早上我坐在门口喝粥，听见落叶底下有声音，很轻，沙沙，停一停，沙沙。等了很久，出来一只刺猬。

它看了看我，又看了看粥，绕过水缸，从另一头钻了回去。

## 会议

后来我每天早上都坐在那里。乌鸫来翻叶子，翻一片，扔一片，像在找一份文件。蚯蚓把土一小堆一小堆地顶上来。有一次下过雨，太阳一照，整层落叶都在冒热气，我忽然明白，这不是垃圾，是被子。底下的人都还没有起床。

腰好了以后，我又拿起扫帚，走到院子中间，站了一会儿。

最后我只扫出来一条路，从大门到水缸，一步宽。两边的叶子都没有动。扫帚的声音比从前短了，可是我觉得比从前好听，因为知道有谁在听。

春天，叶子自己不见了。石榴树底下的土黑了一层，软了一层。刺猬带着两只小的从那条路上走过去，不紧不慢，像走在给它们留的路上。

确实是给它们留的。`,
        `The pomegranate sheds its leaves politely, a few each day, and after ten days they make exactly one carpet.

I used to sweep every day. The bamboo broom went over the bricks, shhh, shhh, as if somebody were slowly turning pages in the yard. Afterwards it was clean, so clean that there might never have been an autumn.

Last year I hurt my back, and the doctor forbade me to bend. So the leaves stayed. On the third morning I was sitting in the doorway with my porridge when I heard something beneath them, very softly: a rustle, a pause, a rustle. I waited a long time, and out came a hedgehog.

It looked at me, looked at the porridge, walked around the water jar and went in again at the other end.

## The meeting

From then on I sat there every morning. Blackbirds came to turn the leaves, one by one, and threw each of them over their shoulder, as if they were looking for a document. Earthworms pushed up the soil in small heaps. Once, after rain, when the sun came out, steam rose from the whole layer, and suddenly I understood. This wasn’t rubbish. It was a blanket, and everybody under it was still in bed.

When my back was better, I took up the broom again, went to the middle of the yard and stood there for a while.

In the end I swept only a path, from the gate to the water jar, one step wide. On either side I left the leaves alone. The broom’s song is shorter than it used to be, but I like it better, because I know who is listening.

In spring the leaves were gone of their own accord. The soil under the tree had grown a shade blacker and a little softer. The hedgehog walked along the path with two small ones behind it, in no hurry, as though the path had been made for them.

It had.`,
      ],
    },
  ],
};

/*
 * Defines a book of five articles as static data, checked against BookEntry at compile time and
 * left with no run-time dependency. The book object carries its own id, titles and scene, and each
 * article repeats that pattern one level down, adding authors, a publication time and the text.
 * Book ids and article ids are numbered separately: here both the book and its first article have
 * id 2. Article ids do not restart with each book, since 2 and 9 to 12 appear in neither of the
 * other two books, so a new article needs a number unused across the books, not just in this
 * array.
 */
import type { BookEntry } from './entry';

/**
 * The description says "five pieces" in both languages, so adding or removing an article means
 * editing both strings as well. Optional fields are left out rather than set to null or zero:
 * article 11 has neither audio nor album, and it alone here has unlockMode. Elsewhere audio
 * divided by 1000 and rounded down equals album, as with 39003 and 39. The by arrays hold numeric
 * ids and are not sorted, as [13, 4] shows, so keep their order when editing. Short strings use
 * straight single quotes as delimiters and curly apostrophes in the text, which is why "doesn’t"
 * needs no escape.
 */
export const oldInstruments: BookEntry = {
  id: 2,
  title: ['旧琴铺', 'Old Instruments'],
  description: [
    '老乐器不值钱，也不大准，可是它们什么都记得。五篇文章写修琴的人、等琴的人，和那些修好以后反而没有人敢弹的琴。',
    'Old instruments aren’t worth much and are rarely in tune, but they remember everything. Five pieces about people who mend them, people who wait for them, and the ones that nobody dared to play once they were mended.',
  ],
  scene: '琴',
  articles: [
    {
      id: 2,
      title: ['与一位失明调律师的下午', 'An Afternoon with a Blind Piano Tuner'],
      introduction: [
        '他说，钢琴不是走音，是想家了。',
        'A piano doesn’t go out of tune, he says. It gets homesick.',
      ],
      by: [4],
      scene: '琴',
      published: '2026-08-30T15:00:00',
      audio: 13002,
      album: 13,
      body: [
        `聂师傅进门先不碰钢琴。他在客厅里走了一圈，用指节敲敲墙，敲敲餐桌，又问我窗帘是什么料子的。

“琴在哪面墙？”

我说靠东边。他点点头：“难怪。早上晒着了。”

他五岁看不见，十六岁学调律，今年六十一。二百三十根弦，他不用电子仪器，只带一把音叉、几片毛毡和一只磨得发亮的扳手。敲一下音叉，抵在颧骨上，听一听，收起来。这一天里他只用了这一次。

## 两根弦之间

我坐在旁边，第一次知道走音听起来是什么样子。两根本该相同的弦差了一点点，声音里就会有波浪，呜、呜、呜，像远处有人来回推一扇门。聂师傅转动扳手，波浪慢下来，呜——呜——，越来越长，最后门关上了。

“这个叫拍。”他说，“你们平时听不出来，可是心里不舒服，就以为是自己今天不高兴。”

调到中音区，他忽然停下来，反复敲一个键。降E。他把耳朵贴近琴身，手伸进去摸了摸，摸出一枚小孩的乳牙。

我女儿从学校回来，看见桌上那颗牙，脸一下子红了。三年前她把它藏在琴里，想看看钢琴会不会给她换一枚硬币。

“换了吗？”聂师傅问。

“没有。”

他从口袋里摸出一枚硬币，放进那个降E的键底下，盖好琴盖，说：“它记性不好，你别怪它。”

## 家里的声音

临走前他请我随便弹点什么。我弹得很差，他听得很认真，听完说高音区他没有调到最准，故意的。

“你们家地板是木头的，窗帘又厚，太准了就冷。留一点点，像人说话带点口音。”

我送他下楼。他数着台阶，到第十四级停了停，说：“你家楼上有人在学小提琴，学了两个月了吧。”

我说是，吵吗？

“不吵。”他把折叠的手杖打开，“在找呢。找着找着就准了。”`,
        `Nie doesn’t touch the piano when he comes in. He walks once around the living room, raps on the wall with his knuckles, then on the dining table, and asks me what the curtains are made of.

“Which wall is it on?”

The east one, I say. He nods. “That explains it. It gets the morning sun.”

He lost his sight at five, learned to tune at sixteen and is now sixty-one. For two hundred and thirty strings he uses no electronics, only a tuning fork, a few strips of felt and a lever polished by his hand. He strikes the fork, holds it against his cheekbone, listens, and puts it away. He doesn’t need it again all day.

## Between two strings

Sitting next to him, I heard for the first time what out of tune sounds like. When two strings that ought to be the same differ by a very little, there are waves in the tone: woo, woo, woo, as if somebody far away were pushing a door to and fro. Nie turns the lever, and the waves slow down, woo—, woo—, longer and longer, until the door is shut.

“Those are beats,” he says. “You people don’t hear them, but they make you uneasy, and then you think you’re in a bad mood.”

In the middle of the keyboard he stops and strikes one key again and again. E flat. He puts his ear to the case, reaches inside, feels about, and brings out a child’s milk tooth.

My daughter came home from school, saw the tooth on the table and went red. Three years ago she had hidden it in the piano, to find out whether it would give her a coin.

“And did it?” asked Nie.

“No.”

He took a coin from his pocket, put it under the E flat and closed the lid. “It has a poor memory,” he said. “You mustn’t be cross with it.”

## How a home sounds

Before he left he asked me to play something. I play badly; he listened carefully. Then he told me that he hadn’t made the top notes quite true, and that he had done so on purpose.

“You have a wooden floor and heavy curtains. Perfectly in tune, it would be cold here. I left a little over. Like somebody who speaks with an accent.”

I took him downstairs. He counted the steps, and on the fourteenth he paused. “Somebody above you is learning the violin. For about two months now.”

Yes, I said. Was it terrible?

“No.” He unfolded his cane. “They’re looking for something. If you go on looking, you come into tune.”`,
      ],
    },
    {
      id: 9,
      title: ['一把没有名字的胡琴', 'A Fiddle without a Name'],
      introduction: [
        '琴筒里塞着一张一九五八年的粮票。',
        'Inside the sound box there was a food coupon from 1958.',
      ],
      by: [11],
      scene: '街灯',
      published: '2026-05-19T19:10:00',
      audio: 4002,
      album: 4,
      body: [
        `裁缝铺关张那天，老板娘把墙上的胡琴也摘了下来，跟缝纫机、半匹蓝布和一箱纽扣摆在一起，等收旧货的来估价。收旧货的掂了掂，说琴皮裂了，添二十块，算个搭头。

我用五十块买下了它。它没有牌子，没有款，琴杆上有一道烟头烫的疤，摸上去刚好是食指的位置。

修琴的柳师傅把琴筒拆开，倒出来一团发黄的棉絮，棉絮里裹着一张一九五八年的粮票，半斤。

“这是垫音的。”他说。过去琴音太亮，就往筒里塞点软东西。有人塞布，有人塞旧袜子。“塞粮票的，我头一回见。”

我们两个对着那张粮票看了很久。一九五八年的半斤粮票，不会是随手放进去的。也许是怕丢，也许是要藏，也许拉琴的人觉得，最要紧的东西就该放在最响的地方。

## 换皮

蛇皮要泡，要绷，要等一个不潮也不燥的天气。柳师傅不催，我也不催。等的那几个星期，我每天下班绕到他那里坐一会儿。他一边给别人修二胡，一边说些不相干的话：南方的琴怕冬天，北方的琴怕搬家；拉得多的琴筒口发亮，拉得伤心的，千斤总是绑得低一点。

“低一点怎么了？”

“低一点，音就往下够。”

琴修好了，他问我粮票怎么办。我说放回去吧。

他找了一小块新棉花，把那半斤粮票重新包好，塞进琴筒，位置和原来一样。然后他拉了一个长弓。声音不亮，也不闷，像有人在隔壁屋里说：饭好了。`,
        `On the day the tailor’s shop closed for good, the owner’s wife took the fiddle off the wall too and laid it beside the sewing machine, half a bolt of blue cloth and a box of buttons, for the junk dealer to price. He weighed it in his hand, remarked that the skin was torn, and threw in twenty yuan for it.

I bought it for fifty. It had no label and no signature, only a burn on the neck where somebody had once rested a cigarette, exactly where the forefinger goes.

Liu, who mends such things, took the sound box apart and shook out a lump of yellow cotton wool. Wrapped in the wool was a food coupon from 1958, good for half a pound of grain.

“That’s for the tone,” he said. When a fiddle was too bright, people used to put something soft inside. A rag; an old sock. “Grain, though, I’ve never seen.”

We looked at the coupon for a long time. Nobody put half a pound of grain anywhere by accident in 1958. Perhaps it was to be kept safe, or hidden. Or perhaps whoever played this fiddle thought that the most important thing belongs in the loudest place.

## A new skin

A snakeskin has to be soaked and stretched, and then one waits for a day that is neither damp nor dry. Liu didn’t hurry, and neither did I. During those weeks I went round by his workshop every evening and sat with him. He mended other people’s fiddles and talked of this and that. Southern fiddles fear the winter, northern ones fear moving house. One that is played a lot shines at the rim, and one that is played in sorrow always has its loop tied a little low.

“What does low do?”

“The notes have to reach down.”

When it was finished he asked me what to do with the coupon. Put it back, I said.

He found a piece of new cotton wool, wrapped up the half pound of grain and pushed it into the sound box, in its old place. Then he drew one long bow. The tone was neither bright nor dull. It was like somebody saying in the next room: supper’s ready.`,
      ],
    },
    {
      id: 10,
      title: ['风琴记得教室的温度', 'The Harmonium Remembers the Classroom'],
      introduction: [
        '踩下踏板，先出来的是一口三十年前的空气。',
        'Press the pedals, and what comes out first is a breath of air thirty years old.',
      ],
      by: [13, 4],
      scene: '校',
      published: '2026-03-08T09:00:00',
      audio: 39003,
      album: 39,
      body: [
        `学校要拆旧楼，音乐教室里剩下一架脚踏风琴，没有人要。校工老贺把它推到走廊上，拿一块塑料布盖着，布上压了半块砖。

我去的时候是星期六。掀开塑料布，琴盖里掉出来一截粉笔、两颗弹珠，还有一张没写名字的请假条：“因为肚子疼。”

风琴的道理和人一样，要先有气。我踩下踏板，皮老虎吸了一声，很长，像刚睡醒。老贺说，上一回响是九几年，教音乐的冯老师退休，全班围着它唱了一首歌，唱到一半踏板断了，后半首是清唱的。

## 哑掉的那个音

修起来不难，难的是第三个八度的那个“来”。别的音都有了，只有它不响。我们拆开一看，簧片好好的，缝里卡着一张糖纸，叠成很小很小的一只船。

老贺把小船放在手心里，忽然笑了。他说冯老师上课有个习惯，弹到那个音总要自己张嘴唱出来，学生都以为是教学法。

“原来是没有办法。”

[picture 校] 三楼的音乐教室，黑板上还留着半行五线谱

风琴最后搬进了社区的阅览室，靠暖气放着，这样木头不会再裂。我每个月去看它一次。孩子们喜欢踩踏板，不喜欢弹，两个人踩一个人按，按出来的都是很长很长的音，房间里像进来了一阵慢慢的风。

那只糖纸船，老贺问我要不要留着。我想了想，把它放回了那条缝里。

现在弹到那个“来”，你得自己唱。`,
        `The old school building was to be pulled down, and there was a harmonium left in the music room that nobody wanted. He, the caretaker, pushed it into the corridor, covered it with a plastic sheet and put half a brick on the sheet.

I came on a Saturday. When I lifted the lid, out fell a stump of chalk, two marbles and an unsigned note: “Because of a stomach ache.”

A harmonium is like a person: first it needs breath. I pressed the pedals, and the bellows drew in air for a long time, as if waking up. The last time it had been heard, said the caretaker, was in the nineties, when Miss Feng retired. The whole class stood around it and sang. Half-way through the song a pedal broke, and the second half was sung without.

## The silent note

It wasn’t hard to mend, all but the D in the third octave. Every other note spoke; that one wouldn’t. We opened it up. The reed was sound, but in the slot beside it was a sweet wrapper, folded into a very, very small boat.

The caretaker laid the boat on his palm and suddenly laughed. Miss Feng had had a habit, he said. Whenever she came to that note, she opened her mouth and sang it herself. Her pupils had always taken it for a method.

“And all the time she simply had no choice.”

[picture 校] The music room on the third floor, with half a line of a stave still on the blackboard

The harmonium now stands in the neighbourhood’s reading room, near the radiator, so that the wood won’t crack again. I visit it once a month. The children like the pedals better than the keys. Two of them tread while a third presses, and what they play are long, long notes, as if a slow wind had come into the room.

The caretaker asked me whether I would like to keep the little boat. I thought about it, and put it back into its slot.

When you get to that D, you have to sing it yourself.`,
      ],
    },
    {
      id: 11,
      title: ['修弓的人', 'The Man Who Mends Bows'],
      introduction: [
        '一把弓用一百八十根马尾，他数了一辈子。',
        'A bow takes a hundred and eighty hairs. He has counted them all his life.',
      ],
      by: [15],
      scene: '木匠',
      published: '2025-11-02T11:25:00',
      unlockMode: 1,
      body: [
        `大家都说修琴，很少有人说修弓。老孟的铺子因此很小，小到两个人进去，就得有一个人先坐下。

他桌上永远有一束马尾，用湿毛巾裹着，像一束不开花的花。蒙古来的，公马的，白的拉小提琴，黑的给低音。他用梳子梳，一根一根对着灯看，有一处发黄就抽掉。一把弓一百八十根，多了沉，少了飘。

“您真的数吗？”

“不数。”他把那束马尾在手里掂了掂，“手数。”

## 软和硬

来换弓毛的什么人都有。乐团的首席，一年换四次，进门不说话，把弓放下就走。学琴的孩子由外婆领着来，弓毛只剩一半，因为“拉得太用力”。老孟给孩子换毛不收钱，条件是要他把断掉的那些带回去数一数。

“为什么要数？”

“数完就不用力了。”

最难修的是老弓的弯。木头用久了，会朝着拉琴人的习惯慢慢变，有的朝左，有的塌腰。老孟把它架在酒精灯上烤，一寸一寸地扳，扳一下，等半天。我看见他扳到某个地方停了手，那里还差着一点点，并不直。

“这个人右肩受过伤。”他说，“他靠这点弯找平衡。我给他扳直了，他就不会拉了。”

我问他怎么知道的。他把弓递给我，让我闭上眼睛握着。我握了一会儿，什么也没有感觉到。

他把弓接回去，裹进绒布里，写上名字。名字底下有一行小字，是给他自己看的：“别扳太直。”`,
        `Everybody talks of mending violins; hardly anybody talks of mending bows. So Meng’s shop is small, so small that when two people are in it, one has to sit down first.

On his table there is always a hank of horsehair wrapped in a damp towel, like a bunch of flowers that don’t bloom. It comes from Mongolia, from stallions, white for violins and black for basses. He combs it, holds it hair by hair against the lamp and pulls out any that are yellow somewhere. A bow takes a hundred and eighty. With more it is heavy, with fewer it floats.

“Do you really count them?”

“No.” He weighed the hank in his hand. “My hand does.”

## Soft and hard

All kinds of people come to have their bows rehaired. The leader of the orchestra comes four times a year, puts down the bow without a word and leaves. Children are brought by their grandmothers, with half of the hair gone because they “press too hard”. Children don’t have to pay, on one condition: they must take the broken hairs home and count them.

“Why count them?”

“When they’ve finished, they don’t press any more.”

Hardest to mend is the curve of an old bow. In time the wood follows the habits of whoever plays; some lean left, some sag in the middle. Meng warms it over a spirit lamp and bends it back, inch by inch: one push, then a long wait. I saw him stop at a certain place where the bow was not yet straight.

“This man once hurt his right shoulder,” he said. “He keeps his balance by that bend. If I straighten it, he won’t be able to play.”

I asked how he knew. He handed me the bow and told me to hold it with my eyes shut. I held it for a while and felt nothing at all.

He took it back, wrapped it in velvet and wrote the name on it. Under the name, in small letters, stood a line for himself: “Not too straight.”`,
      ],
    },
    {
      id: 12,
      title: ['借出去的口琴', 'A Harmonica on Loan'],
      introduction: [
        '它去过七个城市，回来的时候多了一个音。',
        'It travelled to seven cities and came back with one note more.',
      ],
      by: [12],
      scene: '列车',
      published: '2025-09-14T18:45:00',
      audio: 8004,
      album: 8,
      body: [
        `口琴是在火车上借出去的。硬座，夜里两点，对面的小伙子翻来覆去睡不着，说想家。我把口琴递给他。他不会吹，就那么一呼一吸，吹出来的像一个人在慢慢地叹气，车厢里好几个人都跟着睡着了。

天亮他到站，我还在睡，口琴跟着他下了车。

我以为就这样了。过了半年，寄来一个小包裹，里面不是口琴，是一张纸：“对不起，琴在我同学那里，他要去兰州。地址给您抄在背面。”

后来我陆续收到六张这样的纸。它去了兰州，去了一条修路的山沟，在一所小学的讲台抽屉里待过一个学期，又跟着一个唱戏的班子走了三个县。每个人都写一句对不起，每个人都把下一个地址抄得清清楚楚。有个人的字很大，只写了三个字：“真好听。”

第四年冬天，它自己回来了。

琴盒是新的，用牛皮缝的。我打开来吹了吹，原来有个音一直是哑的，买来就哑，我早就习惯绕着走。现在它响了，比别的音略高一点点，像个新来的人，还不大知道该站在哪里。

没有人告诉我是谁修的。六张纸上都没有提。

我把口琴带在身上，坐火车的时候放在桌板上。你要是睡不着，可以拿去。走的时候不用叫醒我。`,
        `I lent the harmonica on a train. Hard seats, two in the morning; the young man opposite tossed and turned and said that he was homesick. I handed it to him. He couldn’t play. He just breathed out and in, and it sounded like somebody sighing very slowly, and several people in the carriage fell asleep to it.

At dawn he got out. I was still asleep, and the harmonica got out with him.

That, I thought, was that. Half a year later a small parcel came. There was no harmonica in it, only a sheet of paper: “I’m sorry, a classmate of mine has it, and he is going to Lanzhou. I have copied out his address on the back.”

Six more such sheets followed in time. It went to Lanzhou, and to a valley where a road was being built; it spent a term in the drawer of a village schoolteacher’s desk, and it crossed three counties with a travelling opera. Each of them wrote that they were sorry, and each of them copied the next address very clearly. One had large handwriting and wrote only: “Sounds lovely.”

In the fourth winter it came home by itself.

The case was new, stitched from oxhide. I opened it and played. There had always been one note that was dumb. It was dumb when I bought it, and I had long been used to going round it. Now it spoke, a very little higher than the others, like somebody who has just joined and doesn’t quite know yet where to stand.

Nobody has told me who mended it. None of the sheets said a word about it.

I carry it with me, and on trains I put it on the little table. If you can’t sleep, take it. You needn’t wake me when you go.`,
      ],
    },
  ],
};

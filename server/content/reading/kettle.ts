/*
 * Supplies another book of four articles in the same shape as the other books, as data that the
 * reading index imports and lists. Its articles also end up in the common list there, as the same
 * objects and not as copies, so a change made to one at run time would show in both places. Both
 * halves of each pair have to be filled: with an empty English half, inThree returns the
 * simplified text alone and leaves the traditional one empty too. The two halves of a body are
 * kept parallel, with the same headings at the same points.
 */
import type { BookEntry } from './entry';

/**
 * In the common list these articles mix with those of other books: together with courtyardYear the
 * order is 16, 14, 3, 18, 17, 13, 15, 19. Articles 16 and 18 set audio and album together, and the
 * track id begins with the album id: 12002 goes with 12, 25002 with 25. Articles 17 and 19 leave
 * out both, so a reader of these fields has to cope with undefined. The same goes for unlockMode,
 * which none of the four sets. Apostrophes inside the texts are curly; a straight one would end a
 * single-quoted string, and a backtick would end a body.
 */
export const kettle: BookEntry = {
  id: 4,
  title: ['一壶水的时间', 'While the Kettle Boils'],
  description: [
    '水烧开要九分钟。这本小书里的每一篇，都刚好能在水开之前读完。',
    'It takes nine minutes for the water to boil. Every piece in this little book can be read to the end before it does.',
  ],
  scene: '茶',
  articles: [
    {
      id: 16,
      title: ['听水', 'Listening to Water'],
      introduction: [
        '温度计会告诉你多少度，水会告诉你该做什么。',
        'A thermometer tells you how hot it is. The water tells you what to do.',
      ],
      by: [4],
      scene: '茶',
      published: '2026-10-10T10:10:00',
      audio: 12002,
      album: 12,
      body: [
        `卖茶的老冯听力不好，却只信耳朵。他的店里没有温度计，也没有会自己跳闸的电壶，只有一只铁壶，用了二十六年，壶底敲上去是实心的。

“你坐，”他说，“先别说话。”

水刚坐上火的时候是没有声音的。过了一会儿，壶底传来极细的一丝，像有人在很远的地方撒了一把沙子。老冯抬起一根手指。

“这个时候，放绿茶的人可以去洗杯子。”

沙子渐渐密了，变成风，松树林子里的那种，一阵一阵。古人管这叫松风。老冯说他年轻时去黄山送货，在山上住了一夜，第二天早上被松涛吵醒，迷迷糊糊伸手就去关火。

“现在，”他把第二根手指也抬起来，“泡绿茶。”

## 过了

松风再往上走，就乱了，咕嘟咕嘟，壶盖开始跳。我以为这才叫开。老冯摇摇头，说这叫过了。水在壶里翻来覆去，是在着急，拿着急的水去冲嫩叶子，两边都不好受。

“那着急的水怎么办？”

“泡普洱。普洱见过世面。”

我跟他学了一个上午，学会分辨三种声音，中间喝了七泡茶。临走时我问他，耳朵不好，怎么听得这么清楚。

他把手掌贴在桌面上，示意我也贴。铁壶又坐上火了，过了一会儿，我从木头里感觉到一点极细的麻，像远远地有一列火车，正往这边来。

“谁告诉你，”老冯说，“听水是用耳朵的？”`,
        `Feng, who sells tea, is hard of hearing, and yet he trusts only his ears. In his shop there is no thermometer and no electric kettle that switches itself off, only an iron one that he has used for twenty-six years. When you knock on its bottom, it sounds solid.

“Sit,” he said. “And don’t talk yet.”

When water has just been put on the fire, it makes no sound. After a while something very thin comes from the bottom of the kettle, as if somebody far away had thrown a handful of sand. Feng raised one finger.

“Now people who are making green tea can go and rinse the cups.”

The sand grew denser and turned into wind, the kind that goes through pines, in long breaths. That is what the old books call it, wind in the pines. As a young man Feng once delivered tea in the Yellow Mountains and spent the night up there. In the morning the pines woke him, and still half asleep he put out his hand to turn off the stove.

“Now,” he said, and raised a second finger. “Green tea.”

## Past it

Above the wind in the pines there is disorder. It bubbles, and the lid begins to jump. I had thought that this was boiling. Feng shook his head. That is past it, he said. The water is tossing and turning because it’s impatient. Pour impatient water on tender leaves, and neither will enjoy it.

“And what do you do with impatient water?”

“Pu’er. Pu’er has seen the world.”

I studied with him for a whole morning, learned to tell three sounds apart and drank seven infusions. When I left, I asked him how he could hear it all so clearly with those ears.

He laid his palm on the table and nodded to me to do the same. The kettle was on the fire again. After a while I felt a very fine tingling in the wood, like a train a long way off, coming towards us.

“Who told you,” said Feng, “that you listen to water with your ears?”`,
      ],
    },
    {
      id: 17,
      title: ['一只补过的杯子', 'A Mended Cup'],
      introduction: [
        '它漏过一次，所以知道什么叫装住。',
        'It leaked once, and so it knows what it means to hold.',
      ],
      by: [15],
      scene: '圆',
      published: '2026-04-02T14:20:00',
      body: [
        `杯子是猫打碎的。猫从书架上跳下来，尾巴扫过去，杯子在桌沿转了小半圈，好像还想了想，然后掉了下去。

三片。不多不少，像切开的梨。

我本来要扔，倒进垃圾桶之前听见它们碰在一起响了一声，清清楚楚的，比完整的时候还脆。我就把它们包在手帕里，搁在抽屉最里面。一搁两年。

## 锔

后来在一个县城的集市上遇到一位锔瓷的师傅，姓邢，面前一张小板凳，一把弓钻，钻头是一粒看不见的金刚石。他把三片杯子拼在一起，用棉线捆好，对着光看了半天，问我：“要看不见，还是要看得见？”

我没有想过这个问题。

“胶一粘，看不见，可是不能喝热的。打锔子，看得见，喝什么都行。”

他在裂缝两边钻孔，钻到瓷片一半的厚度就停，再深就穿了。然后敲一小段铜丝，敲成一只极小的、弯着腰的订书钉，扣进去。一共五只。最后他往杯子里倒满水，放在报纸上，我们俩对着那张报纸坐了十分钟。

报纸是干的。

“不用胶？”

“不用。它们自己拉着手呢。”

现在我每天用它喝茶。铜钉在杯子外面，排成一条歪歪的线，拿杯子的时候，无名指刚好搭在第三只上。热水倒进去，铜先热，瓷后热，像有人先碰了碰你的手，再跟你说话。

猫还是跳上跳下。它经过那只杯子的时候，会绕一下。`,
        `The cat broke the cup. It jumped down from the bookcase, its tail swept past, the cup turned half a circle on the edge of the table, seemed to think about it, and fell.

Three pieces. Neither more nor less, like a pear cut up.

I was about to throw them away when I heard them touch each other: one clear note, brighter than when the cup was whole. So I wrapped them in a handkerchief and put them at the very back of a drawer. They lay there for two years.

## Staples

Then at a market in a small town I met a man who staples china. His name was Xing. He had a folding stool and a bow drill tipped with a diamond too small to see. He put the three pieces together, tied them up with cotton thread, held them against the light for a long time and asked: “Shall it show, or shall it not show?”

I had never thought about that.

“Glue doesn’t show, but then you can’t drink anything hot. Staples show, and you can drink what you like.”

On either side of the crack he drilled holes, half as deep as the china is thick; any deeper, and they would go through. Then he hammered a bit of copper wire into a tiny staple with a bent back, and snapped it in. There were five of them. At last he filled the cup with water and put it on a newspaper, and the two of us sat before that newspaper for ten minutes.

It stayed dry.

“No glue at all?”

“None. They’re holding hands.”

I drink my tea from it every day. The copper staples run down the outside in a crooked line, and when I pick up the cup my ring finger rests exactly on the third. When hot water goes in, the copper grows warm first and the china after it, as if somebody touched your hand before speaking to you.

The cat still jumps up and down. When it passes the cup, it goes round.`,
      ],
    },
    {
      id: 18,
      title: ['山里的茶没有牌子', 'Mountain Tea Has No Name'],
      introduction: [
        '问她这茶叫什么，她说，叫“后山的”。',
        'I asked what the tea was called. “From behind the house,” she said.',
      ],
      by: [13, 14],
      scene: '远山',
      published: '2026-04-18T12:00:00',
      audio: 25002,
      album: 25,
      body: [
        `雨水太大，路塌了半边，班车停在半山腰，说要等到明天。司机指了指坡上的一户人家：“去她家坐坐，她家有茶。”

老太太姓蓝，一个人住，灶房的门开着。她看见我们五六个湿淋淋的人，也不问，先往锅里添水。

茶装在一只旧饼干盒里，叶子粗粗大大的，有长有短，像是揪了就算。她抓了一把放进搪瓷缸，开水一冲，盖上盖子，缸子在我们手里传着喝。第一口是苦的。第二口轮到我的时候，已经开始甜了。

有位做茶叶生意的大哥，喝完不说话，又喝了一口，问老太太这茶叫什么名字。

“后山的。”

“什么品种？”

“茶树嘛。”

“明前的还是雨前的？”

老太太想了想：“闲下来的时候摘的。”

## 价钱

大哥掏出名片，说这茶拿到城里，换个好名字，装进好盒子，一斤可以卖到一千二。老太太听了很高兴，说那太好了，又给他续了水。大哥问她一年能做多少斤，她把饼干盒拿过来给他看：就这么多。

“多种几棵呢？”

“多了喝不完。”

雨下了一夜，我们在火塘边上坐着睡着了。早上路通了，老太太用报纸给每个人包了一小包。大哥要给钱，她把手背到身后，说昨天人多，热闹，她一年也热闹不了几次，算下来是她占了便宜。

那包茶我喝了很久。后来买过很多有名字的茶，都好，都说得出好在哪里。只有那一种，我说不出来，只记得第一口是苦的，等轮到你的时候，就甜了。`,
        `There had been too much rain. Half of the road had slipped away, and the bus stopped on the mountainside until the next day. The driver pointed to a house up the slope. “Go and sit with her. She has tea.”

The old woman’s name was Lan. She lived alone, and her kitchen door stood open. She saw five or six dripping people, asked nothing and put more water in the pot.

The tea was in an old biscuit tin: coarse, large leaves, some long, some short, as though whoever picked them hadn’t been particular. She threw a handful into an enamel mug, poured on boiling water, put the lid on, and the mug went round. The first mouthful was bitter. By the time it was my turn for the second, it had begun to be sweet.

One of us was in the tea trade. He drank, said nothing, drank again and asked her what the tea was called.

“From behind the house.”

“What variety?”

“It’s a tea bush.”

“Picked before the Clear Bright, or before the Grain Rain?”

She thought about it. “When I had time.”

## The price

He took out his card. In the city, he said, with a good name and a good box, this would fetch twelve hundred a pound. She was delighted, said how wonderful, and filled up his mug. How much could she make in a year? She fetched the biscuit tin to show him: this much.

“And if you planted a few more?”

“I couldn’t drink it all.”

It rained all night, and we fell asleep sitting round the fire. In the morning the road was open. She wrapped up a little tea in newspaper for each of us. The trader wanted to pay. She put her hands behind her back. There had been so many people yesterday, she said, so much life in the house; that didn’t happen often, and if one added it up, she was the one who had got the bargain.

That packet lasted me a long time. I have since bought many teas with names. They are good, and one can say why. Only of that one I can’t say it. I remember that the first mouthful was bitter, and that when your turn came, it was sweet.`,
      ],
    },
    {
      id: 19,
      title: ['冷掉的茶也有用处', 'What Cold Tea Is Good For'],
      introduction: [
        '擦琴、浇花、泡脚，或者什么也不做，就放在那里。',
        'Polishing a piano, watering ferns, soaking your feet. Or nothing at all: just leave it there.',
      ],
      by: [12],
      scene: '猫',
      published: '2025-10-08T23:00:00',
      body: [
        `每个写东西的人桌上都有一杯冷掉的茶。它刚泡好的时候你正写到要紧处，说，等一下；等你想起来，茶已经原谅你了。

我把冷茶的用处记在一个小本子上，目前有十一条。

第一条，浇蕨。蕨喜欢酸一点的水，喝了茶，新叶子卷得更紧，像小提琴头。第二条，擦地板。第三条，擦那架老钢琴的木头，千万别碰琴键。第四条，给猫闻，猫会露出一种“我早就说过”的表情。

第五条，泡脚，再添一壶热的进去。第六条，煮鸡蛋。第七条，把白纸染成旧纸，写信的时候显得想念了很久。

## 第十一条

第八到第十条都跟石头有关，不说了。第十一条是上个月才加的。

那天夜里我写不下去，端起杯子，冷的，正要倒掉，忽然看见灯照在茶汤上，一小块黄，圆圆的，稳稳当当。窗外有车经过，它就晃一晃，车走远了，它慢慢静下来。我盯着看了很久。第二辆车，第三辆车。它每一次都静得下来。

看到第六辆，我把杯子放回原处，接着往下写。

所以第十一条是：留着。`,
        `On the desk of everybody who writes there is a cup of cold tea. When it was fresh you had just got to the important part, and you said: in a minute. When you remember it, it has already forgiven you.

I keep a list of what cold tea is good for. So far it has eleven entries.

One, watering ferns. Ferns like their water a little sour; after tea their new fronds curl more tightly, like the heads of violins. Two, mopping the floor. Three, wiping the wood of the old piano, but never the keys. Four, letting the cat smell it. The cat will look as if it had told you so.

Five, soaking your feet, with a hot kettle added. Six, boiling eggs. Seven, turning white paper into old paper, so that your letter seems to have missed somebody for a long time.

## Number eleven

Eight to ten have to do with stones, never mind. Number eleven was added only last month.

That night I was stuck. I picked up the cup; it was cold. I was about to pour it away when I saw the lamp on the surface of the tea, a small yellow patch, round and perfectly steady. A car went by outside, and it trembled. The car drove off, and slowly it grew still. I watched it for a long time. A second car, a third. Every time it managed to be still again.

After the sixth I put the cup back in its place and went on writing.

So number eleven says: keep it.`,
      ],
    },
  ],
};

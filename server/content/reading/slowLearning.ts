/*
 * Holds one book of the reading section as plain data: its own title, description and scene, and
 * its articles in reading order. Four articles are written out here, and the fifth comes from a
 * module of its own because its body is put together from a table and pictures. Texts come in
 * pairs, Chinese first and English second, and an empty second string marks a missing translation.
 * Loading this module also loads practice, which reads its two PNG files synchronously while its
 * body is built, so a missing picture fails on import and not when the article is opened.
 */
import type { BookEntry } from './entry';
import { practice } from './practice';

/**
 * Bodies are split at blank lines, and a line starting with '## ' is a heading, so both languages
 * need the same sequence of blocks. In article 23 the heading is the sixth part in Chinese and in
 * English; joining two paragraphs in just one of them makes the lists differ. Article ids must not
 * repeat, within this book or among the other articles. The list runs from the newest date to the
 * oldest while the ids rise from 23 to 27. Where an article names both audio and album, they are
 * kept in step by hand, as with 18007 and 18.
 */
export const slowLearning: BookEntry = {
  id: 7,
  title: ['慢慢学', ''],
  description: [
    '写给所有觉得太晚了的人。琴键一共八十八个，先按一个。',
    'For everybody who thinks it is too late. There are eighty-eight keys. Begin with one.',
  ],
  scene: '房间',
  articles: [
    {
      id: 23,
      title: ['四十三岁开始学钢琴', 'Starting the Piano at Forty-Three'],
      introduction: [
        '老师问我想弹什么。我说，想弹到左手不怕右手。',
        'My teacher asked what I wanted to play. I said: until my left hand isn’t afraid of my right.',
      ],
      by: [13],
      scene: '房间',
      published: '2026-08-08T09:30:00',
      audio: 18007,
      album: 18,
      body: [
        `琴行的椅子是给孩子准备的，我坐下去，膝盖顶着琴键盖。隔壁教室的小姑娘六岁，弹得比我快三倍，弹错了就笑。我弹错了就说对不起。

“您跟谁说对不起呢？”廖老师问。

我想了想，不知道。大概是跟四十三年来所有等着我别出错的人。

第一个月，左手和右手像两个刚认识的同事，互相客气，谁也不肯先走。第二个月它们开始吵架。廖老师让我左手弹的时候，把右手放在腿上，不许帮忙，也不许着急。

“让它自己走一段。”

## 三十秒

我每天练二十分钟，在女儿写完作业以后、洗碗以前。练的是一首很短的曲子，弹下来三十秒。三十秒，我练了十一个星期。

有天晚上停下来，听见厨房里我先生在哼。哼的就是那三十秒，连我总是弹错、总是停一下的地方，他也停一下。女儿在房间里接着往下哼，停得一模一样。

他们以为曲子就是那样写的。

我笑得趴在琴上，八十八个键响了十几个。

第十二个星期，那个地方我弹过去了，没有停。全家安静了一会儿。女儿从房间里探出头来：“妈妈，你是不是弹错了？”

我说没有，这次是对的。

她想了想，说：“可是原来那个好听。”

所以现在这首曲子我有两种弹法。廖老师听的是对的那种。晚上在家里，我弹原来那种，到了那个地方，停一下，等他们俩。`,
        `The chairs at the music school are made for children. When I sat down, my knees touched the bottom of the keyboard. In the next room there was a girl of six who played three times as fast as I did. When she made a mistake, she laughed. When I made one, I said that I was sorry.

“Whom are you saying it to?” asked Ms Liao, my teacher.

I thought about it. I didn’t know. Probably to everybody who in forty-three years had been waiting for me not to get things wrong.

In the first month my hands were like two colleagues who have just met, both very polite, neither willing to go first. In the second they began to quarrel. Ms Liao had me put the right hand on my knee while the left one played. It wasn’t allowed to help, and it wasn’t allowed to worry.

“Let it walk by itself for a bit.”

## Thirty seconds

I practise for twenty minutes a day, after my daughter’s homework and before the dishes. It was a very short piece, thirty seconds from beginning to end. For those thirty seconds I practised eleven weeks.

One evening I stopped and heard my husband humming in the kitchen. He was humming my thirty seconds, and at the place where I always go wrong and pause, he paused. In her room my daughter took it up and went on, with exactly the same pause.

They thought that it was written like that.

I laughed until I lay on the piano, and a dozen of the eighty-eight keys went off at once.

In the twelfth week I got past the place without stopping. The whole flat was quiet for a moment. My daughter put her head round the door. “Mama, did you make a mistake?”

No, I said. This time it was right.

She thought about it. “But I liked the other one.”

So now I have two ways of playing it. Ms Liao gets the right one. In the evenings at home I play the old one, and when I come to that place, I pause, and wait for the two of them.`,
      ],
    },
    {
      id: 24,
      title: ['节拍器不是老师', 'The Metronome Isn’t Your Teacher'],
      introduction: [
        '它只会说一句话，而且从来不听你说。',
        'It can say only one thing, and it never listens.',
      ],
      by: [4, 14],
      scene: '深呼吸',
      published: '2026-03-30T19:00:00',
      body: [
        `学生问我，要不要每天开着节拍器练。我说可以，就像可以每天请一位很准时、很严肃、什么也不关心的客人来家里坐着。

节拍器有它的好处。它诚实。你以为自己走得很稳，它一响，你才发现难的地方你在小跑，容易的地方你在散步。请它来照一照，像照镜子，五分钟就够了。没有人整天对着镜子走路。

## 心跳和脚步

我的老师从来不用节拍器。他上课先让我站起来，绕着屋子走。走到步子自己均匀了，再开始唱；唱到走路不用想了，再坐下来拉琴。

“慢板是什么？”他问。

我背书上的数字给他听，每分钟六十六到七十六。

他说不对。慢板是送客人送到巷子口，话还没有说完。行板是一个人走回来。

后来我在乐队里坐了二十年，发现真正的拍子不在任何一个人手里。指挥的棒子落下去，要过一点点时间，声音才起来；那一点点时间里，大家一起吸气。你听得见那口气，你就不会错。听不见，节拍器开得再响也没有用。

所以我的建议是：把它摆在桌上，开五分钟，然后关掉，道个谢。剩下的时间，找一个人和你一起走。

实在没有人，就跟着洗衣机。它也有快有慢，而且最后会唱歌。`,
        `A student asked me whether one should practise with a metronome every day. You can, I said; just as you can invite a very punctual and very serious guest who isn’t interested in anything to sit in your living room every day.

A metronome has its uses. It is honest. You believe that you are walking steadily, and then it ticks, and you find that you run where it is hard and stroll where it is easy. Have it in for a moment, as you look into a mirror. Five minutes will do. Nobody walks about in front of a mirror all day.

## Heartbeat and footsteps

My own teacher never used one. His lessons began with my getting up and walking around the room. When the steps had become even by themselves, I began to sing; and when I could sing without thinking of my feet, I sat down and played.

“What is an adagio?” he asked.

I recited the numbers from the book, sixty-six to seventy-six a minute.

Wrong, he said. An adagio is seeing a guest to the end of the lane when you haven’t finished talking. An andante is walking back alone.

Later I sat in an orchestra for twenty years and discovered that the beat isn’t in anybody’s hands. The conductor’s stick comes down, and a very little time passes before the sound begins. In that very little time everybody breathes in. If you hear that breath, you can’t go wrong. If you don’t, the loudest metronome won’t help you.

So this is my advice. Put it on the table, let it tick for five minutes, turn it off and say thank you. For the rest of the time, find somebody to walk with.

If there really is nobody, take the washing machine. It has slow and fast movements too, and at the end it sings.`,
      ],
    },
    {
      id: 25,
      title: ['唱不准也没关系', 'It Doesn’t Matter If You Sing Flat'],
      introduction: [
        '合唱团招新，只有一个条件：星期四晚上有空。',
        'The choir was looking for new members. There was one condition: to be free on Thursdays.',
      ],
      by: [5],
      scene: '鹤',
      published: '2026-01-15T20:20:00',
      audio: 22006,
      album: 22,
      body: [
        `社区合唱团在菜市场二楼排练，楼下收摊以后还留着一点鱼腥和芹菜的味道。一共二十三个人，年纪最大的八十一，最小的坐在婴儿车里，负责在休止符的地方出声。

我从小被告知五音不全。音乐课上老师让我“对口型就好”。我对了三十年口型。

团长祝大姐听我唱了一句，点点头：“你站到老魏旁边。”

老魏是卖豆腐的，嗓子像一口大缸，稳，圆，动不了。祝大姐说，准的人要站在不准的人旁边，像一根桩子，水流过去会绕弯，绕着绕着就顺了。

## 哑巴的那一句

排练的是一首很简单的歌，三个声部。我的办法还是小声，小到只有自己听见。第四个星期，唱到第二段，祝大姐忽然让大家停下来。

“少了点什么。”

她让我们一个一个声部地唱。轮到我们这边，又停下来。她走到我面前，说：“刚才那一句，你没有唱。”

我说我怕拖累大家。

“你不唱，这里就有个洞。”她用手在我和老魏中间比了比，“一个人宽。风都从这儿漏进来。”

二十几个人都看着那个洞。婴儿车里的那位打了个嗝。

第二遍，我唱了。我听见自己的声音，歪歪扭扭的，从老魏旁边绕过去，撞上了女低音，又弹回来。不准。可是那个地方暖和起来了。

演出那天菜市场二楼坐满了人。唱完以后，一个听众过来跟我说，你们那边的声音真厚。我很老实地告诉他，那是因为我们有好几个人，唱的不是同一个音。

他说，怪不得，像人说话一样。`,
        `The neighbourhood choir rehearses above the market hall, where in the evenings a little of the fish and the celery is still in the air. There are twenty-three of us. The oldest is eighty-one, and the youngest sits in a pram and is responsible for making a noise in the rests.

As a child I was told that I was tone-deaf. In music lessons the teacher said: “You just move your lips.” I moved my lips for thirty years.

Zhu, who leads the choir, listened to one line of mine and nodded. “You stand next to Wei.”

Wei sells bean curd. He has a voice like a great earthenware jar, steady, round and immovable. People who sing true, says Zhu, must stand beside those who don’t, like a post in a stream. The water has to bend around it, and while it is bending it finds its way.

## The silent line

We were rehearsing a very simple song in three parts. My method was the old one: to sing so softly that only I could hear it. In the fourth week, in the second verse, Zhu suddenly stopped us.

“Something is missing.”

She had us sing part by part. When it came to ours, she stopped again. She walked up to me. “That line just now. You didn’t sing it.”

I was afraid of spoiling it for the others, I said.

“If you don’t sing, there’s a hole here.” She held her hands between Wei and me. “One person wide. There’s a draught coming in.”

More than twenty people looked at the hole. The one in the pram hiccuped.

The second time I sang. I heard my own voice go its crooked way past Wei, bump into the altos and bounce back. It wasn’t true. But it had grown warm in that place.

On the day of the concert the upper floor was full. Afterwards somebody came up to me and said what a rich sound we had over on our side. I told him honestly that this was because several of us hadn’t been singing the same note.

“Ah,” he said. “That’s why. It sounded like people.”`,
      ],
    },
    {
      id: 26,
      title: ['第一次合奏', 'Playing Together for the First Time'],
      introduction: [
        '四个人，三把琴，一本谱子。谁也不敢先开始。',
        'Four people, three instruments and one copy of the music. Nobody dared to begin.',
      ],
      by: [14],
      scene: '乐手',
      published: '2025-12-06T21:10:00',
      audio: 5004,
      album: 5,
      body: [
        `我们是在楼道里认识的。三楼拉小提琴，五楼拉大提琴，二楼弹吉他，我在四楼，什么都听得见，于是买了一支竖笛。

三楼的小许写了张纸条贴在电梯里：星期天下午三点，谁来我家一起弹一次？门牌号写错了，所以我们四个先在五楼的门口站了一会儿。

谱子只有一份，摊在晾衣架上，用夹子夹着。

“谁数拍子？”大提琴问。

没有人说话。吉他低下头去调一根已经调好的弦。

## 开始之前

我一直以为合奏最难的是一起停，后来知道，最难的是一起开始。一个人弹琴，想什么时候开始就什么时候开始；四个人，就得有人先相信另外三个人。

最后是小许家的水壶响了。她跳起来去关火，我们都松了口气，笑了，等她坐回来，四个人还没有笑完，她抬起弓，吸了一口气，我们就都进去了。

乱极了。吉他快了半拍，大提琴看错了行，我有两个小节找不到洞。可是到第二页，忽然有那么四五秒钟，不知道是谁让了谁一下，所有的声音落在了同一个地方，像四个人同时坐到一条长凳上，谁也没有把谁翘起来。

谁都不敢看谁。

然后又乱了。

弹完，水壶里的水刚好泡了四杯茶。小许问，刚才中间那一下，你们听见了吗？

都听见了。

“下个星期天再找找。”

我们找了三年，有时候找得到，有时候找不到。楼道里的人都认得那首曲子了。上个月搬来一位新邻居，六楼，他在电梯里犹豫了半天，问我：我有一面鼓，可以吗？

我把门牌号写给他。这一次写对了。`,
        `We met on the stairs. On the third floor somebody played the violin, on the fifth the cello, on the second the guitar. I live on the fourth and could hear it all, and so I bought a recorder.

Xu, on the third floor, put up a note in the lift: Sunday at three, who would like to come and play? She had written the wrong number, so to begin with the four of us stood outside a door on the fifth.

There was one copy of the music. It hung on the clothes rack, held by pegs.

“Who counts?” asked the cello.

Nobody answered. The guitar bent down and tuned a string that was in tune.

## Before the beginning

I had always thought that the hardest thing about playing together was to stop together. In fact it is to start together. By yourself you can begin whenever you like. When there are four of you, somebody first has to believe in the other three.

In the end it was Xu’s kettle that whistled. She jumped up to turn off the gas, and we were all relieved and laughed; and when she sat down again and we hadn’t quite finished laughing, she raised her bow and breathed in, and there we were, inside.

It was chaos. The guitar was half a beat ahead, the cello had slipped into the wrong line, and for two bars I couldn’t find the holes. But on the second page there were suddenly four or five seconds when somebody must have made room for somebody else, and everything came down in the same place, like four people sitting down on a bench at the same moment without tipping it.

Nobody dared to look at anybody.

Then it was chaos again.

When we had finished, the kettle was just enough for four cups of tea. “That moment in the middle,” said Xu. “Did you hear it?”

We had all heard it.

“Let’s look for it again next Sunday.”

We have been looking for three years. Sometimes we find it and sometimes we don’t. Everybody on the stairs knows the piece by now. Last month a new neighbour moved in on the sixth floor. He hesitated in the lift for a long time and then asked me: I have a drum. Would that be all right?

I wrote down the number for him. This time it was the right one.`,
      ],
    },
    practice,
  ],
};

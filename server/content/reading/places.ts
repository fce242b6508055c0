/*
 * Provides a bilingual book of five articles as a literal that is built once, when the module is
 * first loaded. Nothing here looks up, formats or validates the content; structure inside the
 * bodies is carried by plain-text marks that the consumer of the strings has to interpret. Those
 * marks appear in the same sequence in the Chinese and the English version, so the two stay
 * parallel section by section. Numbers such as by, audio and album are bare references with no
 * check here that their targets exist. The compiler checks the shape of the object, not these
 * values.
 */
import type { BookEntry } from './entry';

/**
 * A picture line has a key inside the brackets and a caption after them. The key stays Chinese in
 * the English body too, as in [picture 庭院]; only the caption is translated. It need not equal the
 * article's own scene: article 8 has scene 雪 but uses [picture 街灯]. The published strings carry no
 * zone offset, so JavaScript's Date would read 2026-09-18T08:30:00 as local time of the machine
 * that parses it. They share one fixed-width format, so comparing them as text also orders them by
 * time, and the articles are listed newest first. Both description strings state the number of
 * places.
 */
export const places: BookEntry = {
  id: 1,
  title: ['听得见的地方', 'Places You Can Hear'],
  description: [
    '五个地方，五种安静。作者们带着录音机出门，回来时写下了机器没有录到的部分：谁在那里生活，风从哪个方向来，以及人在什么时候会不由自主地放轻脚步。',
    'Five places and five kinds of quiet. The authors went out with a recorder and came home to write down what it had missed: who lives there, where the wind comes from, and when people begin to walk softly without being asked.',
  ],
  scene: '远山',
  articles: [
    {
      id: 1,
      title: ['如何给一座庭院录音', 'How to Record a Courtyard'],
      introduction: [
        '不要急着按下录音键。先坐下来，等麻雀忘记你。',
        'Don’t press the button yet. Sit down first, and wait until the sparrows have forgotten you.',
      ],
      by: [4],
      scene: '庭院',
      published: '2026-09-18T08:30:00',
      audio: 12003,
      album: 12,
      body: [
        `第一次去那座院子，我带了四支话筒、两卷线和一份写得很满的计划。主人是位退休的邮递员，姓许。他看了看我的箱子，说：“你是来录音的，还是来搬家的？”

那天我什么也没有录成。线拖过青砖，蟋蟀就停了；三脚架碰到水缸，锦鲤沉到缸底，半个钟头不肯上来。院子像一个正在说话的人，见生人进门，礼貌地闭上了嘴。

老许给我搬来一张竹椅。“先坐着，”他说，“它们要点名的。”

## 等麻雀忘记你

后来我才明白，给一座庭院录音，最要紧的器材是椅子。坐下来，把手放在膝盖上，二十分钟以后，麻雀会先回来。它们从屋檐跳到晾衣绳，再从晾衣绳跳到离你三步远的地方，歪着头看你，断定你不过是一件会呼吸的家具。

麻雀一回来，别的声音也就跟着回来了。先是墙角的虫，再是隔壁的收音机，最后是最远的那一层：两条街以外，有人在拍打被子。庭院的声音不在同一个平面上，它有近景、中景和远景，像一幅横着展开的画。话筒要放在画外，不能放进画里。

[picture 庭院] 上午十点的院子，影子刚好碰到水缸

我现在的办法很简单。两支话筒，隔着一个肩膀的距离，放在廊下，朝着院子而不是朝着某一样东西。你若对准那只鸟，录到的就只是一只鸟；你若对准它飞走以后的空处，录到的才是一座院子。

## 不要修掉的东西

第三天下午，老许的老伴在厨房切葱。刀落在砧板上，笃笃笃，快到第八下的时候停了一停，大概是抬头看了看天。一分钟以后，雨来了。

回到录音棚，助手问我要不要把切葱的声音拿掉。我想了很久，说不要。那停顿是整段录音里唯一的预报。没有它，雨只是雨；有了它，雨就是被一个人先知道了的雨。

所以，如果你也想给一座庭院录音，我的建议只有三条。带一张椅子。比计划多留一天。还有，当你终于听见一切都恢复原样，像你从来没有来过，再等一等，然后轻轻地，按下那个键。`,
        `The first time I went to that courtyard I took four microphones, two reels of cable and a very full plan. The owner, a retired postman called Xu, looked at my cases. “Have you come to record,” he asked, “or to move in?”

That day I recorded nothing. I drew the cable over the bricks and the crickets stopped. A tripod touched the water jar, and the carp sank to the bottom and refused to come up for half an hour. The courtyard was like a person in the middle of a story who sees a stranger at the door and politely falls silent.

Xu brought me a bamboo chair. “Sit first,” he said. “They have to call the roll.”

## Wait until the sparrows forget you

I know now that the most important piece of equipment for recording a courtyard is a chair. Sit down, put your hands on your knees, and after twenty minutes the sparrows will come back. They hop from the eaves to the washing line, and from the washing line to a spot three steps away, and tilt their heads, and conclude that you are a piece of furniture that happens to breathe.

With the sparrows come the others. First the insects in the corner, then the neighbour’s radio, and at last the farthest layer of all: two streets away, somebody beating a quilt. The sounds of a courtyard don’t lie on one plane. There is a foreground, a middle distance and a far bank, as in a scroll unrolled from right to left. The microphones belong outside the picture, not in it.

[picture 庭院] Ten in the morning, when the shadow just touches the water jar

My method is simple now. Two microphones, a shoulder’s width apart, under the eaves, turned towards the yard and not towards anything in it. Point them at the bird and you will have a bird. Point them at the space it has just left and you will have a courtyard.

## What not to mend

On the third afternoon Xu’s wife was chopping spring onions in the kitchen. Tock, tock, tock went the knife, and somewhere before the eighth stroke it paused; she must have looked up at the sky. A minute later it rained.

Back in the studio my assistant asked whether he should take out the chopping. I thought about it for a long time and said no. That pause was the only forecast in the whole recording. Without it, rain is rain. With it, it is rain that somebody knew about first.

So if you would like to record a courtyard, I have three pieces of advice. Take a chair. Stay a day longer than you planned. And when at last everything sounds as though you had never come, wait a little more, and then, gently, press the button.`,
      ],
    },
    {
      id: 5,
      title: ['末班渡轮的十七分钟', 'Seventeen Minutes on the Last Ferry'],
      introduction: [
        '从江北到江南只要十七分钟。船老大说，够一个人把一件事想清楚了。',
        'From the north bank to the south it takes seventeen minutes. Long enough, says the skipper, to think one thing through.',
      ],
      by: [13],
      scene: '江',
      published: '2026-06-03T21:40:00',
      audio: 1008,
      album: 1,
      body: [
        `末班渡轮晚上九点四十开。售票的阿姨会在九点三十五分把窗口的灯关掉一半，意思是：要走的快走，不走的也别看了。

我连着坐了十一个晚上。不为过江，只为听。

船离岸的时候，最先消失的是城市。不是看不见，对岸的霓虹一直都亮着；是听不见。发动机的低音把街上的一切都盖住了，像有人拉过来一床厚被子。你这才发觉，原来白天有那么多声音压在肩膀上。

## 江心

开到第八分钟，船老大会把油门收小。他说江心水急，慢一点省油。可是我留意到，水不急的晚上他也收。那一分半钟里，甲板上的人都不说话。有个穿西装的年轻人每晚站在右舷，把领带松开，卷起来放进口袋，到对岸之前再系好。有对老夫妻坐在救生圈箱子上分吃一只橘子，吃完把橘皮装进塑料袋，系两个结。

“您为什么在这儿慢下来？”第九天我终于问了。

船老大想了想。“我师傅就在这儿慢。”

“那您师傅呢？”

“他说，两头都是岸，人一上岸就要忙。总得有个地方，两头都够不着。”

## 靠岸

第十五分钟，对岸的声音开始回来：先是烧烤摊的排风扇，再是公交车报站，再是一个小孩在哭着要睡觉。缆绳甩出去，落在铁桩上，闷闷的一声，像一本厚书合上。

第十一个晚上，我没有带录音机。右舷的年轻人看见我空着手，冲我点了点头。我们谁也没有说话。船到江心，慢了下来，我把那天的一件事想清楚了，然后上岸，去赶我的末班车。`,
        `The last ferry leaves at nine forty. At nine thirty-five the woman in the ticket office turns off half her lights, by which she means: if you are going, go, and if you are not, stop staring.

I took it on eleven evenings in a row, not to cross the river but to listen.

As the boat leaves the bank, the first thing to vanish is the city. You can still see it, the neon on both sides burns all night; you just can’t hear it any more. The engine’s low note covers the streets like a heavy quilt drawn up from the foot of the bed. Only then do you notice how much sound you had been carrying on your shoulders all day.

## Midstream

In the eighth minute the skipper eases the throttle. The current is strong in the middle, he says, and going slowly saves fuel. But I noticed that he does it on calm nights too. For a minute and a half nobody on deck speaks. A young man in a suit stands on the starboard side every evening, loosens his tie, rolls it up and puts it in his pocket, and ties it again before we land. An old couple sit on the life-jacket locker and share a tangerine; when they have finished, the peel goes into a plastic bag, and the bag gets two knots.

“Why do you slow down here?” I asked at last, on the ninth night.

The skipper considered. “My master slowed down here.”

“And why did he?”

“He used to say there’s a bank at either end, and the moment people step on a bank they’re busy. There has to be one place that neither end can reach.”

## Landing

In the fifteenth minute the other side begins to return: first the fan of a barbecue stall, then a bus announcing its stop, then a child crying that it isn’t tired. The rope flies out and lands on the iron bollard with a dull thud, like a thick book being closed.

On the eleventh night I left the recorder at home. The young man on the starboard side saw my empty hands and nodded. Neither of us said a word. In the middle of the river the boat slowed down, and I thought one thing through, and then I went ashore to catch my bus.`,
      ],
    },
    {
      id: 6,
      title: ['图书馆里最响的地方', 'The Loudest Place in the Library'],
      introduction: [
        '我们用声级计量了一整天，答案不在借书台，也不在楼梯间。',
        'We walked about with a sound meter for a whole day. It wasn’t the issue desk, and it wasn’t the stairs.',
      ],
      by: [11, 12],
      scene: '图书',
      published: '2026-04-22T10:00:00',
      audio: 18004,
      album: 18,
      body: [
        `市图书馆的馆长给我们出了一道题：找出全馆最响的地方，她好在那里铺地毯。

我们从早上八点半量到晚上九点。借书台，五十八分贝，大半是盖章。楼梯间，六十一分贝，因为有人总要在那里接电话，而接电话的人总以为楼梯间是没有屋顶的。少儿阅览室出乎意料地只有五十六：孩子们吵起来是一阵一阵的，中间有很长很长的、看图时的安静。

下午四点，我们走进三楼的期刊室。那里坐着七位老人，没有一个人说话，指针却稳稳地停在六十四。

是报纸。

七份报纸，每份八大张，老人们翻页的时候先抖一下，抖平了再对折。纸在空气里响得像一面小帆。他们彼此不认识，可是翻着翻着，节奏就对上了，你抖一下，我抖一下，像一支不大熟练的打击乐队。

[picture 图书] 期刊室靠窗的长桌，椅背上各搭着一件外套

我们把结果报告给馆长。她听完，放下笔，下午五点亲自去三楼坐了一会儿。

地毯最后铺在了楼梯间。期刊室门口多了一块小牌子，字是馆长写的：“此处可以翻报纸。”`,
        `The director of the city library set us a problem: find the loudest place in the building, so that she could put a carpet there.

We measured from half past eight in the morning until nine at night. The issue desk: fifty-eight decibels, most of them date stamps. The stairwell: sixty-one, because that is where people take their calls, and people who take calls believe that a stairwell has no ceiling. The children’s room was only fifty-six, to our surprise. Children are noisy in bursts, and between the bursts lie long, long stretches of looking at pictures.

At four in the afternoon we came to the periodicals on the third floor. Seven old men sat there. Not one of them was talking, and the needle stood firmly at sixty-four.

It was the newspapers.

Seven papers of eight broad sheets each; and before an old man turns a page he shakes it, and when it is flat he folds it. In the air the paper cracks like a small sail. They didn’t know each other, but the longer they read the closer they kept time, a shake here, a shake there, like a percussion band that hasn’t rehearsed very much.

[picture 图书] The long table by the window, with a coat over the back of every chair

We reported to the director. She listened to the end, put down her pen, and at five o’clock went up to the third floor herself and sat there for a while.

The carpet was laid in the stairwell. By the door of the periodicals room there is now a small sign in her own handwriting: “Newspapers may be turned here.”`,
      ],
    },
    {
      id: 7,
      title: ['盐田的清晨没有回声', 'No Echo over the Salt Pans'],
      introduction: [
        '平到没有回声的地方，人说话会自己变短。',
        'Where the land is too flat for an echo, people’s sentences grow short by themselves.',
      ],
      by: [14],
      scene: '海边',
      published: '2026-02-11T06:20:00',
      unlockMode: 1,
      body: [
        `盐田在海堤里面，一格一格，像一本摊开的、还没有写字的账簿。凌晨五点，盐工老蔡推开小屋的门，对着外面喊了一声他儿子的名字。声音出去了，没有回来。

“这里没有东西把它挡回来。”他说。

在山里长大的人到了这儿会不习惯。山里的话说出口，山会替你再说一遍，你便知道自己说过了。盐田不替你说。话一离开嘴唇，就贴着水面一直走，走到你看不见的地方去。所以盐工们说话都很短，要紧的才说，说了就算。

## 听盐

老蔡教我听盐。太阳升到一竹竿高，卤水表面会结出第一层花，薄得像睫毛。花长到一定的重量，自己沉下去，这时候把耳朵靠近水面，能听见极细的一声，像有人在很远的地方轻轻放下一只碗。

我问他，一天能听见几回。

“天好，就一直有。天不好，就没有。”他顿了顿，“人急，也没有。”

傍晚收盐，木耙推过池底，沙沙地响。几十年的盐把池底磨得很亮，每一格亮得不一样。老蔡说他闭着眼睛，听耙子的声音就知道走到了第几格。第十二格底下有一块石头，是他父亲年轻时没有搬走的。

“为什么不搬？”

“听惯了。”

我在盐田住了六天，带回来四个小时的录音。朋友们听了，都说什么也没有。我把音量开大，让他们再等一等。等到第二十三分钟，有人忽然抬起头来。那只碗，被放下了。`,
        `The salt pans lie inside the sea wall, square beside square, like an account book that has been opened but not yet written in. At five in the morning Cai, the salt maker, pushed open the door of his hut and called his son’s name. The sound went out. It didn’t come back.

“There’s nothing here to send it home,” he said.

Those who grew up among mountains find it hard to get used to. In the mountains you say a thing, and the mountain says it again, and so you know that you have spoken. The salt pans won’t do that for you. A word leaves your lips and travels on along the water until it is out of sight. So the salt makers’ sentences are short. They say what matters, and what has been said, stands.

## Listening to salt

Cai taught me to listen to salt. When the sun is a bamboo pole high, the first blossom forms on the brine, as thin as eyelashes. When it has grown to a certain weight it sinks by itself; and if you hold your ear close to the surface just then, you hear one very small sound, as if somebody far away had set down a bowl.

How often can one hear it in a day, I asked.

“In good weather, all the time. In bad weather, never.” He paused. “If you’re in a hurry, never either.”

In the evening the salt is raked in. The wooden rake hisses over the floor, which decades of salt have polished, every pan in its own way. Cai says that with his eyes shut he can tell from the rake which pan he is in. Under the twelfth there is a stone that his father, as a young man, never took away.

“Why don’t you take it away?”

“I’m used to the sound.”

I stayed for six days and brought home four hours of recordings. My friends listened and said that there was nothing on them. I turned up the volume and asked them to wait. In the twenty-third minute somebody suddenly raised his head. The bowl had been set down.`,
      ],
    },
    {
      id: 8,
      title: ['雪夜，一座关了门的剧场', 'A Closed Theatre on a Snowy Night'],
      introduction: [
        '观众走光以后，舞台还要响上一阵子。',
        'After the audience has left, a stage goes on sounding for a while.',
      ],
      by: [4, 15],
      scene: '雪',
      published: '2025-12-20T22:15:00',
      audio: 4006,
      album: 4,
      body: [
        `那天的戏散得早，因为下雪。看门的老秦替最后一位观众找到了围巾，然后把大门的木闩放下来。我们得到他的允许，可以在剧场里待到天亮，条件是不许坐第一排。“第一排是留给他们的。”他没有说他们是谁。

灯一关，木头先开口。舞台的地板被踩了一晚上，现在一寸一寸地伸回原来的样子，隔一会儿，就“嗒”地响一下。幕布在冷下来，布料收紧，滑轮轻轻地叹气。声音从左到右走过台口，不紧不慢，像有个人在检查门窗。

凌晨一点，雪把街道盖严了。剧场里静得能听见暖气管里的水在想事情。

[picture 街灯] 第一排的椅子，扶手上的漆已经磨成了木头的颜色

两点过后，我们听见了掌声。

稀稀落落，很轻，从头顶上传来。我们互相看了一眼，谁都没有动。后来才弄明白，是屋顶的雪积得太厚，一小片、一小片地滑到天窗的铁皮上。老秦坐在过道里的板凳上，抱着他的搪瓷缸，一点也不惊讶。

“每年都有这么一场。”他说，“戏好，雪就大。”

天亮的时候他送我们出门，门口的雪地干干净净，一个脚印也没有。他站在台阶上，回头对着黑洞洞的剧场，很自然地说了一句：“散了吧，明天还有。”`,
        `The play ended early that evening, because of the snow. Qin, the doorkeeper, found the last spectator’s scarf and then let down the wooden bar. He had allowed us to stay in the theatre until morning, on one condition: we mustn’t sit in the front row. “The front row is for them,” he said. He didn’t say who they were.

When the lights went out, the wood spoke first. The boards had been trodden on all evening, and now they were stretching back into shape, inch by inch, with a click every now and then. The curtain was cooling; the cloth drew tight and the pulleys sighed. The sound wandered across the stage from left to right, in no hurry, like somebody checking the windows.

By one o’clock the snow had covered the street. It was so quiet inside that you could hear the water thinking in the radiators.

[picture 街灯] Chairs in the front row, their arms worn back to the colour of wood

A little after two we heard applause.

It was thin and very soft, and it came from above. We looked at each other, and nobody moved. Only later did we understand: the snow on the roof had grown too heavy, and was sliding, a handful at a time, onto the iron of the skylight. Qin sat on his stool in the aisle with his enamel mug and wasn’t surprised in the least.

“There’s one of these every year,” he said. “Good play, good snow.”

At daybreak he saw us out. The snow before the door was clean, without a single footprint. He stood on the steps, turned back to the dark of the theatre and said, quite naturally: “Off you go now. There’s another one tomorrow.”`,
      ],
    },
  ],
};

/*
 * Holds one bilingual book as a constant object, with no functions and no work at load time beyond
 * building it. Book details sit at the top and the articles are nested below, so a reader of the
 * data goes from book to article to body. Text meant for people comes in pairs, Chinese at index 0
 * and English at index 1, and one index picks the same language in title, description,
 * introduction and body. The import is type-only, so it is erased on compilation and loads nothing
 * at run time. Importers share the one exported object, so a change made to it by one is seen by
 * the others.
 */
import type { BookEntry } from './entry';

/**
 * Body texts are template literals, so line breaks and leading spaces are content. Continuation
 * lines therefore start at column zero; indenting them to match the code would put spaces before
 * the "## " and "> " marks. A blank line parts paragraphs, and each line of a quotation carries
 * its own "> ". A backtick or a dollar sign followed by a brace would need escaping. Where audio
 * is set, album is its whole thousands: 15003 and 15008 both give 15, 28005 gives 28. Change the
 * two together. Articles run from newest to oldest by published, from September 2026 back to
 * August 2025.
 */
export const nightLetters: BookEntry = {
  id: 5,
  title: ['写给夜晚的信', 'Letters to the Night'],
  description: [
    '有些话白天说不出口，不是因为秘密，是因为太轻了，白天听不见。',
    'Some things can’t be said by day. Not because they are secret, but because they are so light that by day nobody would hear them.',
  ],
  scene: '信',
  articles: [
    {
      id: 4,
      title: ['一封寄到乐团的信', 'A Letter to the Orchestra'],
      introduction: [
        '信封上写着：请转交第二排最左边那位拉中提琴的人。',
        'On the envelope it said: for the viola player at the far left of the second row.',
      ],
      by: [5],
      scene: '信',
      published: '2026-09-02T20:00:00',
      audio: 15003,
      album: 15,
      body: [
        `信是手写的，蓝黑墨水，字很用力，有几处戳破了纸。收信人没有名字，只有一个座位。我们查了那天的座次表，第二排最左边，中提琴，小江。

小江二十六岁，进团第二年。他一直觉得没有人听得见中提琴。

> 您好：
> 我不懂音乐，票是女儿买的。
> 我坐得很偏，只看得见您一个人。

写信的人姓庞，退休以前是火车司机。他说他听不出哪一段是谁拉的，整个晚上只好一直看着小江。他看见小江在别人的曲子里等，等了很久，琴放在腿上，眼睛跟着谱子走；轮到了，就把琴架起来，拉几个长音，又放下。

> 我开了三十四年货车。别人问我开火车是做什么，
> 我说就是看着。路上没有什么事情，
> 但是你得一直在。
> 您拉的那几下，我觉得我听懂了。

信的最后，他问了一个问题：那首很慢的曲子，快结束的时候，所有人都停了，只有您还在拉，拉了大概有四秒钟。那是写好的，还是您忘了停？

## 回信

小江拿着信在琴房里坐了一个下午。第二天他把回信给我看，问我有没有错字。信很短。

“庞师傅，您好。那是写好的。谱子上那个音后面画了一个符号，像一只眼睛，意思是：停在这里，多久由你。平时我拉两秒。那天晚上不知道为什么，多留了一会儿。

“现在我知道了，是有人在看着。”

这封信后来贴在了排练厅的门背后。中提琴声部的人进门以前，会用手碰它一下。`,
        `The letter was written by hand, in blue-black ink and with so much pressure that the paper was pierced in places. It wasn’t addressed to a name but to a seat. We looked up the plan for that evening. Second row, far left, viola: that was Jiang.

Jiang was twenty-six and in his second year with the orchestra. He had always believed that nobody hears the violas.

> Dear Sir,
> I know nothing about music. My daughter bought the ticket.
> I sat so far to the side that you were the only one I could see.

The writer’s name was Pang. Before he retired he had driven trains. He couldn’t tell who was playing what, he wrote, and so he had watched Jiang all evening. He had seen him wait in other people’s music for a long time, the viola on his knees, his eyes following the notes; and when his turn came, he raised it, played a few long tones, and put it down again.

> I drove goods trains for thirty-four years. When people ask
> what a driver does, I say: he watches. Nothing happens on the way,
> but you have to be there all the time.
> Those few notes of yours, I think I understood them.

At the end he asked a question. In that very slow piece, just before it was over, everybody had stopped and only you went on, for about four seconds. Was that written down, or had you forgotten to stop?

## The answer

Jiang sat in a practice room with the letter for a whole afternoon. The next day he showed me his answer and asked whether there were any mistakes in it. It was short.

“Dear Mr Pang, it was written down. After that note there is a sign that looks like an eye. It means: stay here, for as long as you like. Usually I stay for two seconds. That evening I stayed longer and didn’t know why.

“Now I know. Somebody was watching.”

The letter hangs behind the door of the rehearsal hall. Before they go in, the violas touch it with one hand.`,
      ],
    },
    {
      id: 20,
      title: ['深夜电台的最后一首歌', 'The Last Song on Night Radio'],
      introduction: [
        '节目停播那天，只有一个人打进电话。他是来点歌的。',
        'On the night the programme ended, one person called. He wanted to hear a song.',
      ],
      by: [5, 12],
      scene: '电台',
      published: '2026-06-21T01:00:00',
      audio: 28005,
      album: 28,
      body: [
        `凌晨一点到三点，调频九十一点七，节目叫《还没睡》。主持人冉姐播了十九年，收听率小到统计表上是一条横线。

领导很客气，说时代不一样了。冉姐也很客气，说知道。最后一期她没有准备告别的话，只是把调音台擦了一遍，把十九年来没有播完的歌挑了十二首出来。

一点四十分，电话亮了。

“冉姐，我点首歌。”

是老陶。老陶是跑夜班的出租车司机，从节目第一年听到现在，点过一百多次歌，每次都点给“路上的人”。

“今天点给谁？”

“点给你。”

她愣了一下，说节目里没有这个规矩。老陶说，今天最后一天，没有规矩了。

## 三分二十秒

歌放出去三分二十秒。冉姐后来告诉我，那是十九年里她第一次没有在歌放着的时候整理下一张片子，也没有喝水，没有看钟。她把耳机摘下来，走到窗边。

电台在十七楼。底下的马路空空的，隔很久过去一辆车。她看见一辆出租车停在路边，顶灯亮着，打着双闪，一下，一下，跟着歌的拍子。又过来一辆，停在它后面，也打起双闪。

她数了数，一共九辆。

> 路灯比星星多的地方
> 总要有人
> 醒着看它们

三点整，信号切断，九十一点七变成沙沙的一片。冉姐关了灯下楼，老陶的车还在。她坐进后座，说回家。老陶没有打表。

车里的收音机开着，还停在那个频率上。沙沙，沙沙。两个人谁都没有去关。`,
        `From one to three in the morning, on 91.7, there was a programme called “Still Up”. Ran had presented it for nineteen years. Its audience was so small that in the statistics it was a flat line.

Her superiors were very polite and said that times had changed. Ran was very polite too and said that she knew. For the last night she prepared no words of farewell. She wiped the mixing desk, and from all the songs that she had ever had to fade out she chose twelve.

At one forty the telephone lit up.

“Ran, I’d like to request a song.”

It was Tao. Tao drove a taxi at night. He had been listening since the first year and had requested more than a hundred songs, always for “whoever is on the road”.

“Who is it for tonight?”

“For you.”

She was taken aback. That wasn’t allowed by the rules, she said. It was the last day, said Tao; there were no rules any more.

## Three minutes twenty

The song lasted three minutes and twenty seconds. For the first time in nineteen years, she told me, she didn’t get the next record ready while one was playing. She didn’t drink any water or look at the clock. She took off her headphones and went to the window.

The studio was on the seventeenth floor. The street below was empty; only now and then a car went by. She saw a taxi at the kerb with its roof light on and its hazard lights flashing, on and off, in time with the song. Another came, stopped behind it and began to flash too.

She counted them. There were nine.

> Where there are more street lamps than stars
> somebody has to stay up
> and look at them

At three o’clock sharp the signal was cut, and 91.7 turned into a rustle. Ran switched off the light and went down. Tao’s taxi was still there. She got into the back and said: home. Tao didn’t start the meter.

The radio was on, still at the same frequency. It rustled and rustled. Neither of them turned it off.`,
      ],
    },
    {
      id: 21,
      title: ['睡不着的人请数台阶', 'If You Can’t Sleep, Count the Steps'],
      introduction: [
        '数羊的问题在于，羊会跳。台阶不会。',
        'The trouble with sheep is that they jump. Steps don’t.',
      ],
      by: [11],
      scene: '睡',
      published: '2026-02-27T23:30:00',
      unlockMode: 1,
      audio: 24003,
      album: 24,
      body: [
        `我外公睡不着的时候就数台阶。不是真的去走，是躺在床上，从老家的河埠头开始，一级一级往上数。

第一级常年在水里，滑，长着青苔，要先试一试。第二级有个豁口，是运石磨的船撞的。第三级夏天晒得发烫，光脚踩上去要快。他说数台阶跟数羊不一样，羊都长得差不多，还爱跳，越数越热闹；台阶每一级都不一样，你得一级一级地想，想着想着，脚就沉了。

从河埠头到家门口，一共四十一级。他说他从来没有数到过家。

## 我的台阶

去年我有三个月睡不好，半夜给外公打电话。他耳朵背，以为我饿了。我说不是，是睡不着。电话那头安静了一会儿，说：“你也有你的台阶嘛。”

我没有河埠头。我想了很久，想起小学的楼梯。水磨石的，三楼，每层二十二级，扶手底下有一排小圆钉，防止我们滑下来，其实挡不住。第一级旁边是传达室，夏天有西瓜的味道。第五级是我摔断门牙的地方。第九级，有人用粉笔画了一只很小的乌龟，值日生擦了一个学期也没有擦掉，因为每天都有人重新画上。

我从第一级开始走。走得很慢，每一级都站一站。

天亮醒来，我努力回想自己数到了哪里。好像是十四，也可能是十五，楼上有人在练合唱，听不清唱的什么，我正想上去看看。

外公打来电话，问我到家了没有。

我说没有。

“那就对了，”他说，“到家还得做饭。”`,
        `When my grandfather can’t sleep, he counts steps. He doesn’t really walk them. He lies in bed and begins at the landing by the river, back in the village, and goes up one at a time.

The first is always under water. It is slippery and green, and one has to try it first. The second has a notch, from the boat that brought the millstone. The third is so hot in summer that bare feet must be quick. Steps aren’t like sheep, he says. Sheep all look the same, and they like to jump, and the more you count the livelier it gets. But no two steps are alike. You have to think of every one of them, and while you are thinking, your feet grow heavy.

From the river to the front door there are forty-one. He says that he has never yet got home.

## My steps

Last year I slept badly for three months, and one night I called him. He is deaf and thought that I was hungry. No, I said, I can’t sleep. The line was quiet for a while. “But you must have steps of your own,” he said.

I have no river landing. I thought for a long time, and then I remembered the stairs at my primary school. Terrazzo; three floors, twenty-two steps to each. Under the handrail was a row of little studs to keep us from sliding, which they didn’t. The first step is next to the caretaker’s lodge and smells of watermelon in summer. On the fifth I broke a front tooth. On the ninth somebody had drawn a very small tortoise in chalk. The pupils on duty wiped it off for a whole term, and it was never gone, because every day somebody drew it again.

I began with the first one. I went very slowly and stood still on each.

When I woke in the morning, I tried to remember how far I had got. Fourteen, I think, or perhaps fifteen. Above me a choir was practising. I couldn’t make out the words, and I was just going up to see.

My grandfather called. Had I got home?

No, I said.

“Quite right,” he said. “At home you’d have to cook.”`,
      ],
    },
    {
      id: 22,
      title: ['写给十年后听这首曲子的人', 'To Whoever Hears This in Ten Years'],
      introduction: [
        '录音的时候停了一次电。那一分钟我们没有剪掉。',
        'While we were recording, the power failed once. We didn’t cut that minute.',
      ],
      by: [4],
      scene: '唱片',
      published: '2025-08-15T22:00:00',
      unlockMode: 2,
      audio: 15008,
      album: 15,
      body: [
        `你好。

我不知道你是怎么听到这首曲子的。也许是从一张旧歌单里，也许是从某个人的抽屉里。我写下这些的时候是八月，录音棚外面有知了，空调为了安静关掉了，四个人都在出汗。

曲子的第五分钟，你会听见一段空白。那不是结束。

那天傍晚全区停电，机器靠电池还在转，灯灭了，谁也看不见谱子。大提琴手老罗说了半个字，又咽了回去。我们就那么坐着。过了大约二十秒，拉第二小提琴的小谭轻轻地、凭着记性拉了下去，拉错了一个音，然后大家一个一个地跟上来。

## 那一分钟

混音的时候，这一分钟来来回回听了很多遍。制作人说可以剪，剪了没有人知道。我说是的，没有人知道。

可是你仔细听。第五分零七秒，有一声很轻的吱呀，是老罗把椅子往前挪了挪，想离我们近一点。第五分十五秒，楼下有个孩子喊：“妈妈，星星！”那是这座城市那年唯一的一次。

> 灯亮着的时候
> 我们对着谱子
> 灯灭了以后
> 我们对着彼此

十年以后，你那里大概不停电了。也许你正开着车，或者在洗碗。如果有空，听到第五分钟的时候，请把手里的事情停下来，就停一分钟。

我们在这里等你。`,
        `Hello.

I don’t know how this piece came to you. From an old playlist, perhaps, or from somebody’s drawer. As I write, it is August. There are cicadas outside the studio, the air conditioning has been turned off so that it is quiet, and all four of us are sweating.

In the fifth minute you will hear a gap. It isn’t the end.

That evening the power failed in the whole district. The machine went on turning on its battery, but the lights were out and nobody could see the notes. Luo, our cellist, said half a word and swallowed the rest. We just sat there. After about twenty seconds Tan, the second violin, softly went on from memory, played one wrong note, and then one after another we joined in.

## That minute

When we mixed the recording, we listened to that minute many times. The producer said that it could be cut, and that nobody would ever know. Yes, I said. Nobody would ever know.

But listen closely. At five minutes and seven seconds there is a faint creak: that is Luo, moving his chair forward to be nearer to us. At five fifteen a child in the street calls: “Mama, stars!” That was the only time that year, in this city.

> While the lights were on
> we faced the notes
> When the lights went out
> we faced each other

In ten years you probably won’t have power cuts any more. Perhaps you are driving, or doing the dishes. If you can, then when you come to the fifth minute, put down what you are doing. Just for a minute.

We are waiting for you there.`,
      ],
    },
  ],
};

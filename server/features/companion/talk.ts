import { albums } from '../../content';
import type { Album, Text } from '../../content/types';

type Topic = readonly [words: RegExp, ...answers: Text[]];

/** What Yinyin answers to words like these; the first that fits counts. */
const topics: readonly Topic[] = [
  [
    /难受得不想活|不想活|自杀|suicid|kill myself|end my life/i,
    [
      '听到你这样说，我很担心你。请现在就联系一个你信任的人，或拨打当地的急救和心理援助电话，让身边有人陪着你。我也在这里听你说。',
      '聽到你這樣說，我很擔心你。請現在就聯絡一個你信任的人，或撥打當地的急救和心理援助電話，讓身邊有人陪著你。我也在這裡聽你說。',
      'I’m worried to hear that. Please reach someone you trust right now, or call your local emergency or crisis line, so that somebody is with you. I’m here to listen as well.',
    ],
  ],
  [
    /你是谁|你是誰|你叫什么|你叫什麼|介绍.*自己|介紹.*自己|who are you|your name/i,
    [
      '我是**岚汪茵茵**，一只戴绿围巾的小狗，也是这里的 AI 音乐向导。我不会作曲，但很会听人说话。你今天过得怎么样？',
      '我是**嵐汪茵茵**，一隻戴綠圍巾的小狗，也是這裡的 AI 音樂嚮導。我不會作曲，但很會聽人說話。你今天過得怎麼樣？',
      'I’m **Yinyin**, a small dog with a green scarf, and the AI music guide around here. I can’t compose, but I’m a good listener. How was your day?',
    ],
  ],
  [
    /分析|解读|解讀|听出|聽出|什么调|什麼調|analy[sz]e|what key|hear this/i,
    [
      '我现在还听不了音频，所以没法替你分析它。不过你听的时候是什么感觉，我很想知道。',
      '我現在還聽不了音訊，所以沒法替你分析它。不過你聽的時候是什麼感覺，我很想知道。',
      'I can’t listen to audio, so I can’t tell you what’s in it. What did it feel like to you?',
    ],
  ],
  [
    /推荐|推薦|歌单|歌單|选曲|選曲|找.{0,6}(歌|音乐|音樂|曲)|想听|想聽|recommend|playlist|find.{0,12}(music|song)/i,
    [
      '想找曲子的话，点页面上方的「帮我选曲」，把此刻的样子说给它听就好。这里我们就随便聊聊。',
      '想找曲子的話，點頁面上方的「幫我選曲」，把此刻的樣子說給它聽就好。這裡我們就隨便聊聊。',
      'For that, “Find my music” at the top of the page is the place: describe your moment there. Here we can just talk.',
    ],
  ],
  [
    /睡不着|睡不著|失眠|睡不好|熬夜|can.?t sleep|insomnia|awake/i,
    [
      '夜里醒着，时间会变得很长。要不要一起试试这个：\n\n1. 把手机屏幕调暗，放远一点\n2. 慢慢吸气，数到四\n3. 再慢慢呼气，数到六\n\n不用逼自己睡着，先让身体歇一会儿就好。',
      '夜裡醒著，時間會變得很長。要不要一起試試這個：\n\n1. 把手機螢幕調暗，放遠一點\n2. 慢慢吸氣，數到四\n3. 再慢慢呼氣，數到六\n\n不用逼自己睡著，先讓身體歇一會兒就好。',
      'Nights get long when you’re awake. Shall we try this together?\n\n1. Dim your screen and put it further away\n2. Breathe in slowly, counting to four\n3. Breathe out even more slowly, counting to six\n\nYou don’t have to fall asleep. Resting is enough for now.',
    ],
  ],
  [
    /晚安|睡觉了|睡覺了|good ?night/i,
    [
      '晚安。今天没做完的事，先放在门口，明天再拿也来得及。',
      '晚安。今天沒做完的事，先放在門口，明天再拿也來得及。',
      'Good night. Leave what isn’t finished by the door; it’ll still be there tomorrow.',
    ],
  ],
  [
    /累|疲惫|疲憊|加班|压力|壓力|tired|exhausted|stress|overtime/i,
    [
      '听起来你撑了很久。先不急着把事情理清楚，喝口水，坐一会儿。最耗你的是哪一件？',
      '聽起來你撐了很久。先不急著把事情理清楚，喝口水，坐一會兒。最耗你的是哪一件？',
      'It sounds as if you’ve been carrying this for a while. Have some water and sit down for a moment. Which part takes the most out of you?',
    ],
    [
      '辛苦了。能说出“累”，就已经是在照顾自己了。今晚有什么事可以不做吗？',
      '辛苦了。能說出「累」，就已經是在照顧自己了。今晚有什麼事可以不做嗎？',
      'That was a lot. Saying so is already a way of looking after yourself. Is there anything tonight that could simply wait?',
    ],
  ],
  [
    /难过|難過|伤心|傷心|哭|失恋|失戀|分手|孤独|孤獨|想念|sad|cry|lonely|miss (him|her|you|them)|broke up/i,
    [
      '我在呢。难过不用讲道理，慢慢说，或者先不说也行。',
      '我在呢。難過不用講道理，慢慢說，或者先不說也行。',
      'I’m here. Sadness doesn’t need a reason. Tell me slowly, or don’t say anything for a while.',
    ],
    [
      '嗯，心里空了一块的感觉，我听到了。你最想留住的是哪一个片段？',
      '嗯，心裡空了一塊的感覺，我聽到了。你最想留住的是哪一個片段？',
      'I hear it, that empty place. Which moment would you most like to keep?',
    ],
  ],
  [
    /焦虑|焦慮|紧张|緊張|害怕|担心|擔心|考试|考試|面试|面試|anxious|nervous|afraid|worried|exam|interview/i,
    [
      '心跳得快，是因为这件事对你很重要。把它切小一点：接下来的十分钟，你只需要做哪一步？',
      '心跳得快，是因為這件事對你很重要。把它切小一點：接下來的十分鐘，你只需要做哪一步？',
      'Your heart beats fast because this matters to you. Let’s make it smaller: what’s the one step for the next ten minutes?',
    ],
  ],
  [
    /开心|開心|高兴|高興|太好了|成功|生日|happy|great news|glad|birthday|excited/i,
    [
      '真好！我的尾巴已经摇起来了。快说说，是怎么发生的？',
      '真好！我的尾巴已經搖起來了。快說說，是怎麼發生的？',
      'How lovely! My tail is wagging already. Tell me how it happened.',
    ],
  ],
  [
    /雨|下雪|天气|天氣|rain|snow|weather/i,
    [
      '这样的天，窗边的声音比平时多。你那边是细细的，还是哗啦啦的？',
      '這樣的天，窗邊的聲音比平時多。你那邊是細細的，還是嘩啦啦的？',
      'On days like this there’s more to hear at the window. Is it soft where you are, or pouring?',
    ],
  ],
  [
    /吃|饭|飯|饿|餓|咖啡|茶|eat|dinner|lunch|hungry|coffee|tea\b/i,
    [
      '说到吃的，我耳朵竖起来了。热乎的，还是凉凉的？',
      '說到吃的，我耳朵豎起來了。熱乎的，還是涼涼的？',
      'Food! My ears went up. Something warm, or something cold?',
    ],
  ],
  [
    /谢谢|謝謝|感谢|感謝|thank/i,
    [
      '不客气，能陪你一会儿我很高兴。',
      '不客氣，能陪你一會兒我很高興。',
      'You’re welcome. I liked keeping you company.',
    ],
  ],
  [
    /笑话|笑話|joke/i,
    [
      '有个音符去面试，考官问它有什么优点。它说：“我很有*分寸*，从不超拍。”\n\n……好吧，我去练练。',
      '有個音符去面試，考官問它有什麼優點。它說：「我很有*分寸*，從不超拍。」\n\n……好吧，我去練練。',
      'Why did the note get the job? It always knew its *place*.\n\n… All right, I’ll practise.',
    ],
  ],
  [
    /你好|您好|嗨|哈喽|早上好|早安|下午好|晚上好|在吗|在嗎|\bhi\b|hello|\bhey\b|good (morning|evening|afternoon)/i,
    [
      '你好呀，我在呢。今天是匆匆忙忙的一天，还是慢悠悠的一天？',
      '你好呀，我在呢。今天是匆匆忙忙的一天，還是慢悠悠的一天？',
      'Hello, I’m here. Was today a hurried day or a slow one?',
    ],
  ],
  [
    /再见|再見|拜拜|先走了|回头聊|回頭聊|\bbye\b|see you|talk later/i,
    [
      '好，去忙吧。我把垫子拍松，你回来的时候还是热的。',
      '好，去忙吧。我把墊子拍鬆，你回來的時候還是熱的。',
      'All right, off you go. I’ll keep the rug warm until you’re back.',
    ],
  ],
  [
    /匆忙|匆匆|好忙|太忙|很忙|忙死|赶|趕|busy|hurried|rushed|hectic/i,
    [
      '那一天都在小跑吧。现在可以走慢一点了，先把肩膀放下来。有哪件事是明天再做也行的？',
      '那一天都在小跑吧。現在可以走慢一點了，先把肩膀放下來。有哪件事是明天再做也行的？',
      'So you’ve been trotting all day. You can slow down now; let your shoulders drop first. Is there one thing that can wait until tomorrow?',
    ],
  ],
  [
    /慢悠悠|悠闲|悠閒|休息了|放假|周末|週末|slow (day|one)|weekend|day off|holiday/i,
    [
      '真好，慢的日子会自己发光。今天有没有哪一小段，你想再过一遍？',
      '真好，慢的日子會自己發光。今天有沒有哪一小段，你想再過一遍？',
      'Lovely. Slow days have a glow of their own. Is there a little part of today you’d live again?',
    ],
  ],
  [
    /无聊|無聊|没意思|沒意思|没事做|沒事做|bored|boring|nothing to do/i,
    [
      '那我们玩个小的：看看窗外，告诉我你第一眼看到的三样东西。我来猜猜你的心情。',
      '那我們玩個小的：看看窗外，告訴我你第一眼看到的三樣東西。我來猜猜你的心情。',
      'Let’s play something small, then: look out of the window and tell me the first three things you see. I’ll guess your mood.',
    ],
  ],
  [
    /工作|上班|老板|老闆|同事|开会|開會|学校|學校|老师|老師|作业|作業|\bwork|boss|colleague|meeting|school|homework/i,
    [
      '嗯，那里一天要用掉不少力气。今天是事情难，还是人难？',
      '嗯，那裡一天要用掉不少力氣。今天是事情難，還是人難？',
      'That takes a lot out of a day. Was it the work that was hard today, or the people?',
    ],
  ],
  [
    /妈妈|媽媽|爸爸|家人|奶奶|爷爷|爺爺|外婆|朋友|男朋友|女朋友|mother|father|\bmum\b|\bmom\b|\bdad\b|family|friend/i,
    [
      '听得出来，这个人在你心里有位置。你们最近一次一起笑，是因为什么？',
      '聽得出來，這個人在你心裡有位置。你們最近一次一起笑，是因為什麼？',
      'I can tell they have a place in your heart. What was the last thing you laughed about together?',
    ],
  ],
  [
    /猫|貓|狗|宠物|寵物|\bcat|\bdog|puppy|kitten|\bpet/i,
    [
      '（耳朵竖起来）是同行吗？它叫什么名字，最喜欢趴在哪儿？',
      '（耳朵豎起來）是同行嗎？牠叫什麼名字，最喜歡趴在哪兒？',
      '(Ears up.) A colleague of mine? What’s the name, and where’s the favourite spot to lie down?',
    ],
  ],
  [
    /^(嗯+|哦+|噢+|好+|好的|好吧|行|是的?|对|對|ok(ay)?|yes|yeah|sure|right)[。.!！~～…]*$/i,
    [
      '嗯。不用急着找下一句，安静一会儿也算聊天。',
      '嗯。不用急著找下一句，安靜一會兒也算聊天。',
      'Mm. No need to look for the next sentence. Being quiet together is talking too.',
    ],
    [
      '那我接着问一个小的：今天有什么声音让你停下来过吗？',
      '那我接著問一個小的：今天有什麼聲音讓你停下來過嗎？',
      'Then a small question from me: was there a sound today that made you stop for a moment?',
    ],
  ],
  [
    /不知道|说不清|說不清|没有|沒有|没什么|沒什麼|don.?t know|not sure|nothing|^no\b/i,
    [
      '不知道也没关系，答案不急着今天来。你愿意的话，说说此刻房间里是什么样子？',
      '不知道也沒關係，答案不急著今天來。你願意的話，說說此刻房間裡是什麼樣子？',
      'Not knowing is fine; the answer doesn’t have to come today. If you like, tell me what the room around you is like.',
    ],
  ],
];

/** For everything else, in turn. */
const others: readonly Text[] = [
  [
    '嗯，我在听。这件事里，你最在意的是哪一点？',
    '嗯，我在聽。這件事裡，你最在意的是哪一點？',
    'I’m listening. Which part of it matters most to you?',
  ],
  [
    '原来是这样。说出来以后，心里有没有松一点？',
    '原來是這樣。說出來以後，心裡有沒有鬆一點？',
    'I see. Does it feel a little lighter now that you’ve said it?',
  ],
  [
    '我记下了。这样的时刻，平时你会怎么陪自己？',
    '我記下了。這樣的時刻，平時你會怎麼陪自己？',
    'I’ll remember that. What do you usually do for yourself in moments like this?',
  ],
  [
    '慢慢说，不着急。我趴在这儿，哪儿也不去。',
    '慢慢說，不著急。我趴在這兒，哪兒也不去。',
    'Take your time. I’m lying right here and not going anywhere.',
  ],
];

const firstSentence = (text: string) => /^.*?[。.!！]/.exec(text)?.[0] ?? text;

/** What the catalogue says of an album, put into Yinyin's words. */
function aboutAlbum({ title, about, released }: { title: Text; about: Text; released: string }) {
  const year = released.slice(0, 4);
  return [
    `《${title[0]}》我知道，${year} 年来到这里的。专辑页上写着：${firstSentence(about[0])}你是在什么时候听到它的？`,
    `《${title[1]}》我知道，${year} 年來到這裡的。專輯頁上寫著：${firstSentence(about[1])}你是在什麼時候聽到它的？`,
    `I know *${title[2]}*, it came out in ${year}. Its page says: ${firstSentence(about[2])} When did you first hear it?`,
  ] as const;
}

const isNamed = ({ title }: Album, words: string) =>
  title.some((one) => one.length > 2 && words.toLowerCase().includes(one.toLowerCase())) ||
  words.includes(`《${title[0]}》`);

/** Yinyin's answer to the listener's latest words; `turn` counts what was said before. */
export function answerTo(words: string, turn: number): Text {
  const album = albums.find((one) => isNamed(one, words));
  if (album) return aboutAlbum({ ...album, about: album.introduction });
  const [, ...answers] = topics.find(([pattern]) => pattern.test(words)) ?? [null, ...others];
  return answers[turn % answers.length]!;
}

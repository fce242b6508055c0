/** What listeners wrote, with the id of the user who wrote it. */
type Line = { context: string; userId: number };

export const ofListeners: Line[] = [
  { context: '第三首一响，我家猫就从沙发上抬起头来。', userId: 12 },
  { context: '下班路上循环了一个星期，谢谢你们。', userId: 11 },
  { context: '录音里真的能听见雨，戴耳机的时候还以为忘了关窗。', userId: 12 },
  { context: '请问最后一曲有乐谱吗？想学来弹给外婆听。', userId: 13 },
  { context: 'Played this on a night train and missed my stop. No regrets.', userId: 14 },
  { context: '弦乐进来的那一秒，值得为它等一整天。', userId: 15 },
  { context: '已经推荐给全办公室，现在大家一起安静地加班。', userId: 12 },
  { context: '睡前听刚刚好，每次都撑不到最后一首。', userId: 15 },
  { context: '第一次听是朋友放的，后来我们不怎么联系了，但歌单还在。', userId: 11 },
  { context: '低音好暖，像冬天的木地板。', userId: 13 },
  { context: '女儿给每一首都画了一张画，贴满了冰箱。', userId: 13 },
  { context: 'The quiet between the tracks is half the album for me.', userId: 14 },
  { context: '考研那年靠它撑过来的，现在回来打个卡。', userId: 15 },
  { context: '耳机左边能听到翻谱的声音，好喜欢这种没有擦掉的痕迹。', userId: 11 },
  { context: '跑步的时候千万别放，会忍不住停下来看树。', userId: 12 },
  { context: '封面可以出海报吗？想挂在书桌前面。', userId: 15 },
  { context: '我爸说这个调子他小时候听过，可是这张专辑明明是新的。', userId: 13 },
  { context: 'Bought a better pair of speakers because of this one.', userId: 14 },
  { context: '刚搬到新城市，家具还没到，先把音乐放上了。', userId: 11 },
  { context: '地铁上听到眼眶一热，旁边的阿姨递给我一张纸巾。', userId: 12 },
  { context: '每年这个季节都会回来听一遍。', userId: 15 },
  { context: '求一个现场版，多远都去。', userId: 13 },
  { context: '今天外面下雪，我把它调到了最小声。', userId: 11 },
  { context: '开店十年，打烊前最后一首永远是这张里的。', userId: 12 },
  { context: 'My students hum it now. I take no responsibility.', userId: 14 },
  { context: '写论文写到凌晨，它比咖啡温柔。', userId: 15 },
];

export const ofReaders: Line[] = [
  { context: '读到第三段的时候，水刚好烧开。', userId: 12 },
  { context: '念给外婆听了，她说她小时候的院子就是这个样子。', userId: 13 },
  { context: '难得有一篇文章不催我做什么。', userId: 11 },
  { context: 'Read this twice: once on the train, once again at home, slowly.', userId: 14 },
  { context: '最后一句让我想了一晚上。', userId: 15 },
  { context: '抄了两段在本子上，纸有点潮，字洇开了，反而好看。', userId: 12 },
  { context: '请作者多写，慢慢写也可以。', userId: 15 },
  { context: '在医院走廊里读完的，谢谢你们陪我等。', userId: 11 },
  { context: '配着那张专辑读，刚好读完一面。', userId: 13 },
  { context: 'I had to look up the word for that smell of rain. Lovely piece.', userId: 14 },
  { context: '周末照着走了一遍，那棵树还在。', userId: 12 },
  { context: '我们家也有一把这样的旧椅子，谁都不舍得扔。', userId: 13 },
  { context: '睡前只想看一段，结果全看完了。', userId: 15 },
  { context: '写得真安静，像有人把窗关上了。', userId: 11 },
];

export const ofPlayers: Line[] = [
  { context: '第二页的换把有点难，慢练三天终于顺了。', userId: 13 },
  { context: '左手可以只弹根音，给初学的孩子正合适。', userId: 12 },
  { context: '昨晚弹给楼下的猫听，它没有走。', userId: 12 },
  { context: 'Works beautifully on a small guitar, a fifth lower.', userId: 14 },
  { context: '反复的时候我喜欢轻一点，像想起来一件事。', userId: 15 },
  { context: '打印出来贴在琴盖上了，字够大，不用戴老花镜。', userId: 13 },
  { context: '求分谱！我们四个人想在阳台上合奏。', userId: 11 },
  { context: '最后一个和弦别急着松踏板。', userId: 15 },
];

/** Messages of people who wait for the Tolvane. */
export const ofFriends: Line[] = [
  { context: '它会打呼噜吗？如果会，我要两只。', userId: 12 },
  { context: '从 2021 年等到现在，女儿都上小学了，她说可以再等等。', userId: 13 },
  { context: '藏在帽子底下的耳朵，太可爱了吧。', userId: 15 },
  { context: 'Please keep the orange cap. I know it lost the vote. I know.', userId: 14 },
  { context: '电路板越做越小，喇叭越做越大，这才是做音乐的公司。', userId: 11 },
  { context: '想给独居的妈妈留一只，有人陪她听歌就好。', userId: 12 },
  { context: '睡前模式的进展看得我困了，谢谢，已经成功一半。', userId: 15 },
  { context: '我愿意当第二批试住的同事，简历放在哪里？', userId: 13 },
  { context: 'My cat has seen the pictures and approves.', userId: 14 },
];

export const ofDramaListeners: Line[] = [
  { context: '片头的电流声一响，我就把灯关了。', userId: 15 },
  { context: '脚步从左边耳机走到右边耳机，我真的回头看了一眼。', userId: 12 },
  { context: '通勤听完一集刚好到站，差一点不想下车。', userId: 11 },
  { context: 'Listened with the lights off. Regretted it, then listened again.', userId: 14 },
  { context: '没有一句台词是多余的，雨声也不是。', userId: 13 },
  { context: '求更新！我已经把前面三集背下来了。', userId: 15 },
  { context: '和妈妈一起听的，她说小时候就是这样守着收音机。', userId: 13 },
  { context: '结尾那声关门，后劲好大。', userId: 11 },
  { context: '配乐可以单独出一张吗？', userId: 12 },
];

export const ofViewers: Line[] = [
  { context: '片尾字幕走完我才发现自己一直没动。', userId: 12 },
  { context: '三刷了，每次都在同一个地方哭，每次都以为不会。', userId: 11 },
  { context: '和女儿一起看的，她问我什么是信。', userId: 13 },
  { context: 'The light in the second scene. I paused it just to look.', userId: 14 },
  { context: '配乐进来得好轻，像有人推门又怕吵醒你。', userId: 15 },
  { context: '原来这里就是专辑封面上的那座桥。', userId: 12 },
  { context: '建议关灯看，建议别一个人看，建议看完给家里打个电话。', userId: 13 },
  { context: '画面停下来的那几秒，比说话还多。', userId: 11 },
  { context: 'Watched it on the ship to work. Nobody on deck said a word.', userId: 14 },
  { context: '第一次觉得进度条太短。', userId: 15 },
];

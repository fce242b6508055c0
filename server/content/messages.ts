/** What listeners wrote on the albums' boards, with the user who wrote it. */
export const firstMessages: { context: string; userId: number }[] = [
  { context: '第三首一响，我家猫就从沙发上抬起头来。', userId: 12 },
  { context: '下班路上循环了一个星期，谢谢你们。', userId: 11 },
  { context: '录音里真的能听见雨，戴耳机的时候还以为忘了关窗。', userId: 12 },
  { context: '请问最后一曲有乐谱吗？想学来弹给外婆听。', userId: 13 },
  { context: 'Played this on a night train and missed my stop. No regrets.', userId: 14 },
  { context: '小提琴进来的那一秒，值得为它等一整天。', userId: 15 },
  { context: '已经推荐给全办公室，现在大家一起安静地加班。', userId: 12 },
  { context: '希望能出一版没有打击乐的，睡前听刚刚好。', userId: 15 },
  { context: '第一次听是朋友放的，后来我们不怎么联系了，但歌单还在。', userId: 11 },
  { context: '母带那一版的低音好暖。', userId: 13 },
];

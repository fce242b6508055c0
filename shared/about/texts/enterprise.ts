import type { Language } from '@/core/state/records';

/** Who the company is. Words in braces are particulars of the company. */
export const enterprise: Record<Language, string> = {
  CHS: `# 概述
岚栖始于2012年。“岚”是山间的雾气，“栖”是鸟歇脚的地方；标志里的那片叶子，是录音棚窗外第一棵树的样子。

最初它只是几个同学的兴趣小组，写曲子，放到网上，再一封一封地回信。后来大家辞去了别的工作，小组变成了公司，想做的事却没有变。

创始人里有学海洋工程的，有学木材的，也有写程序的。所以我们没有停在写音乐上，还自己做了播放平台和播放器，让音乐以我们希望的样子被听见。

# 使命、价值观与企业愿景
我们的使命是：**让音乐陪每个人走一段路。**

1. **诚实。**好听就是好听，没写好就重写。
2. **耐心。**好的声音需要时间，我们愿意等。
3. **善意。**每一首曲子的另一头，都有一个具体的人。

我们的愿景是：**让岚栖成为人们愿意常回来坐坐的地方。**

# 业务详解：作曲配乐业务
“凡音之起，由人心生也。”
——《礼记·乐记》

画面告诉人们发生了什么，音乐告诉人们这件事意味着什么。同一扇门，换一段音乐，就通向另一个故事。

我们从剧本开始工作，先找到故事里不说话的那个人，再为他写旋律。

音乐也能改变空间。展厅、书店、候诊室，合适的声音会让人放慢脚步，多留一会儿。

所有作品都由真人作曲，主要声部由乐手演奏。每一稿都附说明，方便一起讨论。

**我方承接制作：**
• 电影、剧集与纪录片配乐
• 广播剧与有声书配乐
• 游戏音乐与音效
• 动画与短视频配乐
• 品牌、展览与空间音乐
• 歌曲创作与编曲

> {contact}

# 官方媒体
> {accounts}

# 注册公司信息
{company}

# 网络文化经营许可证
{permit}`,

  CHT: `# 概述
嵐棲始於2012年。“嵐”是山間的霧氣，“棲”是鳥歇腳的地方；標誌裡的那片葉子，是錄音棚窗外第一棵樹的樣子。

最初它只是幾個同學的興趣小組，寫曲子，放到網上，再一封一封地回信。後來大家辭去了別的工作，小組變成了公司，想做的事卻沒有變。

創始人裡有學海洋工程的，有學木材的，也有寫程序的。所以我們沒有停在寫音樂上，還自己做了播放平臺和播放器，讓音樂以我們希望的樣子被聽見。

# 使命、價值觀與企業願景
我們的使命是：**讓音樂陪每個人走一段路。**

1. **誠實。**好聽就是好聽，沒寫好就重寫。
2. **耐心。**好的聲音需要時間，我們願意等。
3. **善意。**每一首曲子的另一頭，都有一個具體的人。

我們的願景是：**讓嵐棲成為人們願意常回來坐坐的地方。**

# 業務詳解：作曲配樂業務
“凡音之起，由人心生也。”
——《禮記·樂記》

畫面告訴人們發生了什麼，音樂告訴人們這件事意味著什麼。同一扇門，換一段音樂，就通向另一個故事。

我們從劇本開始工作，先找到故事裡不說話的那個人，再為他寫旋律。

音樂也能改變空間。展廳、書店、候診室，合適的聲音會讓人放慢腳步，多留一會兒。

所有作品都由真人作曲，主要聲部由樂手演奏。每一稿都附說明，方便一起討論。

**我方承接製作：**
• 電影、劇集與紀錄片配樂
• 廣播劇與有聲書配樂
• 遊戲音樂與音效
• 動畫與短視頻配樂
• 品牌、展覽與空間音樂
• 歌曲創作與編曲

> {contact}

# 官方媒體
> {accounts}

# 註冊公司信息
{company}

# 網絡文化經營許可證
{permit}`,

  ENG: `# Overview
Corvala began in 2012. Its Chinese name, Lanqi, means mist in the hills and a place where birds rest. The leaf in our logo is that of the first tree outside the studio's window.

At first it was a hobby of a few fellow students, who wrote music, put it online and answered every letter. Later they gave up their other jobs, and the group became a company. What it wants to do has not changed.

Our founders studied marine engineering, timber and programming. So we didn't stop at writing music: we built our own playback platform and our own players, to have music heard the way we mean it.

# Mission, Values, and Corporate Vision
Our mission: **to let music walk a little way with everyone.**

1. **Honesty.** Good is good, and what isn't gets written again.
2. **Patience.** Good sound takes time, and we are willing to wait.
3. **Kindness.** At the other end of every piece there is a person.

Our vision: **to make Corvala a place that people like to come back to.**

# Business Details: Composition Services
“凡音之起，由人心生也。”
— Book of Rites, Record of Music

Pictures tell people what happens, and music tells them what it means. With other music the same door leads into another story.

We start from the script. We look for the one in the story who doesn't speak, and write the melody for them.

Music changes rooms too. In an exhibition, a bookshop or a waiting room, the right sound slows people's steps and lets them stay a while.

All our works are composed by people, and their leading voices are played by musicians. Each draft comes with notes, so that we can talk about it.

**We undertake businesses:**
• Scores for films, series and documentaries
• Music for audio dramas and audiobooks
• Music and sound for games
• Music for animation and short videos
• Music for brands, exhibitions and spaces
• Songs and arrangements

> {contact}

# Official Media
> {accounts}

# Registered Company Information
{company}

# Internet Culture Operation License
{permit}`,
};

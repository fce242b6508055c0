import type { Language } from '@/core/state/records';

/** How the company came to be. */
export const history: Record<Language, string> = {
  CHS: `# 源起
故事要从一间总是漏雨的琴房说起。

那时顾听澜还在学海洋工程，每逢周末就带着一台旧录音机去海边。温如许在隔壁系学木材，闲下来就给人修琴。两个人第一次说话，是因为琴房的屋顶又漏了，他们一起把钢琴推到了干的那一边。

钢琴推好了，雨还没有停。顾听澜放了一段刚录的海浪，温如许就着海浪拉了一段大提琴。那是他们的第一首曲子，没有名字，也没有录下来。

后来林小野也来了。她会写程序，也会用程序写音乐，常常把青蛙的叫声拧成鼓点。

三个人白天上课，晚上写曲子，写完就放到网上。起初只有几个同学在听，后来有了陌生人。

有一位听众写信来说，她在医院陪夜，走廊很长，是这些曲子陪她走过去的。

他们把那封信贴在琴房的墙上。从那以后，每写完一首曲子，都会先问一句：它能不能陪人走一段路？

毕业时各人都有了工作，曲子却没有停下来。**我们想，如果一件事在最忙的时候也舍不得放下，那就应该好好地做下去。**

# 成立Corvala
第二年春天，他们租下山脚的一间旧木工房，把它改成了录音棚。工作室要有个名字，大家想了一整夜。

窗外山里起了雾，有鸟停在屋檐上。“岚”是山间的雾气，“栖”是鸟歇脚的地方，于是就叫岚栖，外文名写作Corvala。

# 接手第一项配乐
工作室从三个人变成七个人，有人写旋律，有人管录音，有人负责烧水和开门。

第一位委托人是个拍纪录片的年轻人，片子讲的是一位修伞的老人。预算不多，他们还是请来了一把真正的二胡。片子放映那天，老人坐在第一排，听完说：“这声音像下雨前。”

# 停滞期
之后很长一段时间没有新的委托。有人去了别的城市，录音棚的灯一周只亮两个晚上。

公众号却一直没有停。哪怕只剩一个人，每周也会发一首曲子，写几句话，回完所有的留言。

# 《雾岛来信》，再度起航
转机来自一部网络短片《雾岛来信》。导演在公众号里听到一段旧曲，连夜写信来问，能不能为他的岛写一整张原声。

大家把散在各地的乐手都叫了回来。没有岛，就去海边录风；没有灯塔，就在楼顶敲铁皮。

原声发布的第一个月，留言比过去一年还多。许多人先听了音乐，才去看那部短片。

也是从这张原声开始，陆续有人带着剧本、游戏和展览来敲门。岚栖有了第一批客户。

# 注册商业主体，正式走上商业化的道路
委托多了，就要签合同、开发票、按时发工资。工作室注册成了公司，也得到了第一笔投资。投资人只提了一个要求：录音棚墙上的那封信，不要撕。

# 广纳人才，取得初步成功
公司开始招募作曲人。来的人有的学院出身，有的在地铁里弹过吉他，考题只有一道：为一扇关着的门写三十秒音乐。

几年间，大家一起完成了上百部作品的配乐，也有了自己的专辑、乐谱，和第一批愿意一直听下去的人。

# 全球经济形势恶化，进行战略调整
好景没有一直持续。项目停的停，减的减，公司连着几个季度亏损。我们不得不缩小团队，搬回山脚的旧木工房。

留下来的人坐在一起，重新想自己最擅长什么。答案是用声音讲故事，于是我们把力气放到了广播剧配乐上。

# 初见成效，有所好转
广播剧没有画面，音乐就要替它点灯、关门、下雨。几部剧播完，听众记住了里面的旋律，公司也慢慢缓了过来。停更过一阵的公众号重新开张，第一篇推送的题目是“我们还在”。

# 2020，再度起航
2020年，我们为一部广播剧写的原声被许多人循环播放，新的委托随之而来。也是在这一年，我们决定做一个自己的播放平台，让音乐、故事和听它们的人住在一起。

# 故事还在继续
后来有了小柘苓，有了会聊天的茵茵，有了可以种花的小院。它们都不大，但都是我们一点一点做出来的。

我们不知道明年会怎样，只知道每天仍有人在下班路上打开岚栖，听一首曲子，再往家走。

只要还有这样一个人，录音棚的灯就会亮着。

未完待续...`,

  CHT: `# 源起
故事要從一間總是漏雨的琴房說起。

那時顧聽瀾還在學海洋工程，每逢週末就帶著一臺舊錄音機去海邊。溫如許在隔壁系學木材，閒下來就給人修琴。兩個人第一次說話，是因為琴房的屋頂又漏了，他們一起把鋼琴推到了乾的那一邊。

鋼琴推好了，雨還沒有停。顧聽瀾放了一段剛錄的海浪，溫如許就著海浪拉了一段大提琴。那是他們的第一首曲子，沒有名字，也沒有錄下來。

後來林小野也來了。她會寫程序，也會用程序寫音樂，常常把青蛙的叫聲擰成鼓點。

三個人白天上課，晚上寫曲子，寫完就放到網上。起初只有幾個同學在聽，後來有了陌生人。

有一位聽眾寫信來說，她在醫院陪夜，走廊很長，是這些曲子陪她走過去的。

他們把那封信貼在琴房的牆上。從那以後，每寫完一首曲子，都會先問一句：它能不能陪人走一段路？

畢業時各人都有了工作，曲子卻沒有停下來。**我們想，如果一件事在最忙的時候也捨不得放下，那就應該好好地做下去。**

# 成立Corvala
第二年春天，他們租下山腳的一間舊木工房，把它改成了錄音棚。工作室要有個名字，大家想了一整夜。

窗外山裡起了霧，有鳥停在屋簷上。“嵐”是山間的霧氣，“棲”是鳥歇腳的地方，於是就叫嵐棲，外文名寫作Corvala。

# 接手第一項配樂
工作室從三個人變成七個人，有人寫旋律，有人管錄音，有人負責燒水和開門。

第一位委託人是個拍紀錄片的年輕人，片子講的是一位修傘的老人。預算不多，他們還是請來了一把真正的二胡。片子放映那天，老人坐在第一排，聽完說：“這聲音像下雨前。”

# 停滯期
之後很長一段時間沒有新的委託。有人去了別的城市，錄音棚的燈一週只亮兩個晚上。

公眾號卻一直沒有停。哪怕只剩一個人，每週也會發一首曲子，寫幾句話，回完所有的留言。

# 《霧島來信》，再度起航
轉機來自一部網絡短片《霧島來信》。導演在公眾號裡聽到一段舊曲，連夜寫信來問，能不能為他的島寫一整張原聲。

大家把散在各地的樂手都叫了回來。沒有島，就去海邊錄風；沒有燈塔，就在樓頂敲鐵皮。

原聲發佈的第一個月，留言比過去一年還多。許多人先聽了音樂，才去看那部短片。

也是從這張原聲開始，陸續有人帶著劇本、遊戲和展覽來敲門。嵐棲有了第一批客戶。

# 註冊商業主體，正式走上商業化的道路
委託多了，就要簽合同、開發票、按時發工資。工作室註冊成了公司，也得到了第一筆投資。投資人只提了一個要求：錄音棚牆上的那封信，不要撕。

# 廣納人才，取得初步成功
公司開始招募作曲人。來的人有的學院出身，有的在地鐵裡彈過吉他，考題只有一道：為一扇關著的門寫三十秒音樂。

幾年間，大家一起完成了上百部作品的配樂，也有了自己的專輯、樂譜，和第一批願意一直聽下去的人。

# 全球經濟形勢惡化，進行戰略調整
好景沒有一直持續。項目停的停，減的減，公司連著幾個季度虧損。我們不得不縮小團隊，搬回山腳的舊木工房。

留下來的人坐在一起，重新想自己最擅長什麼。答案是用聲音講故事，於是我們把力氣放到了廣播劇配樂上。

# 初見成效，有所好轉
廣播劇沒有畫面，音樂就要替它點燈、關門、下雨。幾部劇播完，聽眾記住了裡面的旋律，公司也慢慢緩了過來。停更過一陣的公眾號重新開張，第一篇推送的題目是“我們還在”。

# 2020，再度起航
2020年，我們為一部廣播劇寫的原聲被許多人循環播放，新的委託隨之而來。也是在這一年，我們決定做一個自己的播放平臺，讓音樂、故事和聽它們的人住在一起。

# 故事還在繼續
後來有了小柘苓，有了會聊天的茵茵，有了可以種花的小院。它們都不大，但都是我們一點一點做出來的。

我們不知道明年會怎樣，只知道每天仍有人在下班路上打開嵐棲，聽一首曲子，再往家走。

只要還有這樣一個人，錄音棚的燈就會亮著。

未完待續...`,

  ENG: `# Origin
It began in a practice room with a leaking roof.

Gu Tinglan was studying marine engineering, and spent his weekends by the sea with an old tape recorder. Wen Ruxu studied timber next door and mended instruments in his free hours. The first time they spoke, the roof was leaking again, and together they pushed the piano to the dry side of the room.

The piano was safe, and the rain went on. Gu Tinglan played the waves he had just recorded, and Wen Ruxu joined them on his cello. That was their first piece. It had no name, and nobody recorded it.

Then Lin Xiaoye came along. She wrote programs, and wrote music with them, and could turn the croaking of frogs into a drum.

The three of them went to lectures by day and wrote music by night, and put it online. At first a few classmates listened, later strangers did.

One listener wrote that she was staying overnight at a hospital. The corridor was long, and these pieces walked it with her.

They pinned that letter to the wall. Ever since, each finished piece has been asked the same question: can it walk a little way with somebody?

After university everyone found a job, and the music still didn't stop. **If there is something you can't put down even in your busiest days, we thought, it deserves to be done properly.**

# Establishing Corvala
The following spring they rented an old carpenter's workshop at the foot of the hills and turned it into a studio. It needed a name, and they thought about it for a whole night.

Outside, mist was rising from the hills, and a bird had settled under the eaves. The Chinese name, Lanqi, means just that: mist, and a place to rest. Abroad it is written Corvala.

# The First Project
Three people became seven. Some wrote melodies, some looked after the recordings, and some made tea and opened the door.

The first commission came from a young film-maker, for a documentary about an old man who mended umbrellas. There was little money, and still they invited a real erhu. On the day of the screening the old man sat in the first row. “It sounds,” he said, “like the hour before rain.”

# Stagnation Period
For a long time nothing followed. People moved to other cities, and the lights of the studio were on two evenings a week.

Our public channel never stopped, though. Even when a single person was left, there was one piece a week, a few lines with it, and an answer to every message.

# “Letters from Mist Island”, set sail once again
The turn came with a short web film, “Letters from Mist Island”. Its director had come across an old piece on our channel, and wrote the same night to ask for a whole soundtrack for his island.

We called the musicians back from everywhere. There was no island, so we recorded the wind at the coast; there was no lighthouse, so we struck tin sheets on the roof.

In its first month the soundtrack brought more messages than the whole year before. Many people heard the music first, and watched the film because of it.

From then on people knocked at our door with scripts, games and exhibitions. Corvala had its first clients.

# Registered as a commercial entity, Corvala officially embarked on the path of commercialization
More commissions meant contracts, invoices and wages paid on time. The studio became a company and received its first investment. The investor made one condition: the letter on the studio's wall was to stay.

# Recruiting talents widely and achieving initial success
The company began to look for composers. Some came from conservatories, some had played the guitar in the underground. There was one test for all: thirty seconds of music for a closed door.

Within a few years we had scored more than a hundred works together. We had albums and sheet music of our own, and the first listeners who meant to stay.

# Amid the deteriorating global economic conditions, strategic adjustments were made
It didn't go on like that. Projects stopped or shrank, and for several quarters the company lost money. We had to become fewer, and moved back into the old workshop at the foot of the hills.

Those who stayed sat down and asked what they did best. The answer was telling stories in sound, so we put our strength into music for audio dramas.

# The initial efforts started to yield results, and improvements began to show
An audio drama has no pictures, so its music must light the lamps, close the doors and let it rain. After a few of them listeners knew the melodies by heart, and the company got its breath back. Our public channel, silent for a while, opened again. The first post was called “We are still here”.

# In 2020, we set sail once again
In 2020 our soundtrack for an audio drama was played again and again, and new commissions followed. In the same year we decided to build a place of our own for playing music, where music, stories and those who listen could live together.

# The story continues
Then came the little Tolvane, and Yinyin, who likes to talk, and a garden in which flowers can be grown. None of them is large, but we made each of them bit by bit.

We don't know what next year will bring. We do know that every day somebody opens Corvala on the way home from work, listens to a piece, and walks on.

As long as there is one such person, the lights of the studio stay on.

To be continued...`,
};

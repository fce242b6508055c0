import type { Language } from '@/core/state/records';

/** How to use the app, but for where its music is played from. */
export const howToUse: Record<Language, string> = {
  CHS: `# 1. 如何载入音乐
{sources}

![play]

# 2. 如何播放/暂停/停止音乐
底部控制中心的正中间有一个按钮：

![wave]

点一下，音乐播放或暂停；长按，音乐停止，播放列表也会清空。

# 3. 如何刷新内容
大多数页面往下拉一拉，就会刷新。

# 4. 如何弹出气泡
把气泡拖进首页的小柘苓之后，长按小柘苓，气泡就会弹出来。如果正在播放这个气泡里的音乐，音乐会停止，播放列表也会清空。

# 5. 如何换一批气泡
在首页往下拉，就会换来一批新的气泡。

# 6. 如何设置定时功能
点底部信息栏的右侧，打开播放列表。列表上方的沙漏旁边就是定时功能：上下滑动，选好小时和分钟，时间一到音乐就会停下。

# 7. 留言须知
留言时请遵守《中华人民共和国宪法》，文明礼貌，尊重他人。请不要发布色情、暴力、危害公众或损害他人名誉的内容。这样的留言会被删除，账号也可能被封禁；情节严重的，将依法移交有关部门处理。`,

  CHT: `# 1. 如何載入音樂
{sources}

![play]

# 2. 如何播放/暫停/停止音樂
底部控制中心的正中間有一個按鈕：

![wave]

點一下，音樂播放或暫停；長按，音樂停止，播放列表也會清空。

# 3. 如何刷新內容
大多數頁面往下拉一拉，就會刷新。

# 4. 如何彈出氣泡
把氣泡拖進首頁的小柘苓之後，長按小柘苓，氣泡就會彈出來。如果正在播放這個氣泡裡的音樂，音樂會停止，播放列表也會清空。

# 5. 如何換一批氣泡
在首頁往下拉，就會換來一批新的氣泡。

# 6. 如何設定定時功能
點底部信息欄的右側，打開播放列表。列表上方的沙漏旁邊就是定時功能：上下滑動，選好小時和分鐘，時間一到音樂就會停下。

# 7. 留言須知
留言時請遵守《中華人民共和國憲法》，文明禮貌，尊重他人。請不要發佈色情、暴力、危害公眾或損害他人名譽的內容。這樣的留言會被刪除，賬號也可能被封禁；情節嚴重的，將依法移交有關部門處理。`,

  ENG: `# 1. How to Load Music
{sources}

![play]

# 2. How to Play/Pause/Stop Music
In the middle of the control centre at the bottom there is this button:

![wave]

Tap it to play or pause. Press it long to stop the music and empty the playlist.

# 3. How to Refresh Content
Most pages load anew when you pull them down.

# 4. How to Pop up Bubble
Press the Tolvane on the home page long, and the bubble that you dragged into it pops out. If its music is playing, it stops, and the playlist is emptied.

# 5. How to Change a Batch of Bubbles
Pull the home page down, and a new batch of bubbles comes.

# 6. How to Set Up the Timer Function
Tap the right side of the information bar at the bottom to open the playlist. The timer stands above the tracks, beside the hourglass: swipe up and down to set hours and minutes, after which the music stops.

# 7. Message Guidelines
In your messages, please respect the Constitution of the People's Republic of China, and be civil and polite. Post nothing pornographic or violent, nothing that harms the public, and nothing that damages another person's reputation. Such messages are deleted, and accounts may be banned. Serious cases are handed to the authorities under the law.`,
};

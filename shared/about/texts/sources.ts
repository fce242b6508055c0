import type { Language, Layout } from '@/core/state/records';

/** Where music is played from, and how it is loaded. Tablets are in Chinese only. */
export const sources: Record<Layout, Partial<Record<Language, string>>> = {
  phone: {
    CHS: `App里有四处可以播放音乐：**首页气泡**、**音乐列表**、**专辑**、**我喜欢的音乐**。

**首页气泡**：把带有标记的气泡拖进**岚栖小柘苓**，就会载入这个气泡里的音乐。**专辑/单曲**：点一下下面这个图标，就会载入整张专辑，或者这一首单曲。`,

    CHT: `App裡有四處可以播放音樂：**首頁氣泡**、**音樂列表**、**專輯**、**我喜歡的音樂**。

**首頁氣泡**：把帶有標記的氣泡拖進**嵐棲小柘苓**，就會載入這個氣泡裡的音樂。**專輯/單曲**：點一下下面這個圖標，就會載入整張專輯，或者這一首單曲。`,

    ENG: `Music can be played from four places: **Homepage Bubble**, **Music List**, **Album** and **Favorite Music**.

**Homepage Bubble**: drag a marked bubble into **Lanqi Tolvane** to load the music in it. **Albums/Singles**: tap the icon below to load a whole album, or just that one track.`,
  },
  tablet: {
    CHS: `App里有三处可以播放音乐：**首页推荐**、**专辑**、**创作基地**。

在**首页**，把带有标记的气泡拖进**岚栖小柘苓**，就会载入这个气泡里的音乐。在**专辑/创作基地**，点一下下面这个图标，就会载入整张专辑，或者创作基地里的那一首。`,

    CHT: `App裡有三處可以播放音樂：**首頁推薦**、**專輯**、**創作基地**。

在**首頁**，把帶有標記的氣泡拖進**嵐棲小柘苓**，就會載入這個氣泡裡的音樂。在**專輯/創作基地**，點一下下面這個圖標，就會載入整張專輯，或者創作基地裡的那一首。`,
  },
};

import type { Texts } from '@/core/state/language';

/** Texts of the page and of its conversation. */
export const chatTexts = {
  title: ['茵茵对话', '茵茵對話', 'Chat with Yinyin'],
  more: ['聊天设置', '聊天設定', 'Chat settings'],
  startNew: ['开始一次新的选曲', '開始一次新的選曲', 'Start a new music search'],
  close: ['关闭', '關閉', 'Close'],
  modeLabel: ['茵茵的陪伴方式', '茵茵的陪伴方式', 'Choose how to spend time with Yinyin'],
  modeMusic: ['帮我选曲', '幫我選曲', 'Find my music'],
  modeChat: ['随便聊聊', '隨便聊聊', 'Just chat'],
  hello: ['我在呢，\n慢慢说。', '我在呢，\n慢慢說。', 'I’m here.\nTake your time.'],
  welcome: [
    '今天发生的事、心里的小念头，都可以和我聊。',
    '今天發生的事、心裡的小念頭，都可以和我聊。',
    'Your day, a passing thought, or anything on your mind.',
  ],
  helloBubble: ['我在呢。', '我在呢。', 'I’m here.'],
  thinking: ['茵茵正在想…', '茵茵正在想…', 'Yinyin is thinking…'],
  placeholder: ['想说什么，都可以…', '想說什麼，都可以…', 'What’s on your mind?'],
  send: ['发送', '傳送', 'Send'],
  stop: ['停止回复', '停止回覆', 'Stop reply'],
  retryReply: ['重新回复', '重新回覆', 'Retry reply'],
  stopped: [
    '已停下，你可以继续说。',
    '已停下，你可以繼續說。',
    'Reply stopped. You can keep talking.',
  ],
  storageError: [
    '这次对话暂未保存到设备。',
    '這次對話暫未儲存到裝置。',
    'This conversation couldn’t be saved to your device.',
  ],
  loginTitle: ['登录后，和茵茵接着聊', '登入後，和茵茵接著聊', 'Sign in to talk with Yinyin'],
  loginNote: [
    '登录后就能发送消息，和茵茵接着聊。',
    '登入後就能傳送訊息，和茵茵接著聊。',
    'Sign in to send a message and keep talking with Yinyin.',
  ],
  login: ['去登录', '去登入', 'Sign in'],
  later: ['先逛逛', '先逛逛', 'Keep exploring'],
  networkError: [
    '连接暂时断开了。你的话还在，可以再试一次。',
    '連線暫時中斷了。你的話還在，可以再試一次。',
    'The connection dropped. Your message is still here; you can try again.',
  ],
  noService: [
    '茵茵暂时不在线，晚点再来聊聊吧。',
    '茵茵暫時不在線，晚點再來聊聊吧。',
    'Yinyin is unavailable just now. Please come back a little later.',
  ],
  limit: [
    '今天的对话次数用完了，明天再来找茵茵吧。',
    '今天的對話次數用完了，明天再來找茵茵吧。',
    'You’ve used today’s conversations. Come back to Yinyin tomorrow.',
  ],
  quota: [
    '今天的对话次数用完了。普通用户每天 {normal} 次，会员每天 {vip} 次。',
    '今天的對話次數用完了。普通用戶每天 {normal} 次，會員每天 {vip} 次。',
    'You’ve used today’s conversations. Daily allowance: {normal} for regular listeners, {vip} for members.',
  ],
  done: ['完成', '完成', 'Done'],
  membership: ['查看会员', '查看會員', 'View membership'],
  cancel: ['先留着', '先留著', 'Keep it'],
  confirmClear: ['清除并开始', '清除並開始', 'Clear and start'],
} satisfies Texts;

export const settingsTexts = {
  optionsTitle: ['在这里，慢慢聊', '在這裡，慢慢聊', 'Make yourself at home'],
  historyNote: [
    '这台设备会保留最近的对话，下次回来可以接着聊。',
    '這台裝置會保留最近的對話，下次回來可以接著聊。',
    'This device keeps recent conversations so you can pick up where you left off.',
  ],
  newChat: ['重新聊聊', '重新聊聊', 'Start a new conversation'],
  clearTitle: ['开始一段新对话？', '開始一段新對話？', 'Start a new conversation?'],
  clearNote: [
    '会清除这台设备上当前账号的茵茵对话。',
    '會清除這台裝置上目前帳號的茵茵對話。',
    'This clears the Yinyin conversation for your current account on this device.',
  ],
  engineTitle: ['对话设置', '對話設定', 'Conversation settings'],
  engineNote: [
    '通常保持默认即可；连接不顺畅时可以切换。',
    '通常保持預設即可；連線不順暢時可以切換。',
    'The default is usually all you need. Switch if the connection is unreliable.',
  ],
  defaultModel: ['默认', '預設', 'Default'],
} satisfies Texts;

/** Texts of the search for music. */
export const musicTexts = {
  intro: ['把此刻的你，说给茵茵听', '把此刻的你，說給茵茵聽', 'Tell Yinyin about your moment'],
  welcome: [
    '正在经历什么，心情怎么样，或只是想听点什么。用自己的话说，茵茵来帮你选曲。',
    '正在經歷什麼，心情怎麼樣，或只是想聽點什麼。用自己的話說，茵茵來幫你選曲。',
    'What’s happening, how you feel, or what you’d like to hear. Tell Yinyin in your own words.',
  ],
  placeholder: [
    '说说你的处境、心情，或想听什么…',
    '說說你的處境、心情，或想聽什麼…',
    'How you feel, what’s happening, what you need…',
  ],
  refineHint: [
    '还可以继续说，想怎样调整…',
    '還可以繼續說，想怎樣調整…',
    'Tell Yinyin what you’d like to change…',
  ],
  matching: ['茵茵正在为你选曲…', '茵茵正在為你選曲…', 'Yinyin is finding music for you…'],
  ready: [
    '为你选了这些曲子，听听看。',
    '為你選了這些曲子，聽聽看。',
    'Here are a few pieces for you to try.',
  ],
  empty: [
    '这次还没找到合适的曲子。可以换个说法，或再说一点你的需要。',
    '這次還沒找到合適的曲子。可以換個說法，或再說一點你的需要。',
    'No matches this time. Try describing your moment a little differently.',
  ],
  failed: [
    '这次没能完成选曲。你的话还在，可以再试一次。',
    '這次沒能完成選曲。你的話還在，可以再試一次。',
    'We couldn’t finish finding music. Your message is still here; try again.',
  ],
  unready: [
    '茵茵的选曲服务暂时还没准备好，请稍后再试。',
    '茵茵的選曲服務暫時還沒準備好，請稍後再試。',
    'Yinyin’s music picks aren’t available yet. Please try again later.',
  ],
  retry: ['重新选曲', '重新選曲', 'Try again'],
  refine: [
    '想更安静一点，或换一种感觉，都可以接着告诉茵茵。',
    '想更安靜一點，或換一種感覺，都可以接著告訴茵茵。',
    'Want something quieter, or a different feeling? Tell Yinyin below.',
  ],
  clearTitle: ['重新开始选曲？', '重新開始選曲？', 'Start fresh?'],
  clearNote: [
    '清除这台设备上本次选曲记录，聊天记录会保留。',
    '清除這台裝置上本次選曲記錄，聊天記錄會保留。',
    'Clear these music requests on this device. Your chats will stay.',
  ],
  stop: ['停止选曲', '停止選曲', 'Stop finding music'],
  stopped: [
    '已停止选曲，你可以调整需要后继续。',
    '已停止選曲，你可以調整需要後繼續。',
    'Stopped. Adjust your request whenever you’re ready.',
  ],
  unread: [
    '选曲记录暂时无法读取，请重试。',
    '選曲記錄暫時無法讀取，請重試。',
    'Your music requests couldn’t load. Please try again.',
  ],
  reload: ['重新载入', '重新載入', 'Reload'],
} satisfies Texts;

/** Texts of the cards with picked music. */
export const playlistTexts = {
  title: ['为此刻选的曲子', '為此刻選的曲子', 'Music for this moment'],
  count: ['{n} 首 · 按顺序聆听', '{n} 首 · 按順序聆聽', '{n} pieces · In order'],
  countOne: ['{n} 首 · 按顺序聆听', '{n} 首 · 按順序聆聽', '{n} piece · In order'],
  playAll: ['播放全部', '播放全部', 'Play all'],
  pauseAll: ['暂停歌单', '暫停歌單', 'Pause'],
  resumeAll: ['继续播放', '繼續播放', 'Resume'],
  loading: ['准备播放…', '準備播放…', 'Getting ready…'],
  play: ['播放', '播放', 'Play'],
  pause: ['暂停', '暫停', 'Pause'],
  album: ['查看专辑', '查看專輯', 'View album'],
  unavailable: [
    '这组曲子暂时无法播放，可以到专辑页查看收听方式。',
    '這組曲子暫時無法播放，可以到專輯頁查看收聽方式。',
    'These pieces are unavailable to play right now. Visit an album for listening options.',
  ],
  failed: [
    '歌单暂时没能播放，请再试一次。',
    '歌單暫時沒能播放，請再試一次。',
    'The playlist could not start. Please try again.',
  ],
  skipped: [
    '已跳过 {n} 首暂时无法播放的曲子。',
    '已跳過 {n} 首暫時無法播放的曲子。',
    'Skipped {n} unavailable pieces.',
  ],
  skippedOne: [
    '已跳过 {n} 首暂时无法播放的曲子。',
    '已跳過 {n} 首暫時無法播放的曲子。',
    'Skipped {n} unavailable piece.',
  ],
  trials: ['其中 {n} 首为试听。', '其中 {n} 首為試聽。', '{n} pieces play as a preview.'],
  trialsOne: ['其中 {n} 首为试听。', '其中 {n} 首為試聽。', '{n} piece plays as a preview.'],
} satisfies Texts;

/** Texts that no page shows at present. @public */
export const spareTexts = {
  back: ['返回', '返回', 'Back'],
  eyebrow: ['从你的心情，找到听歌的方向', '從你的心情，找到聽歌的方向', 'MUSIC FOR YOUR MOMENT'],
  begin: ['从这里开始', '從這裡開始', 'A place to start'],
  dayTitle: ['说说今天', '說說今天', 'Tell me about your day'],
  dayNote: [
    '此刻的心情、场景和需要，都可以说说',
    '此刻的心情、情境和需要，都可以說說',
    'Your mood, your moment, what you need',
  ],
  audition: ['试听', '試聽', 'Preview'],
  retry: ['再试一次', '再試一次', 'Try again'],
  errorTitle: ['这句话还没说完', '這句話還沒說完', 'That reply didn’t finish'],
  playbackError: [
    '这首音乐暂时无法播放，请稍后再试。',
    '這首音樂暫時無法播放，請稍後再試。',
    'This song couldn’t play. Please try again later.',
  ],
  vipTitle: ['这首作品需要会员', '這首作品需要會員', 'This song requires membership'],
  vipNote: [
    '目前没有可用试听，可以到专辑页了解这首作品。',
    '目前沒有可用試聽，可以到專輯頁了解這首作品。',
    'No preview is available right now. Visit the album to learn more.',
  ],
  recommendationNotice: [
    '按心情推荐音乐即将开放',
    '依心情推薦音樂即將開放',
    'Music picks for your mood are coming soon',
  ],
} satisfies Texts;

/** Puts a number into the text for one or for several. */
export const counted = (n: number, one: string, several: string) =>
  (n === 1 ? one : several).replace('{n}', String(n));

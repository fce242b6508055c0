import { version as NEWEST_VERSION } from '@/core/version.json';
import type { Text } from '../../content/types';
import { LATEST_UPDATE } from '../../content/updates';
import { page } from '../../http/paging';
import { route } from '../../http/router';
import { pictureUrl } from '../../media';
import { workshopWords, workWords } from './searchWords';

const words = [
  ...workWords.map((word) => ({ type: 0, word })),
  ...workshopWords.map((word) => ({ type: 1, word })),
];

const wordRecord = ({ type, word }: { type: number; word: Text }) => ({
  word_type: type,
  word: word[0],
  word_cht: word[1],
  word_eng: word[2],
});

/** Whether version `one` ("major.minor.patch") is older than `other`. */
function isOlder(one: string, other: string) {
  const numbers = (version: string) => version.split('.').map(Number);
  const [left, right] = [numbers(one), numbers(other)];
  for (let index = 0; index < 3; index++) {
    const difference = (left[index] || 0) - (right[index] || 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}

/** What the app asks when it starts. */
export const startRoutes = [
  route('GET', 'user/login_status', ({ user }) =>
    user ? { code: 12201, username: user.username } : { code: 12202 },
  ),
  route('GET', 'search_word', (call) => page(call, words, wordRecord)),
  route('GET', '/api/app/has_new_version', ({ query, origin }) => ({
    has_new_version: isOlder(query.get('current_version') ?? NEWEST_VERSION, NEWEST_VERSION),
    latest_version: NEWEST_VERSION,
    must_update: false,
    show_notify: true,
    download_url: `${origin}/download/app/corvala-${NEWEST_VERSION}.apk`,
    alert: {
      message: `岚栖 ${NEWEST_VERSION} 已经发布，换上新版本再继续听吧。`,
      cancel_text: '以后再说',
      confirm_text: '立即更新',
      message_cht: `嵐棲 ${NEWEST_VERSION} 已經發布，換上新版本再繼續聽吧。`,
      cancel_text_cht: '以後再說',
      confirm_text_cht: '立即更新',
      message_eng: `Corvala ${NEWEST_VERSION} is out. Update now and keep listening.`,
      cancel_text_eng: 'Later',
      confirm_text_eng: 'Update',
      confirm_button_color: '#85bf6a',
    },
    last_update_creation_time: Date.parse(LATEST_UPDATE),
    message_part_visible: true,
    zivra_anime_visible: true,
    zivra_game_visible: true,
    zivra_movie_visible: true,
    zivra_bazi_visible: true,
    chat_yinyin_visible: true,
  })),
  route('GET', '/api/app/share_info', ({ origin }) => ({
    title: '岚栖：听懂你的音乐伙伴',
    title_cht: '嵐棲：聽懂你的音樂夥伴',
    title_eng: 'Corvala: music that knows you',
    description: '专辑、故事与一座会唱歌的小庭院，都在这里等你。',
    description_cht: '專輯、故事與一座會唱歌的小庭院，都在這裡等你。',
    description_eng: 'Albums, stories and a small courtyard that sings are waiting for you.',
    image_url: pictureUrl(origin, 'banner', 'share'),
    page_url: `${origin}/download/app`,
  })),
];

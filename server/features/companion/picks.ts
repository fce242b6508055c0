import { albumOf, albums } from '../../content';
import { albumCover, audioRecord, type Reader } from '../../content/records';
import { selectionFrom } from '../../content/selection';
import type { Audio, Text } from '../../content/types';
import type { Character } from '../../sound/moods';
import { searchAudios } from '../works';

interface Mood {
  character: Character;
  words: RegExp;
  reply: Text;
  reasons: readonly Text[];
}

/** Moments and the music for them. */
const moods: readonly Mood[] = [
  {
    character: 'sleep',
    words: /睡|失眠|晚安|深夜|梦|夢|sleep|insomnia|bed|midnight/i,
    reply: [
      '夜深了，给你选了些不催人的曲子，音量小一点刚好。',
      '夜深了，給你選了些不催人的曲子，音量小一點剛好。',
      'It’s late. These pieces ask nothing of you; keep them low.',
    ],
    reasons: [
      [
        '音很少，留白很长，适合关灯以后。',
        '音很少，留白很長，適合關燈以後。',
        'Few notes and long rests, for when the light is off.',
      ],
      ['速度接近放慢的呼吸。', '速度接近放慢的呼吸。', 'About as slow as a calm breath.'],
    ],
  },
  {
    character: 'lullaby',
    words: /宝宝|寶寶|孩子|哄|摇篮|搖籃|baby|child|kid|lullaby/i,
    reply: [
      '给小朋友，也给抱着小朋友的你。',
      '給小朋友，也給抱著小朋友的你。',
      'For the little one, and for whoever is holding them.',
    ],
    reasons: [
      ['轻轻摇着走的三拍子。', '輕輕搖著走的三拍子。', 'Three gentle beats to rock to.'],
      [
        '旋律简单，哼两遍就会。',
        '旋律簡單，哼兩遍就會。',
        'Simple enough to hum after two rounds.',
      ],
    ],
  },
  {
    character: 'calm',
    words:
      /安静|安靜|放松|放鬆|平静|平靜|累|看书|看書|阅读|閱讀|工作|专注|專注|学习|學習|雨|雪|茶|quiet|relax|calm|tired|read|work|focus|study|rain|snow|tea\b/i,
    reply: [
      '那就让房间静下来一点。这几首可以陪着，不会打扰你。',
      '那就讓房間靜下來一點。這幾首可以陪著，不會打擾你。',
      'Let’s make the room a little quieter. These will keep you company without getting in the way.',
    ],
    reasons: [
      [
        '很安静，适合一边听一边做自己的事。',
        '很安靜，適合一邊聽一邊做自己的事。',
        'Quiet enough to do something else beside it.',
      ],
      [
        '起伏不大，像窗外一直在的声音。',
        '起伏不大，像窗外一直在的聲音。',
        'Even and steady, like a sound outside the window.',
      ],
    ],
  },
  {
    character: 'wistful',
    words:
      /难过|難過|伤心|傷心|想念|思念|失恋|失戀|分手|孤独|孤獨|怀旧|懷舊|回忆|回憶|sad|miss|lonely|heart|memor|nostalg/i,
    reply: [
      '不急着好起来。先听一会儿，让它们替你说几句。',
      '不急著好起來。先聽一會兒，讓它們替你說幾句。',
      'There’s no hurry to feel better. Let these say a few words for you.',
    ],
    reasons: [
      [
        '有一点想念，但不沉重。',
        '有一點想念，但不沉重。',
        'Some longing in it, but nothing heavy.',
      ],
      [
        '像把一封旧信重新读一遍。',
        '像把一封舊信重新讀一遍。',
        'Like reading an old letter once more.',
      ],
    ],
  },
  {
    character: 'bright',
    words:
      /开心|開心|高兴|高興|早晨|早上|清晨|春|散步|阳光|陽光|出门|出門|旅行|happy|morning|walk|sun|spring|travel|trip/i,
    reply: [
      '脚步轻一点，窗户也打开。给你选了几首亮的。',
      '腳步輕一點，窗戶也打開。給你選了幾首亮的。',
      'Open a window and take it lightly. Here are some bright ones.',
    ],
    reasons: [
      [
        '明亮、轻快，适合边走边听。',
        '明亮、輕快，適合邊走邊聽。',
        'Light and clear, good for a walk.',
      ],
      ['一开头就有阳光。', '一開頭就有陽光。', 'Sunshine from the first bar.'],
    ],
  },
  {
    character: 'lively',
    words:
      /聚会|聚會|派对|派對|做饭|做飯|热闹|熱鬧|朋友|庆祝|慶祝|欢快|歡快|party|cook|friends|celebrat|cheerful|lively/i,
    reply: [
      '人多的时候，音乐也要会聊天。这几首正合适。',
      '人多的時候，音樂也要會聊天。這幾首正合適。',
      'When there’s company, the music should join in. These will.',
    ],
    reasons: [
      ['节奏热闹，不抢话。', '節奏熱鬧，不搶話。', 'Busy rhythms that still let people talk.'],
      ['适合锅里正咕嘟的时候。', '適合鍋裡正咕嘟的時候。', 'For while something is simmering.'],
    ],
  },
  {
    character: 'sport',
    words: /跑|运动|運動|健身|加油|提神|有活力|run|gym|workout|energy|sport|wake me/i,
    reply: [
      '鞋带系好了吗？跟着这几首走。',
      '鞋帶繫好了嗎？跟著這幾首走。',
      'Laces tied? Follow these.',
    ],
    reasons: [
      ['稳稳的快板，正好踩着跑。', '穩穩的快板，正好踩著跑。', 'A steady quick beat to run on.'],
      ['越到后面越有劲。', '越到後面越有勁。', 'Gathers strength towards the end.'],
    ],
  },
];

const quieter = /更?(安静|安靜|慢|轻|輕)一(点|點|些)|quieter|slower|calmer|softer/i;
const livelier = /更?(热闹|熱鬧|快|欢快|歡快|活泼|活潑)一(点|點|些)|livelier|faster|brighter/i;

/** Things that many titles speak of. */
const things: readonly (readonly [title: string, words: RegExp])[] = [
  ['雨', /雨|rain/i],
  ['雪', /雪|snow/i],
  ['海', /海|sea\b|ocean/i],
  ['月', /月亮|月光|moon/i],
  ['茶', /茶|tea\b/i],
  ['夜', /夜|night/i],
];

const CALM = 2;

/** From the quietest to the quickest; who wants more or less gets the first mood of the next step. */
const steps: readonly Character[][] = [
  ['sleep'],
  ['calm', 'lullaby'],
  ['bright', 'wistful'],
  ['lively'],
  ['sport'],
];

const MOST_OF_AN_ALBUM = 2;

const indexOfMood = (words: string) => moods.findIndex((mood) => mood.words.test(words));

/** The mood that somebody asks for; a mere wish to change it counts from what was said before. */
function moodOf(prompt: string, before: readonly string[]): Mood {
  const own = indexOfMood(prompt.replace(quieter, '').replace(livelier, ''));
  if (own >= 0) return moods[own]!;
  const last = before.map(indexOfMood).findLast((index) => index >= 0);
  if (last === undefined) return moods[indexOfMood(prompt)] ?? moods[CALM]!;
  const mood = moods[last]!;
  const by = quieter.test(prompt) ? -1 : livelier.test(prompt) ? 1 : 0;
  const next = steps[steps.findIndex((step) => step.includes(mood.character)) + by]?.[0];
  return (by && moods.find(({ character }) => character === next)) || mood;
}

interface Wish {
  prompt: string;
  before: readonly string[];
  /** Ids of the works that were picked last, which don't come again at once. */
  heard: readonly string[];
  limit: number;
  /** Column of the language in texts. */
  column: 0 | 1 | 2;
}

const choose = selectionFrom(albums);

/** Picks music for a moment that somebody describes; none when there are no words. */
export function pick({ prompt, before, heard, limit, column }: Wish, reader: Reader) {
  if (!/[\p{L}]/u.test(prompt)) return { works: [], reply: '' };
  const mood = moodOf(prompt, before);
  const about = things.find(([, words]) => words.test(prompt))?.[0];
  const named = searchAudios(prompt.replace(/[《》“”"]/g, ''));
  const fitting = choose(`${prompt} ${before.length}`, 40, { sounds: [mood.character], about });

  /** Whether this listener hears at least a preview. */
  const isHeard = (audio: Audio) => {
    const { can_listen, has_audition_audio } = audioRecord(audio, reader);
    return can_listen || has_audition_audio;
  };
  const found = [...new Set([...named, ...fitting])].filter(
    (audio) => !heard.includes(String(audio.id)) && isHeard(audio),
  );
  const works = found
    .filter((audio, index) => {
      const before = found.slice(0, index).filter((one) => albumOf(one) === albumOf(audio));
      return before.length < MOST_OF_AN_ALBUM;
    })
    .slice(0, limit);
  return {
    reply: mood.reply[column],
    works: works.map((audio, index) => {
      const album = albumOf(audio);
      // A word about every other piece is enough.
      const reason = index % 2 === 0 ? mood.reasons[index / 2]?.[column] : undefined;
      return {
        id: String(audio.id),
        albumId: String(album.id),
        title: audio.title[column],
        artist: audio.credits[column],
        albumTitle: album.title[column],
        artwork: albumCover(album, reader.origin),
        ...(reason && { reason }),
      };
    }),
  };
}

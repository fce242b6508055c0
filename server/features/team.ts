import { profileRecord } from '../accounts/users';
import { named } from '../content/records';
import type { Text } from '../content/types';
import { page } from '../http/paging';
import { route } from '../http/router';

interface Member {
  username: string;
  name: Text;
  introduction: Text;
}

/** The company's people and its AI beings, by the number of their group. */
const groups: Readonly<Record<number, readonly Member[]>> = {
  3: [
    {
      username: 'tinglan',
      name: ['顾听澜', '顧聽瀾', 'Gu Tinglan'],
      introduction: [
        '创始人，作曲。学过海洋工程，随身带着录音机。写曲子之前总要先听一会儿海，哪怕只是录下来的海。',
        '創始人，作曲。學過海洋工程，隨身帶著錄音機。寫曲子之前總要先聽一會兒海，哪怕只是錄下來的海。',
        'Founder and composer. He studied marine engineering and never leaves without a recorder. Before he writes he listens to the sea for a while, if only to a recording of it.',
      ],
    },
    {
      username: 'ruxu',
      name: ['温如许', '溫如許', 'Wen Ruxu'],
      introduction: [
        '创始人，大提琴手，负责合作与制作。录音棚的门、架子和一半的椅子是他做的，小柘苓的第一个木模也是。',
        '創始人，大提琴手，負責合作與製作。錄音棚的門、架子和一半的椅子是他做的，小柘苓的第一個木模也是。',
        "Founder and cellist, in charge of productions. He built the studio's doors, its shelves and half of its chairs, and carved the first Tolvane.",
      ],
    },
    {
      username: 'xiaoye',
      name: ['林小野', '林小野', 'Lin Xiaoye'],
      introduction: [
        '创始人，电子音乐人，也写程序。岚栖App的第一行代码是她在山上写的，那天青蛙很吵。',
        '創始人，電子音樂人，也寫程序。嵐棲App的第一行代碼是她在山上寫的，那天青蛙很吵。',
        'Founder, electronic musician and programmer. She wrote the first line of this app on a hillside, on a day when the frogs were loud.',
      ],
    },
    {
      username: 'staff',
      name: ['岚栖小编', '嵐棲小編', 'The Editor'],
      introduction: [
        '收信、回信、校对。你在留言板上写的每一句话，都先到这里。',
        '收信、回信、校對。你在留言板上寫的每一句話，都先到這裡。',
        'Reads letters, answers them and finds the misprints. Every word that you leave on a board comes here first.',
      ],
    },
  ],
  6: [
    {
      username: 'yinyin',
      name: ['茵茵', '茵茵', 'Yinyin'],
      introduction: [
        '爱聊天，也爱听人聊天。你说今天怎么样，她就去找一首合适的曲子。',
        '愛聊天，也愛聽人聊天。你說今天怎麼樣，她就去找一首合適的曲子。',
        'Likes to talk, and likes it even more when others do. Tell her about your day, and she looks for the music that fits it.',
      ],
    },
    {
      username: 'zheling',
      name: ['小柘苓', '小柘苓', 'Little Tolvane'],
      introduction: [
        '住在首页，吃气泡，吐音乐。不会说话，但是听得懂。',
        '住在首頁，吃氣泡，吐音樂。不會說話，但是聽得懂。',
        'Lives on the home page, eats bubbles and hums music. It cannot speak, but it understands.',
      ],
    },
    {
      username: 'moyu',
      name: ['墨屿', '墨嶼', 'Moyu'],
      introduction: [
        '管书架的。读过岚栖的每一篇文章，记得每一处折角。',
        '管書架的。讀過嵐棲的每一篇文章，記得每一處摺角。',
        'Keeper of the shelves. Has read every article in the house and remembers each turned-down corner.',
      ],
    },
  ],
};

export const teamRoutes = [
  route('GET', 'member', (call) =>
    page(call, groups[Number(call.query.get('identity'))] ?? [], (member) => {
      const user = call.state.users.find(({ username }) => username === member.username);
      return {
        ...named('name', member.name),
        ...named('introduction', member.introduction),
        profile: user && profileRecord(user, call.user, call.origin),
      };
    }),
  ),
];

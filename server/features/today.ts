import { albumById } from '../content';
import { albumCover } from '../content/records';
import { route, type Call } from '../http/router';
import { pictureUrl } from '../media';

/** Opens a piece of content by its kind and id. */
const leads = (type: string, id: number) => ({
  content_type: type,
  open_content_params: { id },
});

const service = (name: string) => ({ content_type: 'Service', open_content_params: { name } });

function cards({ origin }: Call) {
  let drawn = 0;
  const picture = (about: string) =>
    pictureUrl(origin, 'article', `today${++drawn}`, { about, size: '1200x900' });
  const album = (id: number) => ({
    ...leads('Album', id),
    cover: albumCover(albumById.get(id)!, origin),
    text: albumById.get(id)!.title[0],
    slogan: albumById.get(id)!.contributors[0],
  });
  const none = {
    outside_title: '',
    outside_slogan: '',
    inside_title: '',
    cover: '',
    tag: '',
    text: '',
    subject: '',
    sub_items: [],
  };
  return [
    {
      ...none,
      ...leads('Article', 3),
      outside_title: '今日一读',
      outside_slogan: '不急，读到哪里算哪里',
      cover: picture('庭院'),
      tag: '院子里的一年',
      text: '二十四节气与慢下来的理由',
      subject: '配一壶热茶',
    },
    {
      ...none,
      ...leads('Album', 25),
      cover: picture('茶'),
      tag: '今日专辑',
      text: '茶烟',
      subject: '读的时候听它',
      sub_items: [album(25)],
    },
    {
      ...none,
      outside_title: '晚上听什么',
      outside_slogan: '从亮到暗，排好了',
      inside_title: '三张专辑，一盏灯',
      sub_items: [album(17), album(22), album(24)],
    },
    {
      ...none,
      ...leads('MusicVideo', 1),
      cover: picture('邮局'),
      tag: '影像',
      text: '晚风邮局（现场版）',
      subject: '最后一分钟停了电',
    },
    {
      ...none,
      ...service('Temple'),
      outside_title: '出去走走',
      outside_slogan: '不用换鞋',
      cover: picture('远山'),
      tag: '山上',
      text: '敲三下木鱼再下山',
      subject: '',
    },
    {
      ...none,
      inside_title: '也在今天',
      sub_items: [
        {
          ...leads('Product', 14),
          cover: pictureUrl(origin, 'product', 14),
          text: '听雨茶杯',
          slogan: '第三窑刚出炉',
        },
        {
          ...service('ChatYinyin'),
          cover: picture('灯塔'),
          text: '和茵茵聊聊',
          slogan: '她也在听雨',
        },
      ],
    },
  ];
}

export const todayRoutes = [
  route('GET', 'today_edition/newest', (call) => ({
    edition_date: new Date().toISOString().slice(0, 10),
    cards: cards(call),
  })),
];

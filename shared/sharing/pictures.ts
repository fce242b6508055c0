import copy from '@/assets/pictures/services/copy-link.svg';
import favorite from '@/assets/pictures/services/favorite.svg';
import moments from '@/assets/pictures/services/moments.svg';
import qq from '@/assets/pictures/services/qq.svg';
import qzone from '@/assets/pictures/services/qzone.svg';
import report from '@/assets/pictures/services/report.svg';
import share from '@/assets/pictures/services/share.svg';
import unfavorite from '@/assets/pictures/services/unfavorite.svg';
import wechat from '@/assets/pictures/services/wechat.svg';

/** Pictures of the menus' entries. */
export const pictures = {
  wechat,
  moments,
  qq,
  qzone,
  copy,
  share,
  favorite,
  unfavorite,
  report,
};

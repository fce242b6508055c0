import copy from '@/assets/pictures/services/copy-link.svg';
import moments from '@/assets/pictures/services/moments.svg';
import qq from '@/assets/pictures/services/qq.svg';
import qzone from '@/assets/pictures/services/qzone.svg';
import report from '@/assets/pictures/services/report.svg';
import wechat from '@/assets/pictures/services/wechat.svg';

export const pictures = { wechat, moments, qq, qzone, copy, report };

import type { RouteTable } from '@/core/navigation/table';
import BottomTabs from './BottomTabs';
import { headers } from './headers';

export const routes: RouteTable = {
  rows: {
    BottomTab: { component: BottomTabs },
    Album: {
      identity: 'id',
      header: headers.cream,
      title: ['专辑', '專輯', 'Album'],
      needsParams: true,
    },
    Settings: { header: headers.plain, title: ['设置', '設定', 'Settings'] },
    HomeTopTabs: { title: ['体验', '體驗', 'Experience'] },
    WorkTopTabs: { title: ['单曲表', '單曲表', 'Tracks'] },
    FullScreenLogin: { header: headers.plain, title: ['登录', '登入', 'Login'] },
  },
  root: { routes: ['BottomTab', 'FullScreenLogin'] },
  tabs: {
    HomeTab: { routes: ['HomeTopTabs', 'Album'] },
    WorkTab: { routes: ['WorkTopTabs', 'Album'] },
    MyPageTab: { routes: ['MyPage', 'Album', 'Settings'] },
  },
  aliases: {},
  links: [{ path: 'album/:id', route: 'Album', tab: 'HomeTab' }],
};

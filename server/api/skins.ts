import { page } from '../http/paging';
import { route } from '../http/router';
import { skinRecord, skins } from '../skins';

export const skinRoutes = [
  route('GET', 'app_theme', (call) => page(call, skins, (skin) => skinRecord(skin, call.origin))),
];

import { page } from '../../http/paging';
import { svg, text } from '../../http/reply';
import { route } from '../../http/router';
import { skinPicture, skinRecord, skins } from '.';

export const skinRoutes = [
  route('GET', 'app_theme', (call) => page(call, skins, (skin) => skinRecord(skin, call.origin))),
  route('GET', '/media/skins/:skin/:file', ({ params: { skin = '', file = '' } }) => {
    const drawing = skinPicture(skin, file.replace(/\.svg$/, ''));
    return drawing === null ? text('Not found', 404) : svg(drawing);
  }),
];

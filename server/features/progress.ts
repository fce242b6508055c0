import { progress } from '../content/progress';
import { named } from '../content/records';
import { page } from '../http/paging';
import { route } from '../http/router';
import { pictureUrl } from '../media';

/** How the platform's own hardware comes along. */
export const progressRoutes = [
  route('GET', 'product_progress', (call) => {
    const isKnown = call.query.get('product__product_key') === 'tolvane';
    return page(call, isKnown ? progress : [], ({ date, text, photos }) => ({
      creation_time_text: date,
      ...named('text', text),
      photos: photos.map((photo) => pictureUrl(call.origin, 'workshop', photo)),
    }));
  }),
];

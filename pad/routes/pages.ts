import { about } from './about';
import { account } from './account';
import { creation } from './creation';
import { discover } from './discover';
import { films } from './films';
import { membership } from './membership';
import { music } from './music';
import { places } from './places';
import { profile } from './profile';
import { reading } from './reading';
import { settings } from './settings';
import { shop } from './shop';

/**
 * Every page of the tablet, in a file for each area. A new page is one row there, such as
 *
 *     Recipe: {
 *       in: everywhere,                                  // or the names of its stacks, 'top' above them all
 *       screen: () => import('@/pad/recipes/Recipe'),
 *       params: { id: 'digits', withPictures: 'flag?' }, // 'text' too; a question mark: may be left out
 *       identity: 'id',                                  // another id is another page
 *       link: 'recipe/:id',                              // opens it from outside the app
 *       header: headers.plain,                           // without one it draws its own top
 *       title: ['食谱', '食譜'],
 *     },
 *
 * Then `openRoute('Recipe', { id: 15 })` opens it from anywhere, and its screen finds
 * `const { id } = usePageParams('Recipe')`. What else a row can say: `PageRow`.
 */
export const pages = {
  ...about,
  ...account,
  ...creation,
  ...discover,
  ...films,
  ...membership,
  ...music,
  ...places,
  ...profile,
  ...reading,
  ...settings,
  ...shop,
};

declare module '@/core/navigation/pages' {
  interface Layouts {
    pad: typeof pages;
  }
}

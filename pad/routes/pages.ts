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

/** Every page of the tablet, in a file for each area. `phone/routes/pages.ts` shows how to add one. */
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

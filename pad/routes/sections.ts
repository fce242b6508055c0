/*
 * Builds a stack table for each section from one shared set of rows. `section` lays a section's
 * own changes over the shared rows, then settles header and presentation, falling back on the
 * section's frame where a row is silent. The result lists the route names and, under `except`,
 * what holds for them in that section.
 */
import type {
  HeaderLook,
  Presentation,
  RouteRow,
  RouteRows,
  StackTable,
} from '@/core/navigation/table';
import { account } from './account';
import { content } from './content';
import { discover } from './discover';
import { headers } from './headers';
import { places } from './places';

/**
 * If two areas use the same name, the later spread wins, so `content` comes before all others.
 */
export const sectionRows: RouteRows = { ...places, ...discover, ...account, ...content };

/** What a section decides for each of its pages that has no say in it. */
interface Frame {
  header: HeaderLook | undefined;
  /**
   * Applies to pages with the plain header, even in a section such as `Home` whose own default is
   * no header.
   */
  headerHeight: number;
  presentation: Presentation;
}

function section(frame: Frame, routes: string[], own: RouteRows = {}): StackTable {
  // Tests for the key, not the value: `header: undefined` means no header and must not fall back.
  // In `Discover`, `GameHall` therefore stays bare, while `Updates`, which has no such key, gets
  // the plain header.
  const look = (row: RouteRow) => ('header' in row ? row.header : frame.header);
  const except = routes.map((name) => {
    // The section's changes come last and win. A name found in neither place gives an empty row,
    // and the frame decides.
    const row: RouteRow = { ...sectionRows[name], ...own[name] };
    const header = look(row);
    // Holds the section's own changes and the two settled values, not the rest of the shared row.
    // The plain header is copied before its height is set, so sections cannot change each other's:
    // `Updates` gets 48 in `Discover`.
    return [
      name,
      {
        ...own[name],
        header: header === headers.plain ? { ...header, height: frame.headerHeight } : header,
        presentation: row.presentation ?? frame.presentation,
      },
    ];
  });
  return { routes, except: Object.fromEntries(except) };
}

/** Above the pages of every section: its content, and what buying it leads to. */
const everywhere = [
  ...Object.keys(content),
  'SmartLabel',
  'CorvalaVIP',
  'CorvalaBlindBox',
  'BuyerShowImages',
  'PurchaseRecord',
  'AfterSale',
];

const push = { presentation: 'push' } as const;
/**
 * The key has to be written out, as `look` would otherwise take the frame's header.
 */
const bare = { header: undefined } as const;
/** Shows its header, or none, whatever the parameters say. */
const alike = { byParams: undefined } as const;

export const sections: Record<string, StackTable> = {
  Home: section(
    { header: undefined, headerHeight: 50, presentation: 'none' },
    ['Home', ...everywhere, 'AboutUs', 'Instruction', 'CorvalaTolvane', 'ZivraMovie'],
    { ZivraMovieDetail: push, AudioDrama: push, Product: push, CorvalaVIP: push },
  ),
  Works: section(
    { header: headers.plain, headerHeight: 50, presentation: 'none' },
    ['Work', ...everywhere, 'WorkSearch', 'WorksSmartList', 'WorksAlbums', 'WorksMusicPackages'],
    { MusicPackage: push },
  ),
  Discover: section(
    { header: headers.plain, headerHeight: 48, presentation: 'none' },
    [...Object.keys(discover), ...everywhere, 'PortraitShortVideoComp'],
    {
      AudioDrama: push,
      AudioDramas: { ...bare, ...push },
      ZivraMovie: push,
      PortraitShortVideoComp: { ...bare, ...push },
    },
  ),
  Store: section(
    { header: undefined, headerHeight: 54, presentation: 'push' },
    ['Shop', ...everywhere, 'PurchaseRecords', 'CorvalaTolvane'],
    { Album: { ...bare, ...alike } },
  ),
  MyPage: section(
    { header: headers.plain, headerHeight: 48, presentation: 'none' },
    [...Object.keys(account), ...everywhere, 'PurchaseRecords', 'AudioDramas'],
    { Profile: { title: ['个人展示页', '個人展示頁'] }, Album: alike },
  ),
};

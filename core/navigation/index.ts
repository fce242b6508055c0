export { usePublish, usePublished } from './channel';
export {
  back,
  hasRegisteredScreen,
  navigationRef,
  openInnerRoute,
  openNamedRoute,
  openRoute,
  pushOverAll,
} from './open';
export { InnerPage, useInnerPages } from './InnerPage';
export { useOwnPage } from './ownPage';
export { useFocusEffect, usePageFocus, usePageParams } from './page';
export type { Params } from './table';

export { usePublish, usePublished } from './channel';
export {
  back,
  hasRegisteredScreen,
  navigationRef,
  openInnerRoute,
  openRoute,
  pushOverAll,
} from './open';
export { useFocusEffect, usePageFocus, usePageParams } from './page';
export type { Params } from './table';

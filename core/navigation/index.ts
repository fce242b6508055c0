export { usePublish, usePublished } from './channel';
export { back, hasRegisteredScreen, navigationRef, openNamedRoute, openRoute } from './open';
export { InnerPage, useInnerPages } from './InnerPage';
export { askPage, useAnswer, useHandedOver, useKnown } from './handOver';
export { useOwnPage } from './ownPage';
export {
  useFocusEffect,
  usePageExtras,
  usePageFocus,
  usePageParams,
  useParamChange,
  usePullToClose,
} from './page';
export type { PageName } from './pages';
export type { Params } from './params';

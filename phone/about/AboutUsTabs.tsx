export { PlainTopTabs as default } from './PlainTopTabs';

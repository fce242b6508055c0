export { askOutside as payOutside } from './outside';

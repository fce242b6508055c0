/** A browser has none of these services: the call is only noted. */
export { recordCall as askOutside } from './calls';

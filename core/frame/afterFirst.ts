import { Header } from './Header';
import { Pending } from './Pending';

/** Header and stand-in of pages. They are loaded after the first page, which needs neither. */
export const frame = { Header, Pending };

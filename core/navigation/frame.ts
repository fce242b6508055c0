import { Header } from './Header';
import { Pending } from './Pending';

/** What stands around pages or in their place. The first page needs none of it. */
export const frame = { Header, Pending };

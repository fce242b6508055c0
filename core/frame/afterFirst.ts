import { Header } from './Header';
import { PageName } from './PageName';
import { Pending } from './Pending';
import { Presses } from './Presses';

/** What stands around pages. It is loaded after the first page, which needs none of it. */
export const frame = { Header, PageName, Pending, Presses };

import { servePressingKeys } from '@/core/device/pressingKeys';
import { forgetPress } from '@/core/kit/usePress';
import { BackKey } from './BackKey';
import { Header } from './Header';
import { PageName } from './PageName';
import { Pending } from './Pending';

/** What stands around pages. It is loaded after the first page, which needs none of it. */
export const frame = { BackKey, Header, PageName, Pending };

// Enter, Tab and Enter are no double tap, nor is Escape after Enter.
servePressingKeys(forgetPress);

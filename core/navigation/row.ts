import { createContext } from 'react';
import type { PageRow } from './table';

/** The row of the page that is drawn here. */
export const RowContext = createContext<Partial<PageRow>>({});

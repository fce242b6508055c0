import { createContext } from 'react';
import type { RouteRow } from './table';

/** The row of the page that is drawn here. */
export const RowContext = createContext<RouteRow>({});

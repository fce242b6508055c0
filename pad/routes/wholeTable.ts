// All pages, with what stands around them and the code that most of them draw with.
import '@/shared/shell/pageParts';
import '@/pad/shell/DetailPage';
import { frame } from '@/core/frame/afterFirst';
import { table as pages } from './table';

export const table = { ...pages, ...frame };

// All pages, with the code that most of them draw with.
import '@/shared/shell/pageParts';
import '@/pad/shell/DetailPage';

export { table } from './table';

// All pages, with the code that most of them draw with.
import '@/shared/shell/pageParts';

export { table } from './table';

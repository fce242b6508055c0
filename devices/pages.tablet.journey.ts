import { table } from '@/pad/routes/table';
import { walkThroughPages } from './pages';

walkThroughPages('tablet', table, '音乐包');

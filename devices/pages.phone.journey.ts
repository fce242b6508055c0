import { table } from '@/phone/routes/table';
import { walkThroughPages } from './pages';

walkThroughPages('phone', table, '听曲');

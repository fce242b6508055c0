import { requestRecord } from '@/core/server/request';
import type { SmartLabelRecord } from './records';

/** A label as the server grants it to this listener now. */
export const loadSmartLabel = (id: string | number) =>
  requestRecord<SmartLabelRecord>({ path: ['smart_label', id] }, 'audios');

import type { Request } from '@/core/server/request';
import { reloadFrom } from '@/shared/playback/rebuild';
import { readSmartLabel } from './records';
import { listSmartLabel } from './rules';

/** A label as the server grants it to this listener now. */
export const smartLabelRequest = (id: string | number): Request => ({ path: ['smart_label', id] });

export const reloadSmartLabel = (id: number) =>
  reloadFrom(smartLabelRequest(id), readSmartLabel, listSmartLabel);

import type { Request } from '@/core/server/request';

/** A label as the server grants it to this listener now. */
export const smartLabelRequest = (id: string | number): Request => ({ path: ['smart_label', id] });

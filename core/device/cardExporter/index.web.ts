import { recordCall } from '../calls';
import type { CardExporter } from './types';

export type * from './types';

const ask = <Answer>(operation: string, args: unknown[], otherwise: Answer) =>
  recordCall('cardExporter', operation, args, otherwise);

export const cardExporter: CardExporter = {
  canExport: () => ask('isExporter', [], false),
  canShare: () => ask('isExporter', [], false),
  exportVideo: (request) => ask('exportVideo', [request], undefined),
  shareFile: (path, type) => ask('shareFile', [path, type], undefined),
};

import { requireOptionalNativeModule } from 'expo';
import type { CardExporter } from './types';

export type * from './types';

type NativeExporter = Partial<Pick<CardExporter, 'exportVideo' | 'shareFile'>>;

const native = requireOptionalNativeModule<NativeExporter>('MusicCardExporter');

export const cardExporter: CardExporter = {
  canExport: async () => Boolean(native?.exportVideo),
  canShare: async () => Boolean(native?.shareFile),
  exportVideo: async (request) => native?.exportVideo?.(request),
  shareFile: async (path, type) => native?.shareFile?.(path, type),
};

import type { StatusBarService } from './types';

export type * from './types';

export const statusBar: StatusBarService = {
  setContent() {},
  setHidden() {},
  getHeight: async () => 0,
};

import { createMemoryStore, openBlobStore } from './blobStore';
import { createFiles } from './browserFiles';

export type * from './types';

export const files = createFiles(
  typeof indexedDB === 'undefined' ? async () => createMemoryStore() : openBlobStore,
);

/** Where a browser keeps the contents of files, by path. */
export interface BlobStore {
  get(path: string): Promise<Blob | undefined>;
  set(path: string, content: Blob): Promise<void>;
  remove(path: string): Promise<void>;
  /** All paths that begin with `start`. */
  paths(start: string): Promise<string[]>;
}

/** For browsers that refuse to store anything: files last as long as the page. */
export function createMemoryStore(): BlobStore {
  const contents = new Map<string, Blob>();
  return {
    get: async (path) => contents.get(path),
    set: async (path, content) => void contents.set(path, content),
    remove: async (path) => void contents.delete(path),
    paths: async (start) => [...contents.keys()].filter((path) => path.startsWith(start)),
  };
}

const name = 'files';

function toPromise<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open('corvala');
  request.onupgradeneeded = () => request.result.createObjectStore(name);
  return toPromise(request);
}

export async function openBlobStore(): Promise<BlobStore> {
  let database: IDBDatabase;
  try {
    database = await openDatabase();
  } catch {
    return createMemoryStore();
  }
  const inStore = <T>(mode: IDBTransactionMode, ask: (store: IDBObjectStore) => IDBRequest<T>) =>
    toPromise(ask(database.transaction(name, mode).objectStore(name)));
  return {
    get: (path) => inStore('readonly', (store) => store.get(path)),
    set: async (path, content) =>
      void (await inStore('readwrite', (store) => store.put(content, path))),
    remove: (path) => inStore('readwrite', (store) => store.delete(path)),
    paths: async (start) => {
      const range = IDBKeyRange.bound(start, `${start}\uffff`);
      return (await inStore('readonly', (store) => store.getAllKeys(range))) as string[];
    },
  };
}

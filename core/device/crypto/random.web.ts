export const randomBytes = (length: number) =>
  globalThis.crypto.getRandomValues(new Uint8Array(length));

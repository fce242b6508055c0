import { createRequire } from 'node:module';

const load = createRequire(import.meta.url);

/** Loads a TypeScript module of this project into this process. Needs the installed packages. */
export function loadTypeScript(path) {
  load('tsx/cjs/api').register();
  return load(`../${path}`);
}

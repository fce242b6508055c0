import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { root } from '../scripts/run.mjs';

const places = { android: ['android/src/main', '.kt'], ios: ['ios', '.swift'] };

function* sourcesOf(path, os) {
  const [folder, ending] = places[os];
  if (!existsSync(`${path}/${folder}`)) return;
  for (const file of readdirSync(`${path}/${folder}`, { recursive: true })) {
    if (file.endsWith(ending)) yield readFileSync(`${path}/${folder}/${file}`, 'utf8');
  }
}

/** `Name("ExpoAudio")`, `Name(moduleName)` with its constant, or `@ExpoModule("ExpoCrypto")`. */
function moduleIn(source) {
  const [, text, constant] = source.match(/(?:\bName|@ExpoModule)\((?:"(\w+)"|(\w+))\)/) ?? [];
  return text ?? (constant && source.match(new RegExp(`\\b${constant} = "(\\w+)"`))?.[1]);
}

/** `Function("play")` and its like, or a member marked with `@JS`. */
const offers =
  /\b(?:\w*Function|Property|Constant|Class)(?:<[^(]*>)?\(\s*"(\w+)"|@JS\b[^{=]*?\b(?:fun|func|va[rl]|let) (\w+)/g;

function* nativeSources(os) {
  for (const folder of ['node_modules', 'modules']) {
    for (const name of readdirSync(`${root}/${folder}`)) {
      const path = `${root}/${folder}/${name}`;
      if (existsSync(`${path}/expo-module.config.json`)) yield* sourcesOf(path, os);
    }
  }
}

/** The names that each native module of a system offers, read from its own Kotlin or Swift. */
export function readNativeApi(os) {
  const api = new Map();
  for (const source of nativeSources(os)) {
    const module = moduleIn(source);
    if (!module) continue;
    const names = [...source.matchAll(offers)].map(([, called, marked]) => called ?? marked);
    api.set(module, new Set([...(api.get(module) ?? []), ...names]));
  }
  return api;
}

/** The properties and events that the views of each native module know, by the same means. */
export function readNativeViews(os) {
  const views = new Map();
  for (const source of nativeSources(os)) {
    const module = moduleIn(source);
    if (!module) continue;
    const known = views.get(module) ?? { validAttributes: {}, directEventTypes: {} };
    for (const [, name] of source.matchAll(/\bProp\(\s*"(\w+)"/g)) {
      known.validAttributes[name] = true;
    }
    for (const [, named] of source.matchAll(/\bEvents\(([^)]*)\)/g)) {
      // `Events("onLoad")`, or `Events(cameraEvents)` with its constant.
      const constant = new RegExp(`\\b${/^\w+$/.exec(named)} = (?:arrayOf\\(|\\[)([^)\\]]*)`);
      const list = source.match(constant)?.[1] ?? named;
      for (const [, name] of list.matchAll(/"on(\w+)"/g)) {
        known.directEventTypes[`top${name}`] = { registrationName: `on${name}` };
      }
    }
    views.set(module, known);
  }
  return views;
}

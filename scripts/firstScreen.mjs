import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';

/** The share by which the first screen may grow before somebody has to agree to its new size. */
const room = 0.01;

const sum = (values) => values.reduce((total, value) => total + value, 0);

/** Runs a built file without the modules that it brings, and returns these. */
function modulesIn(file, names) {
  const modules = [];
  const define = (factory, id, { paths = {}, ...imports }) =>
    modules.push({
      id,
      name: names[id],
      bytes: String(factory).length,
      imports: Object.values(imports),
      /** Of each module that is imported only when it is needed: the files that bring it. */
      files: paths,
    });
  runInNewContext(readFileSync(file, 'utf8'), { __d: define, __r: () => {} });
  return modules;
}

/** A package counts as one part, however many modules it consists of. */
function partOf(name) {
  const [, packageName] = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(name) ?? [];
  return packageName ? `package ${packageName}` : name;
}

/**
 * All that a layout has to load before its first screen stands, in a folder that `buildApp` made:
 * the bytes of each part, and who asks for it.
 */
export function readFirstScreen(folder, layout) {
  const names = JSON.parse(readFileSync(`${folder}/modules.json`, 'utf8'));
  const root = Object.keys(names).find((id) => names[id] === `${layout}/Root.tsx`);
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const started = [...page.matchAll(/<script src="([^"]+)"/g)]
    .map(([, file]) => file)
    // The loader itself.
    .filter((file) => !file.includes('__expo-metro-runtime'))
    .flatMap((file) => modulesIn(`${folder}${file}`, names));
  const files = started.flatMap((module) => module.files[root] ?? []);
  const modules = [...started, ...files.flatMap((file) => modulesIn(`${folder}${file}`, names))];

  const parts = {};
  for (const { id, name, bytes } of modules) {
    const part = (parts[partOf(name)] ??= { bytes: 0, importers: new Set() });
    part.bytes += bytes;
    for (const other of modules) {
      if (other.imports.includes(id)) part.importers.add(partOf(other.name));
    }
    part.importers.delete(partOf(name));
  }
  return parts;
}

const kilobytes = (bytes) => `${(bytes / 1000).toFixed(1)} KB`;

/** The feature that a part belongs to, such as "shared/home"; a package stands for itself. */
const featureOf = (part) =>
  part.startsWith('package ') ? part : /^(shared|phone|pad)\/[^/]+(?=\/)/.exec(part)?.[0];

/**
 * Compares a first screen with the bytes of each part that were agreed to. A feature or package that
 * wasn't in it is at fault however small it is; all together may grow a little.
 */
export function complaints(parts, agreed) {
  const describe = (part) => {
    const importers = [...parts[part].importers].slice(0, 3).join(', ');
    return importers ? `${part}, imported by ${importers}` : part;
  };
  const features = new Set([undefined, ...Object.keys(agreed).map(featureOf)]);
  const strangers = Object.keys(parts).filter((part) => !features.has(featureOf(part)));
  const found = strangers.map((part) => `New in the start: ${describe(part)}`);

  const size = sum(Object.values(parts).map(({ bytes }) => bytes));
  const limit = sum(Object.values(agreed)) * (1 + room);
  if (size <= limit) return found;
  const grown = Object.entries(parts)
    .map(([part, { bytes }]) => ({ part, by: bytes - (agreed[part] ?? 0) }))
    .filter(({ by }) => by > 0)
    .sort((a, b) => b.by - a.by);
  return [
    ...found,
    `${kilobytes(size)} of script, at most ${kilobytes(limit)}. What has grown or come in:`,
    ...grown.map(({ part, by }) => `  +${kilobytes(by)} ${describe(part)}`),
  ];
}

import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';
import { root } from './run.mjs';

/** The layers from the ground up. A file imports from its own layer and from those below. */
const heights = { core: 0, shared: 1, phone: 2, pad: 2, 'index.ts': 3 };

/** Packages that only draw. All others of these families use the device. */
const drawing = new Set([
  'expo-blur',
  'expo-image',
  'react-native-gesture-handler',
  'react-native-pager-view',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'react-native-worklets',
  'react-native-zoom-toolkit',
]);

/** Parts of the framework itself that use the device. */
const deviceNames = new Set([
  'ActionSheetIOS',
  'Alert',
  'Linking',
  'NativeModules',
  'PermissionsAndroid',
  'Platform',
  'Settings',
  'Share',
  'ToastAndroid',
  'Vibration',
]);

function isDevicePackage(source) {
  const name = source.startsWith('@')
    ? source.split('/').slice(0, 2).join('/')
    : source.split('/')[0];
  if (name === '@react-native-async-storage/async-storage') return true;
  return /^(expo|react-native)-/.test(name) && !drawing.has(name);
}

/** The project path that an import means, or undefined for a package. */
function targetOf(source, file) {
  if (source.startsWith('@/')) return source.slice(2);
  if (!source.startsWith('.')) return undefined;
  return relative(root, resolve(dirname(file), source))
    .split(sep)
    .join('/');
}

/** A folder of a layer, such as "shared/albums"; a file that lies beside the folders stands alone. */
const folderOf = (path) =>
  path
    .replace(/(\.web)?\.\w+$/, '')
    .split('/')
    .slice(0, 2)
    .join('/');

/** What a file needs, at once or later. */
const importIn = /(?:^(?:import|export)\s(?:[\w\s{},*]+\sfrom\s)?|\bimport\(\s*)'([^']+)'/gm;

/**
 * Finds the imports between folders that lead back to where they start, by "from > to" with the
 * whole way round. Each file is given by its path in the project and its text.
 */
export function findCircles(files) {
  const needs = new Map();
  for (const [path, text] of files) {
    const from = folderOf(path);
    for (const [, source] of text.matchAll(importIn)) {
      const target = targetOf(source, join(root, path));
      if (!target || folderOf(target) === from) continue;
      needs.set(from, (needs.get(from) ?? new Set()).add(folderOf(target)));
    }
  }
  /** The shortest way from one folder to another, along the imports. */
  function wayTo(end, start) {
    const ways = [[start]];
    const seen = new Set([start]);
    for (const way of ways) {
      if (way.at(-1) === end) return way;
      for (const next of needs.get(way.at(-1)) ?? []) {
        if (!seen.has(next)) ways.push([...way, next]);
        seen.add(next);
      }
    }
    return undefined;
  }
  const circles = {};
  for (const [from, targets] of needs) {
    for (const to of targets) {
      const back = wayTo(from, to);
      if (back) circles[`${from} > ${to}`] = [from, ...back].join(' → ');
    }
  }
  return circles;
}

/** The circles in the app as it stands, for the rule's options: so a new one voids kept results. */
export const circlesNow = () =>
  findCircles(
    Object.keys(heights)
      .filter((layer) => !layer.includes('.'))
      .flatMap((layer) =>
        readdirSync(join(root, layer), { recursive: true }).map((path) => join(layer, path)),
      )
      .filter((path) => /\.tsx?$/.test(path) && !/\.test\.ts$/.test(path))
      .map((path) => [path.split(sep).join('/'), readFileSync(join(root, path), 'utf8')]),
  );

function complaint(file, source, circles) {
  const from = relative(root, file).split(sep).join('/');
  const target = targetOf(source, file);
  if (target === undefined) {
    if (from.startsWith('core/device/') || !isDevicePackage(source)) return undefined;
    return `Only core/device talks to the device: use or extend a service there in place of "${source}".`;
  }
  const circle = circles[`${folderOf(from)} > ${folderOf(target)}`];
  if (circle) {
    return `Folders don't import each other in a circle: ${circle}. Move what both need below them.`;
  }
  const fromLayer = from.split('/')[0];
  const toLayer = target.split('/')[0];
  if (fromLayer === toLayer || !(fromLayer in heights)) return undefined;
  if (!(toLayer in heights)) {
    return /^(server|journeys|bench|scripts)$/.test(toLayer)
      ? `The app must not import from ${toLayer}/.`
      : undefined;
  }
  if (heights[toLayer] < heights[fromLayer]) return undefined;
  return `Imports run downwards only (index, then phone or pad, then shared, then core): ${fromLayer} must not import from ${toLayer}.`;
}

/** An ESLint rule that holds the order of the app's layers, and of the folders within them. */
export const layers = {
  meta: {
    type: 'problem',
    schema: [{ type: 'object', properties: { circles: { type: 'object' } } }],
    defaultOptions: [{ circles: {} }],
  },
  create(context) {
    const [{ circles }] = context.options;
    const check = (node) => {
      const source = node.source?.value;
      if (typeof source !== 'string') return;
      const message = complaint(context.filename, source, circles);
      if (message) context.report({ node: node.source, message });
    };
    return {
      ImportDeclaration(node) {
        check(node);
        const from = relative(root, context.filename).split(sep).join('/');
        if (node.source.value !== 'react-native' || from.startsWith('core/device/')) return;
        for (const specifier of node.specifiers) {
          const name = specifier.imported?.name;
          if (deviceNames.has(name)) {
            const message = `Only core/device uses ${name}: its services tell callers what they need.`;
            context.report({ node: specifier, message });
          }
        }
      },
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      ImportExpression: check,
    };
  },
};

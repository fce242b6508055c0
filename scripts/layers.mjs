import { dirname, relative, resolve, sep } from 'node:path';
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

function complaint(file, source) {
  const from = relative(root, file).split(sep).join('/');
  const target = targetOf(source, file);
  if (target === undefined) {
    if (from.startsWith('core/device/') || !isDevicePackage(source)) return undefined;
    return `Only core/device talks to the device: use or extend a service there in place of "${source}".`;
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

/** An ESLint rule that holds the order of the app's layers. */
export const layers = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const check = (node) => {
      const source = node.source?.value;
      if (typeof source !== 'string') return;
      const message = complaint(context.filename, source);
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
            const message = `Only core/device uses ${name}: callers never branch by platform.`;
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

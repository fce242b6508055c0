const { writeFileSync } = require('node:fs');
const { relative, sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Build settings are written into the code, so transformed files can be used again only with the
// same ones.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A module runs when it is first used, which shortens the way to the first frame. On devices that holds
// for packages only: our own modules run where they are imported, as first visits of pages would have
// more to do otherwise. The bundler looks each file up in the list of exceptions.
const exceptions = new Proxy({}, { has: (_, path) => !path.includes(`${sep}node_modules${sep}`) });
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (files, options, getDependencies) => {
  const { transform } = await getTransformOptions(files, options, getDependencies);
  const inlineRequires = options.platform === 'web' || { blockList: exceptions };
  return { transform: { ...transform, inlineRequires } };
};

// True for release builds of devices. Without these they would reach no server, share links that lead
// nowhere, and show made-up helpers and companies.
if (/ export:embed .*--dev[ =]false/.test(process.argv.join(' '))) {
  const required = [
    'HOST',
    'WEB_SITE',
    'MOBILE_SITE',
    'OPERATOR_NAME',
    'OPERATOR_CONTACT',
    'COMPANIES',
    'PERMIT',
    'SUPPORT',
  ].map((name) => `EXPO_PUBLIC_CORVALA_${name}`);
  const missing = required.filter((name) => !process.env[name]);
  if (missing.length > 0)
    throw new Error(`A release needs ${missing.join(', ')}: see .env.example.`);
}

if (process.env.CORVALA_STAND_IN) {
  // The stand-in platform server answers on the bundler's own origin, as the session cookie needs.
  const platform = require('./scripts/liveServer').createLiveServer();
  config.server.enhanceMiddleware = (metro) => (request, response, next) =>
    platform(request, response, () => metro(request, response, next));
  // For development the framework bundles `.env` files too, and the app would ask the release's server.
  config.resolver.blockList = [...config.resolver.blockList, /[\\/]\.env[^\\/]*$/];
}

if (process.env.CORVALA_MODULE_NAMES) {
  // Built files know their modules by number; the check of the start's size needs their names.
  const names = {};
  const { createModuleIdFactory } = config.serializer;
  config.serializer.createModuleIdFactory = () => {
    const numberOf = createModuleIdFactory();
    return (path, context) => {
      const number = numberOf(path, context);
      names[number] = relative(__dirname, path).split(sep).join('/');
      return number;
    };
  };
  process.on('exit', () => writeFileSync(process.env.CORVALA_MODULE_NAMES, JSON.stringify(names)));
}

module.exports = config;

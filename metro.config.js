const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// What the bundler transformed before is of use only with the same build settings, which are
// written into the code, and with the same plugins.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
const plugins = ['./babel.config', './scripts/directImports'].map((file) =>
  readFileSync(require.resolve(file), 'utf8'),
);
config.cacheVersion = JSON.stringify([settings.sort(), ...plugins]);

// Browsers don't load what the app never calls: it reads and writes its addresses itself, and its
// navigators are components.
const uncalled =
  /@react-navigation\/core\/.*\/(getStateFromPath|getPathFromState|validatePathConfig|StaticNavigation)\.js$/;
const smallReactIs = { type: 'sourceFile', filePath: `${__dirname}/scripts/reactIs.js` };
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && name === 'react-is') return smallReactIs;
  const found = context.resolveRequest(context, name, platform);
  const isLeftOut = platform === 'web' && uncalled.test(found.filePath);
  return isLeftOut ? { type: 'empty' } : found;
};

if (process.env.CORVALA_STAND_IN) {
  // The stand-in platform server answers on the bundler's own origin, as the session cookie needs.
  const platform = require('./scripts/liveServer').createLiveServer();
  config.server.enhanceMiddleware = (metro) => (request, response, next) =>
    platform(request, response, () => metro(request, response, next));
}

module.exports = config;

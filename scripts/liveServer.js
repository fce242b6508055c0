const { readdirSync, statSync } = require('node:fs');
const { join, sep } = require('node:path');

const root = join(__dirname, '..');
const server = join(root, 'server');

function newestChange() {
  const files = readdirSync(server, { recursive: true });
  const timeOf = (file) => statSync(join(server, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;
  return Math.max(...files.map(timeOf));
}

/** Loads the server's code as it now is, with the few files of the app that it uses. */
function loadServer() {
  const isSource = (file) => [server, join(root, 'core')].some((dir) => file.startsWith(dir + sep));
  for (const file of Object.keys(require.cache).filter(isSource)) delete require.cache[file];
  return require(server);
}

function escaped(text) {
  return text.replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`);
}

/** Says on the page what is wrong with the server. The bundler still serves the app's code. */
function explain(error) {
  console.error(error);
  return (request, response, next) => {
    const isPage = request.headers['sec-fetch-dest'] === 'document';
    if (!isPage && !/^\/(api|media|__dev)\//.test(request.url)) return next();
    response.writeHead(500, { 'Content-Type': 'text/html; charset=utf-8' });
    response.end(`<title>Server error</title><pre>${escaped(String(error.stack ?? error))}</pre>`);
  };
}

/**
 * The stand-in platform server for development: when one of its files changes it starts anew with
 * its first content, and whoever is signed in stays so.
 */
exports.createLiveServer = function createLiveServer() {
  require('tsx/cjs/api').register();
  const sessions = new Map();
  let change = 0;
  let platform;

  return (request, response, next) => {
    const newest = newestChange();
    if (newest !== change) {
      change = newest;
      try {
        platform = loadServer().createPlatform({ sessions });
      } catch (error) {
        platform = explain(error);
      }
    }
    return platform(request, response, next);
  };
};

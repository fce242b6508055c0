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
  const handle = (request, response, next) => {
    const isPage = request.headers['sec-fetch-dest'] === 'document';
    if (!isPage && !/^\/(api|media|image|ws|__dev)\//.test(request.url)) return next();
    response.writeHead(500, { 'Content-Type': 'text/html; charset=utf-8' });
    response.end(`<title>Server error</title><pre>${escaped(String(error.stack ?? error))}</pre>`);
  };
  return { handle, upgrade: () => false };
}

/** Has the platform take its sockets over before the bundler, which closes what it doesn't know. */
function shareSockets(server, upgrade) {
  const others = server.listeners('upgrade');
  server.removeAllListeners('upgrade');
  server.on('upgrade', (...socket) => {
    if (!upgrade(...socket)) for (const other of others) other.apply(server, socket);
  });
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
  let httpServer;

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
    if (request.socket.server !== httpServer) {
      httpServer = request.socket.server;
      shareSockets(httpServer, (...socket) => platform.upgrade(...socket));
    }
    return platform.handle(request, response, next);
  };
};

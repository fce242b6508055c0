import { createServer as createHttpServer } from 'node:http';
import { createPlatform, type PlatformOptions } from './platform';

export { createPlatform };

/** With port 0, a free one is picked. */
export type ServerOptions = PlatformOptions & { port: number };

/** Starts the stand-in platform server on loopback. */
export async function createServer({ port, ...options }: ServerOptions) {
  const platform = createPlatform(options);
  const server = createHttpServer(platform.handle);
  server.on('upgrade', (request, connection, head) => {
    if (!platform.upgrade(request, connection, head)) connection.destroy();
  });
  // Never closes idle connections: a client on a busy machine might be about to use one.
  server.keepAliveTimeout = 0;
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const address = server.address();
  const actualPort = typeof address === 'object' && address ? address.port : port;
  return {
    port: actualPort,
    url: `http://localhost:${actualPort}`,
    async close() {
      platform.closeSockets();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

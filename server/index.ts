import { createServer as createHttpServer } from 'node:http';
import { createPlatform } from './platform';

export { createPlatform };

export type ServerOptions = {
  /** 0 picks a free one. */
  port: number;
  /** The built browser app; without it only the interface and the media are served. */
  appFolder?: string;
  /** One quiet tone in place of composed music, which takes work. */
  hasPlainSound?: boolean;
};

/** Starts the stand-in platform server on loopback. */
export async function createServer({ port, ...options }: ServerOptions) {
  const server = createHttpServer(createPlatform(options));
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
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

import { createServer } from './index';

const port = Number(process.env.PORT || 8090);

createServer({ port, appFolder: process.env.CORVALA_APP_FOLDER }).then(
  ({ url }) => console.log(`Corvala is ready: ${url}`),
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is in use. Choose another one with PORT=….`
        : error,
    );
    process.exitCode = 1;
  },
);

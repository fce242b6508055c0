/*
 * Puts the port and the built app's folder into the environment before loading the server into
 * this process.
 */
import { buildApp } from './build.mjs';
import { installPackages } from './install.mjs';
import { fail, readPort } from './run.mjs';
import { loadTypeScript } from './typescript.mjs';

process.env.PORT = readPort();
await installPackages();
process.env.CORVALA_APP_FOLDER = await buildApp().catch(({ message }) => fail(message));
loadTypeScript('server/main.ts');

import { buildApp } from './build.mjs';
import { installPackages } from './install.mjs';
import { loadTypeScript } from './typescript.mjs';

await installPackages();
process.env.CORVALA_APP_FOLDER = await buildApp();
loadTypeScript('server/main.ts');

import { installPackages } from './install.mjs';
import { readPort, runPackage } from './run.mjs';

// Fast refresh in the browser, and the stand-in server on the same address.
const port = readPort();
await installPackages();
const { ok } = await runPackage('expo/bin/cli', ['start', '--web', '--port', port], {
  env: { BROWSER: 'none', CORVALA_STAND_IN: '1', EXPO_PUBLIC_CORVALA_DEVTOOLS: '1' },
});
process.exitCode = ok ? 0 : 1;

// These load the parts that `import()` asks for and, while developing, what changes. They have to
// come before React. Not imports, as their types don't hold in a browser.
/* eslint-disable @typescript-eslint/no-require-imports */
require('expo/src/async-require/index');
require('expo/src/async-require/setup');
if (__DEV__) require('./showErrors').showErrors(require('expo/src/devLoadingViewEmitter'));

export {};

import { registerRootComponent } from 'expo';

/** Gives the system the component that it starts the app with. */
export const launch = registerRootComponent;

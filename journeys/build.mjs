import { buildApp } from '../scripts/build.mjs';

/** Builds the app once for all journeys, if its sources changed, and tells them where it lies. */
export default async function setup() {
  process.env.CORVALA_APP_FOLDER ??= await buildApp();
}

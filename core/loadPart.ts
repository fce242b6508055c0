const RETRY_MS = 1000;

/** Loads a part of the app's code, again if need be: a browser may lose its connection meanwhile. */
export async function loadPart<Module>(load: () => Promise<Module>): Promise<Module> {
  for (;;) {
    try {
      return await load();
    } catch (error) {
      console.warn('app code:', (error as Error).name);
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
}

type Forget = () => void;

const features = new Map<string, Forget>();

/**
 * Has a feature let go of what belongs to one user alone, each time that somebody signs in or out.
 * The state already names the new user then.
 */
export function onUserChange(feature: string, forget: Forget) {
  features.set(feature, forget);
}

/** Tells all features, even when one of them fails. */
export function tellOfUserChange() {
  for (const [feature, forget] of features) {
    try {
      forget();
    } catch (error) {
      console.warn(`${feature}, change of user:`, (error as Error).name);
    }
  }
}

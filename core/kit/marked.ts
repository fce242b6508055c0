/*
 * What screen readers tell of a button that stands out. Devices and browsers each know one of the
 * two properties, and pass over the other.
 */

/** The one of several that is chosen, or that plays. */
export const marked = (isMarked = false) => ({
  'aria-current': isMarked,
  accessibilityState: { selected: isMarked },
});

/** A button that switches something on and off; others leave `isOn` out. */
export const switched = (isOn: boolean | undefined) => ({
  'aria-pressed': isOn,
  accessibilityState: { selected: isOn },
});

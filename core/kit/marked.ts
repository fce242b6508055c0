/*
 * What screen readers tell of a button that stands out. Devices and browsers each know one of the
 * two properties, and pass over the other.
 */

/** For the chosen one of several buttons, or the one whose music plays. */
export const marked = (isMarked = false) => ({
  'aria-current': isMarked,
  accessibilityState: { selected: isMarked },
});

/** For buttons that switch something on and off; leave `isOn` out for all others. */
export const switched = (isOn: boolean | undefined) => ({
  'aria-pressed': isOn,
  accessibilityState: { selected: isOn },
});

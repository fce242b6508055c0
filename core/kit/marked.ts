/*
 * What screen readers tell of a button besides its label. Devices and browsers each know one of the
 * two properties, and pass over the other.
 */

/** For the chosen one of several buttons, or the one whose music plays. */
export const marked = (isMarked = false) => ({
  'aria-current': isMarked,
  accessibilityState: { selected: isMarked },
});

/**
 * What is said of a button after its label: the words themselves, and for browsers the ids of the
 * elements that show them, in the order in which they are read.
 */
export const described = (words: readonly (string | false | undefined)[], ids: string[]) => ({
  accessibilityHint: words.filter(Boolean).join(', '),
  'aria-describedby': ids.join(' '),
});

/** For buttons that switch something on and off; leave `isOn` out for all others. */
export const switched = (isOn: boolean | undefined) => ({
  'aria-pressed': isOn,
  accessibilityState: { selected: isOn },
});

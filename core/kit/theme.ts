/** Corvala's look: paper and ink with one leaf green. Screens take colours and steps from here. */

export const colors = {
  /** Grounds, from the brightest to the quietest. */
  paper: '#ffffff',
  page: '#fffdf8',
  mist: '#f5f4ee',

  /** Text on these grounds; `inkFaint` is the faintest that still reads well. */
  ink: '#1d231e',
  inkSoft: '#545c54',
  inkFaint: '#687068',
  line: 'rgba(29,35,30,0.1)',

  /** The accent. Fills use `leaf`, small signals `leafBright`, and text `leafInk`. */
  leaf: '#85bf6a',
  leafBright: '#1fb605',
  leafInk: '#3c7429',
  leafMist: '#edf5e8',

  /** The player and the scenes. */
  night: '#151c18',
  nightRaised: '#222c26',
  nightLine: 'rgba(244,246,238,0.14)',
  onNight: '#f4f6ee',
  onNightSoft: 'rgba(244,246,238,0.72)',

  /** Seal red for what went wrong or can't be undone, brass for membership and coins. */
  seal: '#b8432f',
  sealMist: '#fbeeea',
  brass: '#8a6526',
  brassMist: '#f8f1e2',

  /** Behind dialogs and sheets. */
  veil: 'rgba(21,28,24,0.42)',
} as const;

/** Type steps. On the phone, multiply by the screen scale as every other size. */
export const type = {
  caption: { fontSize: 11, lineHeight: 16 },
  note: { fontSize: 12.5, lineHeight: 18 },
  body: { fontSize: 14.5, lineHeight: 22 },
  reading: { fontSize: 16.5, lineHeight: 28 },
  heading: { fontSize: 18, lineHeight: 26 },
  title: { fontSize: 22, lineHeight: 30 },
  display: { fontSize: 28, lineHeight: 36 },
} as const;

export const space = {
  hair: 2,
  tight: 4,
  small: 8,
  medium: 12,
  page: 16,
  wide: 24,
  open: 40,
} as const;

export const radii = { small: 6, card: 12, sheet: 20, pill: 999 } as const;

export const shadows = {
  card: '0 1px 2px rgba(29,35,30,0.05), 0 4px 14px rgba(29,35,30,0.06)',
  raised: '0 2px 6px rgba(29,35,30,0.08), 0 12px 32px rgba(29,35,30,0.12)',
} as const;

const LOCATIONS = [0, 0.4, 0.75, 1];
const ALPHAS = [0.72, 0.48, 0.22, 0];
const SOFT_LOCATIONS = [0, 0.18, 0.36, 0.55, 0.76, 1];
const SOFT_ALPHAS = [0.64, 0.5, 0.32, 0.16, 0.06, 0];

/** A colour's channels; short and cut-off colour texts are completed. */
export function hexToRgb(color: string): [number, number, number] {
  const digits = (color || '#fafafa').replace('#', '');
  const full =
    digits.length === 3 ? digits.replace(/./g, '$&$&') : digits.padEnd(6, '0').slice(0, 6);
  const channel = (start: number) => parseInt(full.slice(start, start + 2), 16) || 0;
  return [channel(0), channel(2), channel(4)];
}

/** The colours and places that let a row fade out towards one of its ends. */
export function edgeGradient(side: 'left' | 'right', color: string, isSoft: boolean) {
  const channels = hexToRgb(color).join(',');
  const alphas = isSoft ? SOFT_ALPHAS : ALPHAS;
  const ordered = side === 'left' ? alphas : alphas.toReversed();
  return {
    colors: ordered.map((alpha) => `rgba(${channels},${alpha})`),
    locations: isSoft ? SOFT_LOCATIONS : LOCATIONS,
  };
}

/** The left cover comes in over the first points that a row is scrolled. */
export const leftCoverOpacity = (offset: number) => Math.min(Math.max(offset / 60, 0), 1);

export function gradientCss(
  colors: readonly string[],
  stops: readonly number[],
  side = 'bottom',
): string {
  const steps = colors.map((color, index) => `${color} ${(stops[index] ?? 1) * 100}%`);
  return `linear-gradient(to ${side}, ${steps.join(', ')})`;
}

export const HEADER_SCRIM_FADE_DISTANCE = 200;
export const FLOATING_BACK_FADE_DISTANCE = 360;

const limit = (value: number) => Math.min(1, Math.max(0, value));

/** As the page scrolls up, the band behind the status bar closes and the floating buttons fade. */
export const immersiveFade = (scrollOffset: number) => ({
  header: limit(scrollOffset / HEADER_SCRIM_FADE_DISTANCE),
  button: limit(1 - scrollOffset / FLOATING_BACK_FADE_DISTANCE),
});

/** @public */
export function applyImmersiveScrollFade(
  scrollOffset: number,
  setHeaderOpacity: (opacity: number) => void,
  setButtonOpacity: (opacity: number) => void,
): void {
  const { header, button } = immersiveFade(scrollOffset);
  setHeaderOpacity(header);
  setButtonOpacity(button);
}

/** Buttons that have all but faded let taps through to the page. */
export function takesTouches(buttonOpacity: number): boolean {
  return buttonOpacity >= 0.05;
}

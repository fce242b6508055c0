const white = (opacity: number) => `rgba(255,255,255,${opacity})`;

/** How the ground's white lies over the cover's light: colours and where each stands. */
export const fade: [colors: string[], stops: number[]] = [
  [white(0.78), white(0.7), white(0.84), white(1)],
  [0, 0.4, 0.72, 1],
];

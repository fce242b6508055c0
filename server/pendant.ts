/** The frame over a member's avatar: a ring with leaves, gold for VIP and green for music members. */
export function drawPendant(isVip: boolean) {
  const [light, deep] = isVip ? ['#f6d58a', '#b98124'] : ['#b9dca0', '#5d9a48'];
  const leaves = Array.from({ length: 7 }, (_, index) => {
    const angle = 112 + index * 13;
    const mirrored = 180 - angle;
    return [angle, mirrored]
      .map(
        (turn) =>
          `<path d="M0-55c6 4 7 11 0 17c-7-6-6-13 0-17z" transform="rotate(${turn + 90 - 90})"/>`,
      )
      .join('');
  }).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 115 129" width="230" height="258"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs><g transform="translate(51.3 68)" fill="url(#g)"><circle r="45" fill="none" stroke="url(#g)" stroke-width="3.5"/>${leaves}<path d="M-14-49l5-11 9 8 9-8 5 11-3 7h-22z"/></g></svg>`;
}

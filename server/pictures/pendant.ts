/** The frame over a member's avatar: a ring with leaves, gold for VIP and green for music members. */
export function drawPendant(isVip: boolean) {
  const [light, deep] = isVip ? ['#f6d58a', '#b98124'] : ['#b9dca0', '#5d9a48'];
  // A laurel from the foot of the ring up its right side, then mirrored.
  const leaves = [106, 120, 134, 148, 162]
    .map(
      (turn) =>
        `<g transform="rotate(${turn})"><ellipse cy="-51" rx="4" ry="8.5" transform="rotate(-38 0 -45)"/></g>`,
    )
    .join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 115 129" width="230" height="258"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs><g transform="translate(57.5 73)" fill="url(#g)"><circle r="45" fill="none" stroke="url(#g)" stroke-width="3.5"/>${leaves}<g transform="scale(-1 1)">${leaves}</g><path d="M-13-44l-5-17 10 6 8-11 8 11 10-6-5 17z"/></g></svg>`;
}

/** Where a picture lies behind a square window: its left top corner and its size factor. */
export interface Place {
  x: number;
  y: number;
  scale: number;
}

export interface Size {
  width: number;
  height: number;
}

const maxZoom = 4;

const between = (low: number, value: number, high: number) => Math.min(Math.max(value, low), high);

/** The nearest place at which the picture fills the whole window. */
export function fill(picture: Size, window: number, { x, y, scale }: Place): Place {
  const least = window / Math.min(picture.width, picture.height);
  const factor = between(least, scale, least * maxZoom);
  return {
    x: between(window - picture.width * factor, x, 0),
    y: between(window - picture.height * factor, y, 0),
    scale: factor,
  };
}

/** Enlarges by `by` and keeps what lies under the point (`atX`, `atY`) there. */
export function zoom(
  picture: Size,
  window: number,
  place: Place,
  by: number,
  atX = window / 2,
  atY = window / 2,
): Place {
  const { scale } = fill(picture, window, { ...place, scale: place.scale * by });
  const real = scale / place.scale;
  return fill(picture, window, {
    x: atX - (atX - place.x) * real,
    y: atY - (atY - place.y) * real,
    scale,
  });
}

export function centre(picture: Size, window: number): Place {
  const { scale } = fill(picture, window, { x: 0, y: 0, scale: 0 });
  return {
    x: (window - picture.width * scale) / 2,
    y: (window - picture.height * scale) / 2,
    scale,
  };
}

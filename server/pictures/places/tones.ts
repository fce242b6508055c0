import { mix } from '../palettes';

export const WOOD = '#a9794c';

export const dark = (colour: string, part = 0.4) => mix(colour, '#000000', part);

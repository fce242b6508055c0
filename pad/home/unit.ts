import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** Unit of the home page's sizes, which grows with the window's shorter side. */
const UNIT = (Math.min(width, height) - 62) / 758;

export const units = (count: number) => count * UNIT;

/** The same for words, which are no smaller in small windows. */
export const wordUnits = (count: number) => count * Math.max(1, UNIT);

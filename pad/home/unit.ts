import { Dimensions } from 'react-native';

const { width, height } = Dimensions.get('window');

/** The home page grows with the window's shorter side. */
const UNIT = (Math.min(width, height) - 62) / 758;

export const units = (count: number) => count * UNIT;

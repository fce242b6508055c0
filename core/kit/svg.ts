/** Vector shapes for devices. A browser has its own: see `svg.web.ts`. */
export { Circle, Path, Svg } from 'react-native-svg';

/** A browser sorts out nested scrolling by itself. */
export { ScrollView as GestureScrollView } from 'react-native';

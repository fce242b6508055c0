/** Browsers sort out nested scrolling by themselves, so the plain scroll view will do. */
export { ScrollView as GestureScrollView } from 'react-native';

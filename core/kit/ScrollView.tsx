/** A scrolling page; browsers have their own, where pulling down refreshes too. */
export { ScrollView } from 'react-native';

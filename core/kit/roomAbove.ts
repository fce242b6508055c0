import { StyleSheet, type ScrollViewProps } from 'react-native';

/** The room that a scroll view's content keeps for the bars above it. */
export function roomAbove(content: ScrollViewProps['contentContainerStyle']) {
  const { paddingTop } = StyleSheet.flatten(content) ?? {};
  return typeof paddingTop === 'number' ? paddingTop : 0;
}

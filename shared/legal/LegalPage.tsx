import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { ScrollView } from '@/core/kit/ScrollView';
import { sized } from '@/core/kit/sized';
import LegalText from './LegalText';

interface LegalPageProps {
  document: ComponentProps<typeof LegalText>['document'];
  /** Left free below the text, in points of the window. */
  roomBelow: number;
}

/** A legal document to scroll through. */
export function LegalPage({ document, roomBelow }: LegalPageProps) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.column}>
      <LegalText document={document} hasTitle style={styles.text} />
      <View style={{ height: roomBelow }} />
    </ScrollView>
  );
}

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  /** Longer lines would be hard to follow. */
  column: { width: '100%', maxWidth: 840, alignSelf: 'center' },
  text: {
    marginTop: sized(isPhone ? 25 : 30),
    marginHorizontal: isPhone ? '7%' : '6%',
    fontSize: sized(15.5),
    lineHeight: sized(24.5),
    color: 'black',
  },
});

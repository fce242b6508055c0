import { StyleSheet, View } from 'react-native';
import { PageLoading } from '@/core/kit/PageLoading';
import { sized } from '@/core/kit/sized';
import { StatePicture } from '@/core/kit/StatePicture';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { failureTexts } from './texts';

/** What a page shows in place of its content: that it loads, or that it couldn't. */
export function Waiting({ hasFailed }: { hasFailed: boolean }) {
  const { failed } = useTexts(failureTexts);
  return (
    <View style={styles.page}>
      {hasFailed ? (
        <>
          <StatePicture name="offline" />
          <Text style={styles.text}>{failed}</Text>
        </>
      ) : (
        <PageLoading color="#999" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: sized(24),
    backgroundColor: colors.page,
  },
  text: { fontSize: sized(14), color: colors.inkFaint, textAlign: 'center' },
});

import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/core/state/language';
import { Button } from '../Button';
import { PageLoading } from '../PageLoading';
import { sized } from '../sized';
import { StatePicture } from '../StatePicture';
import { Text } from '../Text';
import { space } from '../theme';
import { texts } from './texts';

/** What comes sooner needs no words. */
const PATIENCE_MS = 500;

/** Says that something loads, once that takes its time. */
export function Waiting() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return <Middle>{isLong && <PageLoading />}</Middle>;
}

interface FailedProps {
  retry?: () => void;
  /** A list's whole text is its button. */
  isList?: boolean;
}

export function Failed({ retry, isList = false }: FailedProps) {
  const words = useTexts(texts);
  return (
    <Middle>
      <StatePicture name="offline" />
      {!isList && (
        <Text look="body" ink="faint" style={styles.text}>
          {words.unreachable}
        </Text>
      )}
      {retry && <Button label={isList ? words.retry : words.again} onPress={retry} />}
    </Middle>
  );
}

/** In place of what doesn't exist, or of the rows of a list that holds nothing. */
export function Nothing({ text, children }: { text?: string; children?: ReactNode }) {
  return (
    <Middle>
      <StatePicture name="empty" />
      {text && (
        <Text look="body" ink="faint" style={styles.text}>
          {text}
        </Text>
      )}
      {children}
    </Middle>
  );
}

export const Missing = () => <Nothing text={useTexts(texts).missing} />;

/** The one place where a page says how it is, whatever lies above. */
const Middle = ({ children }: { children: ReactNode }) => (
  <View style={styles.middle}>{children}</View>
);

const styles = StyleSheet.create({
  middle: {
    flexGrow: 1,
    minHeight: sized(280),
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[16],
    padding: space[24],
  },
  text: { textAlign: 'center' },
});

import { useEffect, useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/core/state/language';
import { Button } from '../Button';
import { PageLoading } from '../PageLoading';
import { sized } from '../sized';
import { StatePicture } from '../StatePicture';
import { Text } from '../Text';
import { colors, corners, space } from '../theme';
import { useFrame } from './frame';
import { texts } from './texts';

/** How long a page loads before it says so, in ms. */
const PATIENCE_MS = 500;

/** Says that something is loading, when that takes long. */
export function Waiting({ label }: { label?: string }) {
  const { ground, isNight } = useFrame();
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Middle>
      {isLong && (
        <PageLoading
          label={label}
          color={isNight ? colors.onNightSoft : undefined}
          style={[styles.waiting, { backgroundColor: ground }]}
        />
      )}
    </Middle>
  );
}

interface NoticeProps {
  picture: ComponentProps<typeof StatePicture>['name'];
  text?: string;
  /** Whether the text is the page's heading for screen readers. */
  isHeading?: boolean;
  children?: ReactNode;
}

/** What a page says when it has nothing else to show. */
export function Notice({ picture, text, isHeading, children }: NoticeProps) {
  const { isNight } = useFrame();
  return (
    <Middle>
      <StatePicture name={picture} />
      {text && (
        <Text
          look={isHeading ? 'heading' : 'body'}
          ink={isNight ? 'onNightSoft' : 'faint'}
          role={isHeading ? 'heading' : undefined}
          style={styles.text}
        >
          {text}
        </Text>
      )}
      {children}
    </Middle>
  );
}

interface FailedProps {
  retry?: () => void;
  /** Makes the whole text the button that tries again, as lists do. */
  isList?: boolean;
  /** Text and button label in place of the usual ones. */
  text?: string;
  label?: string;
}

export function Failed({ retry, isList = false, text, label }: FailedProps) {
  const words = useTexts(texts);
  const usual = isList ? words.retry : words.again;
  return (
    <Notice picture="offline" text={isList ? undefined : (text ?? words.unreachable)}>
      {retry && <Button label={label ?? usual} onPress={retry} />}
    </Notice>
  );
}

/** What a list without any items shows in place of rows. */
export const Nothing = ({ text, children }: Pick<NoticeProps, 'text' | 'children'>) => (
  <Notice picture="empty" text={text}>
    {children}
  </Notice>
);

export const Missing = () => <Nothing text={useTexts(texts).missing} />;

/** Keeps the state of a page in the same place, whatever stands above it. */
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
  /** Keeps the words clear of the quiet shapes that they may lie on. */
  waiting: { paddingHorizontal: space[16], borderRadius: corners.pill },
  text: { textAlign: 'center' },
});

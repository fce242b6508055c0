import { useRef, type ReactNode, type RefObject } from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type ScrollViewInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useTopInset } from '@/core/kit/safeArea';
import { Text } from '@/core/kit/Text';
import { space, TOUCH } from '@/core/kit/theme';
import { usePageParams } from '@/core/navigation';
import { getLayout } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import {
  getContentTypeLabel,
  getContentTypeShortLabel,
  resolveExpressionKey,
} from './contentTypes';
import type { IpContentRecord, IpDetailRecord } from './records';
import { getContentTypeKeys, getTypeContents, isListedContent } from './rules';
import { texts } from './texts';
import { useSwitches } from './useIp';

interface ExpressionsProps {
  ip: IpDetailRecord;
  /** Handle of the page, which is scrolled to the form that it was opened for. */
  scroller: RefObject<ScrollViewInstance | null>;
  renderContent: (content: IpContentRecord, key: string) => ReactNode;
  /** Style of each section. */
  style?: StyleProp<ViewStyle>;
}

/** The forms that a story has taken (albums, books, plays and so on), each with its content. */
export function Expressions({ ip, scroller, renderContent, style }: ExpressionsProps) {
  const t = useTexts(texts);
  const language = useLanguage();
  const switches = useSwitches();
  const reveal = useReveal(scroller);
  const keys = getContentTypeKeys(ip, switches);
  return (
    <>
      <Text look="title" role="heading" style={[styles.title, style]}>
        {t.expressions}
      </Text>
      {keys.length === 0 && (
        <Text look="body" ink="faint" style={style}>
          {t.empty}
        </Text>
      )}
      {keys.map((key) => (
        <View key={key} onLayout={(event) => reveal(key, event)} style={[styles.section, style]}>
          <View style={styles.labels}>
            <Text look="heading" role="heading">
              {getContentTypeLabel(key, language)}
            </Text>
            <ShortLabel type={key} />
          </View>
          {getTypeContents(ip, key)
            .filter((content) => isListedContent(content, switches))
            .map((content) => {
              const { influential_property_content_id: link, object_id } = content;
              return renderContent(content, `${key}-${link || object_id}`);
            })}
        </View>
      ))}
    </>
  );
}

/** What phones add to a form's name, where it says more than the name. */
function ShortLabel({ type }: { type: string }) {
  const language = useLanguage();
  const label = getContentTypeShortLabel(type, language);
  if (getLayout() === 'tablet' || !label || label === getContentTypeLabel(type, language)) {
    return null;
  }
  return (
    <Text look="note" ink="faint">
      {label}
    </Text>
  );
}

/** Scrolls to the form that the page was opened for, once its place is known. */
function useReveal(scroller: RefObject<ScrollViewInstance | null>) {
  const { focusType } = usePageParams('IpDetail');
  const isDone = useRef(false);
  const top = useTopInset();
  // Leaves room for the phone's back button, which floats over the page.
  const room = getLayout() === 'phone' ? top + TOUCH + space[16] : space[16];
  return (key: string, { nativeEvent }: LayoutChangeEvent) => {
    if (isDone.current || !focusType || key !== resolveExpressionKey(focusType)) return;
    isDone.current = true;
    const y = Math.max(0, nativeEvent.layout.y - room);
    requestAnimationFrame(() => scroller.current?.scrollTo({ y, animated: true }));
  };
}

const styles = StyleSheet.create({
  title: { marginTop: space[16] },
  section: { gap: space[12] },
  labels: { flexDirection: 'row', alignItems: 'baseline', gap: space[8] },
});

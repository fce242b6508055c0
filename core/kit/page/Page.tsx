import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  View,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useTopTabBarInset } from '../glass/TopTabBarInset';
import { KeyboardRoom } from '../KeyboardRoom';
import { ScrollView } from '../ScrollView';
import { useFrame, useRoom, type PageWidth } from './frame';
import { join, type LoadWords, type PageLoad, type RecordLoad } from './load';
import { Failed, Missing, Waiting } from './states';
import { useRefresh } from './useRefresh';

interface PageProps<Data> extends Pick<
  ScrollViewProps,
  'showsVerticalScrollIndicator' | 'bounces'
> {
  /**
   * What the page has to load before it shows anything; it says so when that fails. Of one record,
   * `children` may be a function that draws it.
   */
  load?: RecordLoad<Data> | readonly PageLoad[];
  children: ReactNode | ((record: Data) => ReactNode);
  /** The beginning of the page, drawn from what is known before anything has loaded. */
  known?: ReactNode;
  /** On tablets: lists and text (as usual), forms, or card grids. */
  width?: PageWidth;
  /** Lets the listener load the content anew by pulling the page down. */
  canRefresh?: boolean;
  /** Reports a failure as lists do: in the words of the button that tries again. */
  failsAsList?: boolean;
  words?: LoadWords;
  /**
   * Keeps the page from scrolling, when its content scrolls by itself or is placed in the window.
   */
  isFixed?: boolean;
  /** A handle by which the page's owner can scroll it. */
  scroller?: Ref<ScrollViewInstance>;
  /** Style of the content, such as the gap between its groups. */
  style?: StyleProp<ViewStyle>;
}

/**
 * The frame of every page that isn't one list:
 *
 *     const book = useBook(id);
 *     return <Page load={book}>{(record) => <Chapters book={record} />}</Page>;
 *
 * It has the ground of the page's header, keeps clear of the bars and of a tablet's far sides, and
 * shows in its one place that something loads, failed (to be pressed) or doesn't exist.
 */
export function Page<Data>(props: PageProps<Data>) {
  const { load, children, known, failsAsList, words, ...layout } = props;
  const record = load && 'record' in load ? load.record : undefined;
  const joined = load && ('status' in load ? load : join(load));
  // Content that is already known stays, even if the latest reply was a failure.
  const status = record !== undefined || !joined ? 'loaded' : joined.status;
  const whole = typeof children === 'function' ? record && children(record) : children;
  // Both are fragments at the same place, so that the known part isn't drawn anew when the rest
  // comes.
  const content = status === 'loaded' ? whole : status === 'loading' && known && <>{known}</>;
  return (
    <Scroller load={joined} hasContent={Boolean(content)} {...layout}>
      {content}
      {status === 'loading' && <Waiting label={words?.loading} />}
      {status === 'failed' && (
        <Failed
          retry={joined?.retry}
          isList={failsAsList}
          text={words?.failed}
          label={words?.retry}
        />
      )}
      {status === 'missing' && <Missing />}
    </Scroller>
  );
}

interface ScrollerProps extends Pick<
  PageProps<unknown>,
  | 'width'
  | 'canRefresh'
  | 'isFixed'
  | 'scroller'
  | 'style'
  | 'showsVerticalScrollIndicator'
  | 'bounces'
> {
  load?: PageLoad;
  hasContent: boolean;
  children: ReactNode;
}

function Scroller({
  load,
  hasContent,
  width = 'text',
  canRefresh = false,
  isFixed = false,
  scroller,
  style,
  children,
  ...scrolling
}: ScrollerProps) {
  const { ground } = useFrame();
  const room = useRoom(width);
  const top = useTopTabBarInset();
  const { scrollProps, mark } = useRefresh(canRefresh && load ? load : still, top);
  const page = [styles.page, { backgroundColor: ground }];
  if (isFixed) return <View style={page}>{children}</View>;
  return (
    <View style={page}>
      <KeyboardRoom>
        <ScrollView
          ref={scroller}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          {...scrollProps}
          {...scrolling}
          contentContainerStyle={[room, hasContent && style]}
        >
          {children}
        </ScrollView>
      </KeyboardRoom>
      {mark}
    </View>
  );
}

const still: PageLoad = { status: 'loaded' };

const styles = StyleSheet.create({ page: { flex: 1 } });

import { useRef, useState, type ReactElement, type Ref } from 'react';
import {
  ScrollView as PlainScrollView,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native';

import { RefreshSpinner } from './RefreshSpinner';
import { usePull } from './usePull';

/** How far the spinner must be pulled for a release to refresh. */
const SPINNER_THRESHOLD = 64;

type Props = ScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/**
 * A browser neither bounces nor refreshes by itself. With a refresh control, pulling brings down a
 * spinner; with vertical bouncing on, the page follows the finger and reports negative offsets.
 */
export function ScrollView({ refreshControl, ref, style, ...props }: Props) {
  const { alwaysBounceVertical, onScroll, onScrollEndDrag, horizontal } = props;
  const [pulled, setPulled] = useState(0);
  const view = useRef<ScrollViewInstance>(null);
  const control = (refreshControl as ReactElement<RefreshControlProps> | undefined)?.props;
  const bounces = !control && !!alwaysBounceVertical;
  const isPullable = !horizontal && (bounces || (!!control && control.enabled !== false));

  const report = (listener: ScrollViewProps['onScroll'], y: number) => {
    if (view.current) listener?.(scrollEvent(view.current, y));
  };

  usePull(view, isPullable, {
    onPull(distance) {
      if (control) setPulled(distance);
      else report(onScroll, -distance);
    },
    onRelease(distance) {
      if (control) {
        setPulled(0);
        if (distance >= SPINNER_THRESHOLD && !control.refreshing) control.onRefresh?.();
      } else {
        report(onScrollEndDrag, -distance);
        report(onScroll, 0);
      }
    },
    movesContent: bounces,
  });

  const setView = (node: ScrollViewInstance | null) => {
    view.current = node;
    if (typeof ref === 'function') ref(node);
    else if (ref) ref.current = node;
  };
  const page = (
    <PlainScrollView
      scrollEventThrottle={16}
      {...props}
      // The browser scrolls to a field that gets the focus; that scrolling must not close the
      // keyboard.
      keyboardDismissMode="none"
      ref={setView}
      style={[
        control ? null : style,
        isPullable && styles.pullable,
        !horizontal && keepClear(props.contentContainerStyle),
      ]}
    />
  );
  if (!control) return page;
  return (
    <View style={[styles.frame, style]}>
      {page}
      <RefreshSpinner
        pulled={pulled}
        refreshing={control.refreshing}
        top={control.progressViewOffset}
      />
    </View>
  );
}

/**
 * The room that the content keeps for the bars over it. What the keyboard comes to is scrolled clear
 * of them too.
 */
function keepClear(content: ScrollViewProps['contentContainerStyle']) {
  const { paddingTop, paddingBottom } = StyleSheet.flatten(content) ?? {};
  const room = (padding: unknown) => (typeof padding === 'number' ? Math.min(padding, 160) : 0);
  return {
    scrollPaddingTop: room(paddingTop),
    scrollPaddingBottom: room(paddingBottom),
  } as object;
}

/** What a device reports while a page is pulled, which a browser doesn't know. */
function scrollEvent(view: ScrollViewInstance, y: number) {
  const page = view as unknown as HTMLElement;
  // Its content, which the pull moves; the page's own scroll height would grow with that.
  const content = page.firstElementChild as HTMLElement;
  const nativeEvent = {
    contentOffset: { x: 0, y },
    contentSize: { width: content.offsetWidth, height: content.offsetHeight },
    layoutMeasurement: { width: page.clientWidth, height: page.clientHeight },
  };
  return { nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>;
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  // Keeps the browser from reloading the app or bouncing by itself when a page is pulled.
  pullable: { overscrollBehaviorY: 'none' } as object,
});

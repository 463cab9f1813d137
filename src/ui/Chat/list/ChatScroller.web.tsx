import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { isMotionUnwanted } from '@/ui/commons/motion';
import { type ChatScrollerProps, NEWEST_MARGIN, OLDEST_MARGIN } from './chatScrollerProps';

/**
 * Messages from the newest up. The browser counts from the lower end here, and 0 is the newest row:
 * so it stays there, and older rows come in above without a jump.
 */
export function ChatScroller<Row>({ ref, rows, getKey, renderRow, head, foot, onNearOldest, onNewestChange }: ChatScrollerProps<Row>) {
  const scroller = useRef<ScrollView>(null);
  const isInSight = useRef(true);
  const last = useRef({ height: 0, newest: '' });
  const getView = () => scroller.current as unknown as HTMLElement;

  useImperativeHandle(ref, () => ({
    scrollToNewest: (isAnimated) => getView().scrollTo({ top: 0, behavior: isAnimated && !isMotionUnwanted() ? 'smooth' : 'instant' }),
  }));

  // Somebody who reads further up stays there when a new row comes below.
  useLayoutEffect(() => {
    const view = getView();
    const newestRow = rows.at(-1);
    const newest = newestRow ? getKey(newestRow) : '';
    if (!isInSight.current && newest !== last.current.newest) view.scrollTop -= view.scrollHeight - last.current.height;
    last.current = { height: view.scrollHeight, newest };
    if (view.scrollHeight + view.scrollTop - view.clientHeight < OLDEST_MARGIN) onNearOldest();
  });

  function follow() {
    const view = getView();
    if (!view) return;
    const isNear = -view.scrollTop < NEWEST_MARGIN;
    if (isNear !== isInSight.current) onNewestChange(isNear);
    isInSight.current = isNear;
    if (view.scrollHeight + view.scrollTop - view.clientHeight < OLDEST_MARGIN) onNearOldest();
  }

  return (
    <ScrollView
      {...dragHidesKeyboard}
      ref={scroller}
      scrollEventThrottle={16}
      onScroll={follow}
      showsVerticalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={styles.content}
    >
      {head}
      {rows.map((row, index) => (
        <View key={getKey(row)}>{renderRow(row, index)}</View>
      ))}
      {foot}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flex: 1, flexDirection: 'column-reverse', overflowAnchor: 'none' } as ViewStyle,
  content: { paddingHorizontal: 12, paddingVertical: 8 },
});

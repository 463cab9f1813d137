import { memo, type ReactElement, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type ViewStyle } from 'react-native';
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
  const newestKey = useRef('');
  const start = useFirstDrawn(rows, getKey);
  const getView = () => scroller.current as unknown as HTMLElement;

  useImperativeHandle(ref, () => ({
    scrollToNewest: (isAnimated) => getView().scrollTo({ top: 0, behavior: isAnimated && !isMotionUnwanted() ? 'smooth' : 'instant' }),
  }));

  // Somebody who reads further up stays there when new rows come below.
  useLayoutEffect(() => {
    const known = rows.findLastIndex((row) => getKey(row) === newestKey.current);
    const count = rows.length - 1 - known;
    const newest = rows.at(-1);
    newestKey.current = newest ? getKey(newest) : '';
    if (isInSight.current || known < 0 || count === 0) return;
    const view = getView();
    const content = view.firstElementChild as HTMLElement;
    const before = content.children[content.children.length - 1 - count];
    if (before) view.scrollTop -= content.getBoundingClientRect().bottom - before.getBoundingClientRect().bottom - PADDING;
  });

  function follow() {
    const view = getView();
    if (!view) return;
    const isNear = -view.scrollTop < NEWEST_MARGIN;
    if (isNear !== isInSight.current) onNewestChange(isNear);
    isInSight.current = isNear;
    if (start === 0 && view.scrollHeight + view.scrollTop - view.clientHeight < OLDEST_MARGIN) onNearOldest();
  }
  // Rows that leave room on the screen can't be scrolled.
  useEffect(() => {
    if (start === 0) follow();
  });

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
      {rows.slice(start).map((row, index) => (
        <DrawnRow key={getKey(row)} row={row} older={rows[start + index - 1]} newer={rows[start + index + 1]} draw={renderRow} />
      ))}
      {foot}
    </ScrollView>
  );
}

type DrawnRowProps<Row> = { readonly row: Row; readonly older?: Row; readonly newer?: Row; readonly draw: ChatScrollerProps<Row>['renderRow'] };

const DrawnRow = memo(<Row,>({ row, older, newer, draw }: DrawnRowProps<Row>) => draw(row, older, newer)) as <Row>(
  properties: DrawnRowProps<Row>,
) => ReactElement;

/** A screen full of rows comes at once, those above it a few at a time: so a finger never waits. */
const FIRST = 14;
const STEP = 3;

function useFirstDrawn<Row>(rows: readonly Row[], getKey: (row: Row) => string) {
  const [firstKey, setFirstKey] = useState<string>();
  const known = firstKey === undefined ? -1 : rows.findIndex((row) => getKey(row) === firstKey);
  const start = known < 0 ? Math.max(0, rows.length - FIRST) : known;
  useEffect(() => {
    const next = rows[Math.max(0, start - STEP)];
    if (start === 0 || !next) return;
    const frame = requestAnimationFrame(() => setFirstKey(getKey(next)));
    return () => cancelAnimationFrame(frame);
  }, [rows, start, getKey]);
  return start;
}

const PADDING = 8;

const styles = StyleSheet.create({
  scroller: { flex: 1, flexDirection: 'column-reverse', overflowAnchor: 'none' } as ViewStyle,
  // Below each other without the browser weighing them against each other.
  content: { display: 'block', paddingHorizontal: 12, paddingVertical: PADDING } as unknown as ViewStyle,
});

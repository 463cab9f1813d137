import { Fragment, memo, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { dragHidesKeyboard } from '@/ui/commons/dragHidesKeyboard';
import { type ChatScrollerProps, NEWEST_MARGIN, OLDEST_MARGIN } from './chatScrollerProps';

/**
 * Shows messages from the newest up. The browser measures the scroll position from the lower end here, and 0 is the newest row,
 * so older rows are added above without moving the visible ones.
 */
export function ChatScroller<Row>({ ref, rows, getKey, renderRow, head, foot, onNearOldest, onNewestChange }: ChatScrollerProps<Row>) {
  const scroller = useRef<ScrollView>(null);
  const isInSight = useRef(true);
  const newestKey = useRef('');
  const { blocks, isWhole } = useBlocks(rows, getKey);
  const getView = () => scroller.current as unknown as HTMLElement;

  useImperativeHandle(ref, () => ({
    scrollToNewest() {
      // The toolkit's own `scrollTo` would glide, and the next message would stop it.
      getView().scrollTop = 0;
      follow();
    },
  }));

  // When the customer is reading older messages, new rows below must not move them.
  useLayoutEffect(() => {
    const known = rows.findLastIndex((row) => getKey(row) === newestKey.current);
    const count = rows.length - 1 - known;
    const newest = rows.at(-1);
    newestKey.current = newest ? getKey(newest) : '';
    if (isInSight.current || known < 0 || count === 0) return;
    // The new rows are in the last block, each with an element of its own.
    const content = getView().firstElementChild as HTMLElement;
    const before = content.lastElementChild?.children[content.lastElementChild.children.length - 1 - count];
    if (before) getView().scrollTop -= content.getBoundingClientRect().bottom - before.getBoundingClientRect().bottom - PADDING;
  });

  function follow() {
    const view = getView();
    if (!view) return;
    const isNear = -view.scrollTop < NEWEST_MARGIN;
    if (isNear !== isInSight.current) onNewestChange(isNear);
    isInSight.current = isNear;
    if (isWhole && view.scrollHeight + view.scrollTop - view.clientHeight < OLDEST_MARGIN) onNearOldest();
  }
  // Rows that don't fill the screen can't be scrolled, so older ones are requested here.
  useEffect(() => {
    if (isWhole) follow();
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
      {blocks.map((block, index) => (
        <Block
          key={getKey(block[0])}
          rows={block}
          older={blocks[index - 1]?.at(-1)}
          newer={blocks[index + 1]?.[0]}
          getKey={getKey}
          renderRow={renderRow}
        />
      ))}
      {foot}
    </ScrollView>
  );
}

type Rows<Row> = readonly [Row, ...Row[]];
type BlockProps<Row> = Pick<ChatScrollerProps<Row>, 'getKey' | 'renderRow'> & {
  readonly rows: Rows<Row>;
  readonly older?: Row;
  readonly newer?: Row;
};

const DrawnBlock = <Row,>({ rows, older, newer, getKey, renderRow }: BlockProps<Row>) => (
  <View style={newer && styles.sleeping}>
    {rows.map((row, index) => (
      <Fragment key={getKey(row)}>{renderRow(row, rows[index - 1] ?? older, rows[index + 1] ?? newer)}</Fragment>
    ))}
  </View>
);

/** When rows are added, only the blocks that have changed are drawn again. */
const Block = memo(
  DrawnBlock,
  (last, { rows, older, newer, renderRow }) =>
    renderRow === last.renderRow &&
    older === last.older &&
    newer === last.newer &&
    rows.length === last.rows.length &&
    rows.every((row, index) => row === last.rows[index]),
) as typeof DrawnBlock;

/** The first rows are drawn at once and the others a few at a time, so that the screen stays responsive. */
const FIRST = 14;
const STEP = 3;

/** The rows that are drawn so far, in blocks. */
function useBlocks<Row>(rows: readonly Row[], getKey: (row: Row) => string) {
  /** The oldest row of each block. */
  const [starts, setStarts] = useState<ReadonlySet<string>>(new Set());
  const known = rows.findIndex((row) => starts.has(getKey(row)));
  const first = known < 0 ? Math.max(0, rows.length - FIRST) : known;
  useEffect(() => {
    const next = rows[Math.max(0, first - STEP)];
    const current = rows[first];
    if (first === 0 || !next || !current) return;
    const frame = requestAnimationFrame(() => setStarts(new Set([...starts, getKey(current), getKey(next)])));
    return () => cancelAnimationFrame(frame);
  }, [rows, first, starts, getKey]);

  const blocks: [Row, ...Row[]][] = [];
  for (const row of rows.slice(first)) {
    const block = blocks.at(-1);
    if (!block || starts.has(getKey(row))) blocks.push([row]);
    else block.push(row);
  }
  return { blocks: blocks as readonly Rows<Row>[], isWhole: first === 0 };
}

const PADDING = 8;

const styles = StyleSheet.create({
  // The browser skips drawing blocks that are far away, and remembers their height.
  sleeping: { contentVisibility: 'auto', containIntrinsicHeight: 'auto 150px' } as ViewStyle,
  scroller: { flex: 1, flexDirection: 'column-reverse', overflowAnchor: 'none' } as ViewStyle,
  // A plain block layout is faster than a flexible one.
  content: { display: 'block', paddingHorizontal: 12, paddingVertical: PADDING } as unknown as ViewStyle,
});

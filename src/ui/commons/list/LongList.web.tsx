import { memo, type ReactElement, startTransition, useDeferredValue, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { settle } from '@/ui/commons/motion';
import { createWatcher, type Watch } from './drawingTurns';
import { ListRow } from './ListRow';
import type { LongListProps } from './longListProps';
import { useShortList } from './useShortList';

/** How many rows are drawn at first; for a horizontal list, as many as fit. */
const FIRST_ROWS = 4;
/** How long scrolling to a row takes, in milliseconds. */
const GLIDE = 400;

/**
 * A list for hundreds of rows of any height, which draws only those near the visible part.
 * The browser lays the rows out like any other page. Each block of rows is drawn when it comes near the visible part,
 * while the browser is idle. Scrolling itself doesn't draw anything again.
 */
export function LongList<Row>({ ref, rows, footer, scrollY, scrollYLimit, onRowsInView, ...properties }: LongListProps<Row>) {
  const {
    getKey,
    getType: _,
    estimateSize,
    renderRow,
    horizontal = false,
    rowsAtOnce = horizontal ? countSeen(rows, estimateSize) : FIRST_ROWS,
    contentContainerStyle,
    ...scrollProperties
  } = properties;
  const scroller = useRef<ScrollView>(null);
  const lastY = useRef(0);
  const lastBlocks = useRef({ first: 0, last: 0 });
  const report = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [watch] = useState(() => createWatcher(() => toElement(scroller.current), horizontal));
  const [aim, setAim] = useState<Aim>();

  useImperativeHandle(ref, () => ({ scrollToRow: (row, offset = 0) => startTransition(() => setAim({ row, offset })) }));
  useLayoutEffect(() => {
    if (aim) return glide(toElement(scroller.current), aim, rowsAtOnce);
  }, [aim, rowsAtOnce]);

  function follow() {
    // The last scroll event can come after the list is removed.
    if (!scroller.current) return;
    const view = toElement(scroller.current);
    const y = Math.min(view.scrollTop, scrollYLimit ?? view.scrollTop);
    if (y !== lastY.current) scrollY?.setValue(y);
    lastY.current = y;
    // Reported a moment later, so that it doesn't delay drawing.
    if (onRowsInView) report.current ??= setTimeout(() => reportRows(view, onRowsInView));
  }

  function reportRows(view: HTMLElement, listener: NonNullable<typeof onRowsInView>) {
    report.current = undefined;
    const { current } = lastBlocks;
    current.first = findBlock(view, view.scrollTop, current.first);
    current.last = findBlock(view, view.scrollTop + view.clientHeight, Math.max(current.first, current.last));
    const last = findRow(view, view.scrollTop + view.clientHeight, current.last, rowsAtOnce);
    listener(findRow(view, view.scrollTop, current.first, rowsAtOnce), Math.min(last, rows.length - 1));
  }

  // The first rows are drawn before the others are prepared.
  const allBlocks = split(rows, rowsAtOnce);
  const firstBlocks = horizontal ? 1 : Math.ceil(FIRST_ROWS / rowsAtOnce);
  const blocks = useDeferredValue(allBlocks, allBlocks.slice(0, firstBlocks));
  const shortList = useShortList(() => {
    // The list is also short while its later blocks are being prepared.
    if (scroller.current && getBlocks(toElement(scroller.current)).length >= allBlocks.length) follow();
  });
  return (
    <ScrollView
      {...scrollProperties}
      {...(onRowsInView && shortList)}
      ref={scroller}
      horizontal={horizontal}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={scrollY || onRowsInView ? follow : undefined}
      style={!horizontal && styles.scroller}
      contentContainerStyle={[!horizontal && styles.column, contentContainerStyle]}
    >
      {blocks.map((block, index) => (
        <Block
          key={getKey(block[0], index * rowsAtOnce)}
          rows={block}
          start={index * rowsAtOnce}
          getKey={getKey}
          estimateSize={estimateSize}
          renderRow={renderRow}
          horizontal={horizontal}
          watch={watch}
          startsDrawn={index < firstBlocks}
          // The rows around the target of a scroll are drawn in advance.
          isWanted={aim !== undefined && Math.abs(Math.floor(aim.row / rowsAtOnce) - index) <= 2}
        />
      ))}
      {footer && (blocks.length > firstBlocks || blocks.length === allBlocks.length) && (
        <Block rows={[footer]} start={0} getKey={() => ''} estimateSize={() => 0} renderRow={show} horizontal={horizontal} watch={watch} />
      )}
    </ScrollView>
  );
}

type BlockProps<Row> = Pick<LongListProps<Row>, 'rows' | 'getKey' | 'estimateSize' | 'renderRow' | 'horizontal'> & {
  readonly watch: Watch;
  /** The index of its first row in the list. */
  readonly start: number;
  readonly startsDrawn?: boolean;
  readonly isWanted?: boolean;
};

const show = (end: ReactElement) => end;

function LazyBlock<Row>({ rows, start, getKey, estimateSize, renderRow, horizontal, watch, ...state }: BlockProps<Row>) {
  const { startsDrawn = false, isWanted = false } = state;
  const box = useRef<View>(null);
  const tellDrawn = useRef<() => void>(undefined);
  /** The space for rows that aren't drawn: first an estimate, later their real size. */
  const [{ room }, setPlace] = useState(() => ({ room: startsDrawn ? null : rows.reduce((sum, row) => sum + estimateSize(row), 0) }));

  useEffect(
    () =>
      watch(toElement(box.current), startsDrawn, (isNear, { width, height }, onDrawn) => {
        tellDrawn.current = onDrawn;
        startTransition(() => setPlace({ room: isNear ? null : horizontal ? width : height }));
      }),
    [watch, startsDrawn, horizontal],
  );
  useEffect(() => {
    tellDrawn.current?.();
    tellDrawn.current = undefined;
  });

  const isDrawn = room === null || isWanted;
  return (
    <View ref={box} style={[horizontal && styles.row, !isDrawn && { [horizontal ? 'width' : 'height']: room }]}>
      {isDrawn && rows.map((row, index) => <ListRow key={getKey(row, start + index)} item={row} render={renderRow} />)}
    </View>
  );
}

/** When rows are added or the list is drawn again, only changed blocks are drawn, because there can be hundreds. */
const Block = memo(
  LazyBlock,
  (old, { rows, start, renderRow, isWanted }) =>
    renderRow === old.renderRow &&
    isWanted === old.isWanted &&
    start === old.start &&
    rows.length === old.rows.length &&
    rows.every((row, index) => row === old.rows[index]),
) as typeof LazyBlock;

/** In a browser React Native's views are HTML elements. */
const toElement = (view: unknown) => view as HTMLElement;

function split<Row>(rows: readonly Row[], size: number) {
  const blocks: (readonly [Row, ...Row[]])[] = [];
  for (let start = 0; start < rows.length; start += size) blocks.push(rows.slice(start, start + size) as [Row, ...Row[]]);
  return blocks;
}

function countSeen<Row>(rows: readonly Row[], estimateSize: (row: Row) => number) {
  let room = DeviceInitialWidth;
  const last = rows.findIndex((row) => {
    room -= estimateSize(row);
    return room <= 0;
  });
  return last < 0 ? Math.max(1, rows.length) : last + 1;
}

type Aim = { readonly row: number; readonly offset: number };

/** Scrolls to a row, whose position is measured again and again because rows drawn on the way can move it. Returns a function that stops it. */
function glide(view: HTMLElement, { row, offset }: Aim, rowsAtOnce: number) {
  const target = getBlocks(view)[Math.floor(row / rowsAtOnce)]?.children[row % rowsAtOnce];
  if (!target) return;
  const getWay = () => target.getBoundingClientRect().top - view.getBoundingClientRect().top - offset;
  const start = performance.now();
  // Jumps over most of a long distance, so that little has to be drawn on the way.
  const way = Math.sign(getWay()) * Math.min(Math.abs(getWay()), view.clientHeight);
  let frame = 0;
  const move = (now: number) => {
    const progress = Math.min((now - start) / GLIDE, 1);
    view.scrollTop += getWay() - way * (1 - settle(progress));
    if (progress < 1) frame = requestAnimationFrame(move);
  };
  move(start);
  const stop = () => cancelAnimationFrame(frame);
  for (const touch of ['wheel', 'pointerdown']) view.addEventListener(touch, stop, { once: true, passive: true });
  return stop;
}

/** The row of a block at a position in the content; its first row if the block isn't drawn. */
function findRow(view: HTMLElement, y: number, index: number, rowsAtOnce: number) {
  if (rowsAtOnce === 1) return index;
  const block = getBlocks(view)[index] as HTMLElement | undefined;
  const rows = [...(block?.children ?? [])] as HTMLElement[];
  return (
    index * rowsAtOnce +
    Math.max(
      0,
      rows.findLastIndex((row) => row.offsetTop <= y - (block?.offsetTop ?? 0)),
    )
  );
}

const getBlocks = (view: HTMLElement): ArrayLike<Element> => view.firstElementChild?.children ?? [];

/** The block at a position. Starts with the last one found, because measuring is slow and this runs while scrolling. */
function findBlock(view: HTMLElement, y: number, last: number) {
  const blocks = getBlocks(view) as ArrayLike<HTMLElement>;
  const isAbove = (index: number) => (blocks[index]?.offsetTop ?? Number.POSITIVE_INFINITY) <= y;
  let index = Math.min(last, blocks.length - 1);
  while (isAbove(index + 1)) index += 1;
  while (index > 0 && !isAbove(index)) index -= 1;
  return Math.max(0, index);
}

const styles = StyleSheet.create({
  /** What Tab leads to ends between the bars that float above and below the list. */
  scroller: { scrollPaddingBlock: '100px 140px' } as ViewStyle,
  row: { flexDirection: 'row' },
  /** A plain block layout is faster than a flexible one. */
  column: { display: 'block' } as unknown as ViewStyle,
});

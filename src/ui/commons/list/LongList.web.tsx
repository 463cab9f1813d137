import { Fragment, startTransition, useDeferredValue, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { settle } from '@/ui/commons/motion';
import type { LongListProps } from './longListProps';

/** So many stand there at once. */
const FIRST_ROWS = 4;
/** How long it takes to scroll to a row, in milliseconds. */
const GLIDE = 400;

/**
 * Hundreds of rows of any size, of which only those near the eye are drawn.
 * The browser lays them out like any other page. Each block of rows hears by itself when it comes near,
 * and is drawn in the pauses of other work: scrolling draws nothing else anew, and waits for nothing.
 */
export function LongList<Row>({ ref, rows, scrollY, scrollYLimit, onRowsInView, ...properties }: LongListProps<Row>) {
  const { getKey, getType: _, estimateSize, renderRow, rowsAtOnce = FIRST_ROWS, horizontal = false, ...scrollProperties } = properties;
  const scroller = useRef<ScrollView>(null);
  const lastY = useRef(0);
  const [watch] = useState(() => createWatcher(() => toElement(scroller.current)));
  const [aim, setAim] = useState<Aim>();

  useImperativeHandle(ref, () => ({ scrollToRow: (row, offset = 0) => startTransition(() => setAim({ row, offset })) }));
  useLayoutEffect(() => {
    if (aim) return glide(toElement(scroller.current), aim, rowsAtOnce);
  }, [aim, rowsAtOnce]);

  function follow(view: HTMLElement) {
    const y = Math.min(view.scrollTop, scrollYLimit ?? view.scrollTop);
    if (y !== lastY.current) scrollY?.setValue(y);
    lastY.current = y;
    onRowsInView?.(findRow(view, view.scrollTop, rowsAtOnce), findRow(view, view.scrollTop + view.clientHeight, rowsAtOnce));
  }

  // The first ones are seen before the others are thought of.
  const allBlocks = split(rows, rowsAtOnce);
  const firstBlocks = Math.ceil(FIRST_ROWS / rowsAtOnce);
  const blocks = useDeferredValue(allBlocks, allBlocks.slice(0, firstBlocks));
  return (
    <ScrollView
      {...scrollProperties}
      ref={scroller}
      horizontal={horizontal}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={() => follow(toElement(scroller.current))}
    >
      {blocks.map((block, index) => (
        <Block
          key={getKey(block[0])}
          rows={block}
          getKey={getKey}
          estimateSize={estimateSize}
          renderRow={renderRow}
          horizontal={horizontal}
          watch={watch}
          startsDrawn={index < firstBlocks}
          // What lies around an aim must stand before one gets there.
          isWanted={aim !== undefined && Math.abs(Math.floor(aim.row / rowsAtOnce) - index) <= 2}
        />
      ))}
    </ScrollView>
  );
}

type BlockProps<Row> = Pick<LongListProps<Row>, 'rows' | 'getKey' | 'estimateSize' | 'renderRow' | 'horizontal'> & {
  readonly watch: Watch;
  readonly startsDrawn: boolean;
  readonly isWanted: boolean;
};

function Block<Row>({ rows, getKey, estimateSize, renderRow, horizontal, watch, startsDrawn, isWanted }: BlockProps<Row>) {
  const box = useRef<View>(null);
  /** What is kept free for the rows while they aren't drawn: an estimate first, later their true size. */
  const [room, setRoom] = useState(() => (startsDrawn ? null : rows.reduce((sum, row) => sum + estimateSize(row), 0)));

  useEffect(
    () => watch(toElement(box.current), (isNear, { width, height }) => startTransition(() => setRoom(isNear ? null : horizontal ? width : height))),
    [watch, horizontal],
  );

  const isDrawn = room === null || isWanted;
  return (
    <View ref={box} style={[horizontal && styles.row, !isDrawn && { [horizontal ? 'width' : 'height']: room }]}>
      {isDrawn && rows.map((row) => <Fragment key={getKey(row)}>{renderRow(row)}</Fragment>)}
    </View>
  );
}

/** React Native's views are the browser's own elements here. */
const toElement = (view: unknown) => view as HTMLElement;

function split<Row>(rows: readonly Row[], size: number) {
  const blocks: (readonly [Row, ...Row[]])[] = [];
  for (let start = 0; start < rows.length; start += size) blocks.push(rows.slice(start, start + size) as [Row, ...Row[]]);
  return blocks;
}

type Watch = (element: Element, listener: (isNear: boolean, size: DOMRectReadOnly) => void) => () => void;

/** Tells elements when they come within a screen of what is seen, and when they leave: one in each frame, so that none waits for many. */
function createWatcher(getRoot: () => Element): Watch {
  const listeners = new Map<Element, Parameters<Watch>[1]>();
  const news = new Map<Element, IntersectionObserverEntry>();
  let observer: IntersectionObserver | undefined;
  let frame = 0;

  function tellNext() {
    const [next] = news.values();
    frame = next ? requestAnimationFrame(tellNext) : 0;
    if (!next) return;
    news.delete(next.target);
    listeners.get(next.target)?.(next.isIntersecting, next.boundingClientRect);
  }
  return (element, listener) => {
    observer ??= new IntersectionObserver(
      (entries) => {
        for (const entry of entries) news.set(entry.target, entry);
        if (!frame) tellNext();
      },
      { root: getRoot(), rootMargin: '100%' },
    );
    listeners.set(element, listener);
    observer.observe(element);
    return () => {
      listeners.delete(element);
      news.delete(element);
      observer?.unobserve(element);
    };
  };
}

type Aim = { readonly row: number; readonly offset: number };

/** Goes by where the row is at each moment, because what is drawn on the way moves it. Gives what stops it, as a finger does. */
function glide(view: HTMLElement, { row, offset }: Aim, rowsAtOnce: number) {
  const target = getBlocks(view)[Math.floor(row / rowsAtOnce)]?.children[row % rowsAtOnce];
  if (!target) return;
  const getWay = () => target.getBoundingClientRect().top - view.getBoundingClientRect().top - offset;
  const start = performance.now();
  // A long way is cut short: little of it is drawn.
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

/** The row at a height of the content; the first of its block where that isn't drawn. */
function findRow(view: HTMLElement, y: number, rowsAtOnce: number) {
  const blocks = getBlocks(view);
  const index = findLastAbove(blocks, y);
  const block = blocks[index] as HTMLElement | undefined;
  return index * rowsAtOnce + (block ? findLastAbove(block.children, y - block.offsetTop) : 0);
}

const getBlocks = (view: HTMLElement): ArrayLike<Element> => view.firstElementChild?.children ?? [];

/** Halves what is left at each step: this runs while a finger scrolls. */
function findLastAbove(elements: ArrayLike<Element>, y: number) {
  let first = 0;
  let end = elements.length;
  while (end - first > 1) {
    const middle = (first + end) >> 1;
    if ((elements[middle] as HTMLElement).offsetTop <= y) first = middle;
    else end = middle;
  }
  return first;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
});

type Listener = (isNear: boolean, size: DOMRectReadOnly, onDone: () => void) => void;

/** Calls the listener when an element comes near the visible part of a list, and when it leaves. `isDrawn`: it starts as a near one. */
export type Watch = (element: Element, isDrawn: boolean, listener: Listener) => () => void;

type Watched = { readonly listener: Listener; readonly isBeside: boolean; isDrawn: boolean };

const watched = new Map<Element, Watched>();
/** The latest position of each element, if its listener doesn't know it yet. */
const news = new Map<Element, IntersectionObserverEntry>();
/** The element that is being drawn now. */
let busy: Element | undefined;
let frame = 0;

/** New rows come first, then items in horizontal lists, and last the removal of rows that are far away. */
const getUrgency = ({ isBeside }: Watched, { isIntersecting }: IntersectionObserverEntry) => (isIntersecting ? (isBeside ? 1 : 2) : 0);

/** Handles one element in each frame, for all lists together, so that drawing never blocks the screen for long. */
function tellNext() {
  frame = 0;
  let next: IntersectionObserverEntry | undefined;
  let highest = -1;
  for (const [element, entry] of news) {
    const one = watched.get(element);
    // An element on a hidden screen has no size, but hasn't moved away.
    const isHidden = !entry.isIntersecting && entry.boundingClientRect.height === 0;
    if (!one || isHidden || one.isDrawn === entry.isIntersecting) {
      news.delete(element);
      continue;
    }
    const urgency = getUrgency(one, entry);
    if (urgency > highest) {
      highest = urgency;
      next = entry;
    }
  }
  const one = next && watched.get(next.target);
  if (!next || !one) return;
  const { target, isIntersecting, boundingClientRect } = next;
  news.delete(target);
  one.isDrawn = isIntersecting;
  busy = target;
  one.listener(isIntersecting, boundingClientRect, () => finish(target));
}

function finish(element: Element) {
  if (busy !== element) return;
  busy = undefined;
  scheduleNext();
}

function scheduleNext() {
  if (!busy && !frame && news.size > 0) frame = requestAnimationFrame(tellNext);
}

/** For the elements of one list, which scroll in `getRoot()`. */
export function createWatcher(getRoot: () => Element, isBeside: boolean): Watch {
  let observer: IntersectionObserver | undefined;
  return (element, isDrawn, listener) => {
    observer ??= new IntersectionObserver(
      (entries) => {
        for (const entry of entries) news.set(entry.target, entry);
        scheduleNext();
      },
      { root: getRoot(), rootMargin: '100%' },
    );
    watched.set(element, { listener, isBeside, isDrawn });
    observer.observe(element);
    return () => {
      watched.delete(element);
      news.delete(element);
      observer?.unobserve(element);
      finish(element);
    };
  };
}

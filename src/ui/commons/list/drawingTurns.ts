type Listener = (isNear: boolean, size: DOMRectReadOnly, onDone: () => void) => void;

/** Tells an element when it comes within a screen of what is seen, and when it leaves. `isDrawn`: it begins as one that is near. */
export type Watch = (element: Element, isDrawn: boolean, listener: Listener) => () => void;

type Watched = { readonly listener: Listener; readonly isBeside: boolean; isDrawn: boolean };

const watched = new Map<Element, Watched>();
/** What has been seen of an element since it was told last. */
const news = new Map<Element, IntersectionObserverEntry>();
/** Who has been told, and isn't done. */
let busy: Element | undefined;
let frame = 0;

/** What comes below each other is waited for, what stands beside may follow, and what has gone takes no time from either. */
const getUrgency = ({ isBeside }: Watched, { isIntersecting }: IntersectionObserverEntry) => (isIntersecting ? (isBeside ? 1 : 2) : 0);

/** One at a time and each in a frame of its own, over all lists: so none is held up for long, and neither is a finger. */
function tellNext() {
  frame = 0;
  let next: IntersectionObserverEntry | undefined;
  let highest = -1;
  for (const [element, entry] of news) {
    const one = watched.get(element);
    // What lies on a hidden screen has no size, and hasn't gone.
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
  goOn();
}

function goOn() {
  if (!busy && !frame && news.size > 0) frame = requestAnimationFrame(tellNext);
}

/** For the elements of one list, which scrolls in `getRoot()`. */
export function createWatcher(getRoot: () => Element, isBeside: boolean): Watch {
  let observer: IntersectionObserver | undefined;
  return (element, isDrawn, listener) => {
    observer ??= new IntersectionObserver(
      (entries) => {
        for (const entry of entries) news.set(entry.target, entry);
        goOn();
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

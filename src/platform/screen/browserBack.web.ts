import { hasBackListener, isAlertOpen, pressBack, watchBackListeners } from './backPress';
import { page } from './page';

const { history } = page;

type App = {
  /** How many steps back are possible. */
  readonly countSteps: () => number;
  readonly goBack: () => void;
  /** Closes the screen in front if it is a modal. */
  readonly closeModal: () => void;
};

/**
 * Longer than a slow phone's browser needs to report the new entry: a second `history.go` before that could leave the page.
 * Some moves are never reported, for example when only a removed frame would have changed.
 */
const LONGEST_WAY = 1000;

/**
 * The browsers' Back passes over entries that were added without a press, and can leave the page then.
 * A press counts until the next step back, in Safari for ten seconds at most. In Chrome it also mends what was added before it.
 */
const isSafari = navigator.vendor.startsWith('Apple');
const PRESS_TIME = isSafari ? 9000 : Number.POSITIVE_INFINITY;

/** The position of the current entry in this page's history, starting with 0. */
const readPlace = (): number => history.state?.place ?? 0;

/**
 * Makes the browser's back button go back in the app: the history has up to one entry for each possible step.
 * Returns a function that aligns the history with the app, to be called after each change of the possible steps.
 */
export function connectBrowserBack(app: App) {
  // A sheet or search above the first screen closes before the page is left.
  const countSteps = () => Math.max(app.countSteps(), Number(hasBackListener()));
  let place = readPlace();
  /** The position of the last entry that surely exists; it can lie ahead. */
  let last = place;
  /** Set while the browser is on its way to another entry. */
  let journey: ReturnType<typeof setTimeout> | undefined;

  /** Until when the last press counts. */
  let pressEnd = 0;
  /** Without a press one above the first is enough: as long as steps are left, the app goes forward to it again. */
  const canAddEntry = () => Date.now() < pressEnd || (!isSafari && last === 0);

  function travel(to: number) {
    journey = setTimeout(() => {
      last = readPlace();
      arrive();
    }, LONGEST_WAY);
    history.go(to - place);
  }

  function arrive() {
    clearTimeout(journey);
    journey = undefined;
    place = readPlace();
    align();
  }

  function align() {
    if (journey) return;
    const steps = countSteps();
    if (steps < place) return travel(steps);
    while (place < steps && canAddEntry()) {
      place += 1;
      last = place;
      history.pushState({ place }, '');
    }
    // Until the next press, entries ahead from earlier ones do as well.
    if (place < Math.min(steps, last)) travel(Math.min(steps, last));
  }

  page.addEventListener('popstate', ({ state }) => {
    // After steps inside a frame, Safari's `history.state` can stay that of the entry before.
    if (state?.place !== history.state?.place) history.replaceState(state, '');
    if (journey) return arrive();
    pressEnd = 0;
    const from = place;
    place = readPlace();
    last = Math.max(last, place);
    for (let step = from; step > place; step -= 1) if (!pressBack()) app.goBack();
    // If a screen has refused to close, the entries ahead still exist: this goes forward to them.
    align();
  });
  // A page that opens in this one's place also takes that of the entries ahead.
  page.addEventListener('pagehide', () => {
    last = place;
    pressEnd = 0;
  });
  // In the capture phase, because the press may leave the page.
  window.addEventListener(
    'click',
    () => {
      pressEnd = Date.now() + PRESS_TIME;
      align();
    },
    { capture: true },
  );
  // In the capture phase, because text fields stop key events. While a character is being composed, Escape cancels only that.
  window.addEventListener(
    'keydown',
    (event) => {
      if (event.key !== 'Escape' || event.isComposing || isAlertOpen()) return;
      // The browser would close an alert that this press has opened.
      if (pressBack()) event.preventDefault();
      else app.closeModal();
    },
    { capture: true },
  );
  watchBackListeners(align);
  return align;
}

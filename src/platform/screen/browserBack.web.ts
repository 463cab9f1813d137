import { hasBackListener, pressBack, watchBackListeners } from './backPress';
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

/** The position of the current entry in this page's history, starting with 0. */
const readPlace = (): number => history.state?.place ?? 0;

/**
 * Makes the browser's back button go back in the app: the history has one entry for each possible step.
 * Returns a function that aligns the history with the app, to be called after each change of the possible steps.
 */
export function connectBrowserBack(app: App) {
  // A sheet or search above the first screen closes before the page is left.
  const countSteps = () => Math.max(app.countSteps(), Number(hasBackListener()));
  let place = readPlace();
  /** Set while the browser is on its way to another entry. */
  let journey: ReturnType<typeof setTimeout> | undefined;

  function travel(to: number) {
    journey = setTimeout(arrive, LONGEST_WAY);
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
    while (place < steps) {
      place += 1;
      history.pushState({ place }, '');
    }
  }

  page.addEventListener('popstate', () => {
    if (journey) return arrive();
    const from = place;
    place = readPlace();
    for (let step = from; step > place; step -= 1) if (!pressBack()) app.goBack();
    // If a screen has refused to close, the entries ahead still exist: go forward to them.
    const steps = Math.min(countSteps(), from);
    if (steps > place) travel(steps);
    else align();
  });
  // In the capture phase, because text fields stop key events. While a character is being composed, Escape cancels only that.
  window.addEventListener(
    'keydown',
    (event) => {
      if (event.key === 'Escape' && !event.isComposing && !pressBack()) app.closeModal();
    },
    { capture: true },
  );
  watchBackListeners(align);
  return align;
}

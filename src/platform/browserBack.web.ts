import { isAnybodyWaiting, pressBack, watchWaiting } from './backPress';

type App = {
  /** How often a person could go back. */
  readonly countSteps: () => number;
  readonly goBack: () => void;
  /** Closes the screen in front where it lies over another one. */
  readonly closeModal: () => void;
};

/**
 * Long enough for the browser of a slow phone to say that it has arrived: sent off twice, it would leave the page.
 * It says nothing where just a frame that is gone would have changed.
 */
const LONGEST_WAY = 1000;

/** The browser's place among the entries of this page; the first one is 0. */
const readPlace = (): number => history.state?.place ?? 0;

/**
 * The browser's back button goes back in the app: the history holds one entry for each step that is possible.
 * Returns what brings the two in line, to be called whenever the way back may have changed.
 */
export function connectBrowserBack(app: App) {
  // What lies over the first screen closes before the page is left.
  const countSteps = () => Math.max(app.countSteps(), Number(isAnybodyWaiting()));
  let place = readPlace();
  let isUnderWay: ReturnType<typeof setTimeout> | undefined;

  function travel(to: number) {
    isUnderWay = setTimeout(arrive, LONGEST_WAY);
    history.go(to - place);
  }

  function arrive() {
    clearTimeout(isUnderWay);
    isUnderWay = undefined;
    place = readPlace();
    align();
  }

  function align() {
    if (isUnderWay) return;
    const steps = countSteps();
    if (steps < place) return travel(steps);
    while (place < steps) {
      place += 1;
      history.pushState({ place }, '');
    }
  }

  window.addEventListener('popstate', () => {
    if (isUnderWay) return arrive();
    const from = place;
    place = readPlace();
    for (let step = from; step > place; step -= 1) if (!pressBack()) app.goBack();
    // Where a screen hasn't let the person go, the entries ahead are still there.
    const steps = Math.min(countSteps(), from);
    if (steps > place) travel(steps);
    else align();
  });
  // Heard on its way down: a text field lets no key go up. While letters are being put together, Escape belongs to them.
  window.addEventListener(
    'keydown',
    (event) => {
      if (event.key === 'Escape' && !event.isComposing && !pressBack()) app.closeModal();
    },
    { capture: true },
  );
  watchWaiting(align);
  return align;
}

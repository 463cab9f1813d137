/** The largest distance between the two taps of a double tap, in pixels. */
const REACH = 24;
/** The longest time between them, in milliseconds. */
const PAUSE = 500;
const PRESSABLE = '[tabindex], [role]:not([role=progressbar]), a, button, input, textarea';
/** Browsers' own switches react to the space bar by themselves. */
const CHOICE = ':not(input):is([role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem])';

/** A browser shows the next screen or row at once, so the second tap of a double tap must not press what is now under the finger. */
export function guardPresses() {
  let first: MouseEvent | undefined;
  let pressed: Element | null = null;
  let isMouse = false;

  // Some iPhones say of a tap's click that it comes from a mouse, but never of the touch before it.
  window.addEventListener(
    'pointerdown',
    ({ pointerType }) => {
      isMouse = pointerType === 'mouse';
    },
    true,
  );
  window.addEventListener(
    'click',
    (event) => {
      const target = findPressed(event);
      if (first && target !== pressed && isNear(first, event) && (event.detail > 1 || (!isMouse && isSoon(first, event)))) {
        event.preventDefault();
        event.stopImmediatePropagation();
      } else {
        first = event;
        pressed = target;
      }
    },
    true,
  );

  window.addEventListener('keydown', (event) => {
    const { key, target, repeat } = event;
    if (!(target instanceof HTMLElement)) return;
    // A text that is a link can be focused, but reacts only to clicks.
    if (key === 'Enter' && target.role === 'link') target.click();
    // Of React Native's views only buttons react to the space bar, which otherwise scrolls the page.
    if (key === ' ' && target.matches(CHOICE)) {
      event.preventDefault();
      if (!repeat) target.click();
    }
  });
}

/** While a screen loads, an invisible layer takes the tap that was meant for what lies below it. */
function findPressed({ target, clientX, clientY }: MouseEvent) {
  for (const element of [target as Element, ...document.elementsFromPoint(clientX, clientY)]) {
    // A press on a label also presses its control, so both count as one.
    const found = element.closest('label') ?? element.closest(PRESSABLE);
    if (found) return found;
  }
  return null;
}

/** An iPhone's browser counts each tap as the first one. Clicks by a key or a screen reader aren't counted. */
const isSoon = (one: MouseEvent, other: MouseEvent) => other.detail > 0 && other.timeStamp - one.timeStamp < PAUSE;

const isNear = (one: MouseEvent, other: MouseEvent) => Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) < REACH;

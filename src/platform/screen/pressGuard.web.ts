/** The largest distance between the two taps of a double tap, in pixels. */
const REACH = 24;
const PRESSABLE = '[tabindex], [role], a, button, input, textarea';
/** Browsers' own switches react to the space bar by themselves. */
const CHOICE = ':not(input):is([role=radio], [role=checkbox], [role=switch], [role=tab], [role=menuitem])';

/** A browser shows the next screen or row at once, so the second tap of a double tap must not press what is now under the finger. */
export function guardPresses() {
  let first: MouseEvent | undefined;
  let pressed: Element | null = null;

  window.addEventListener(
    'click',
    (event) => {
      const target = (event.target as Element).closest(PRESSABLE);
      if (first && event.detail > 1 && target !== pressed && isNear(first, event)) {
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

const isNear = (one: MouseEvent, other: MouseEvent) => Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) < REACH;

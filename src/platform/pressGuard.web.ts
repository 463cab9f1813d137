/** How far apart a finger's two taps are at most. */
const REACH = 24;
const PRESSABLE = '[tabindex], [role], a, button, input, textarea';

/** A browser shows the next screen or row at once: the second tap of a double tap must not press what has come under the finger. */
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

  // A text that is a link takes the focus, and hears nothing but the mouse.
  window.addEventListener('keydown', ({ key, target }) => {
    if (key === 'Enter' && target instanceof HTMLElement && target.role === 'link') target.click();
  });
}

const isNear = (one: MouseEvent, other: MouseEvent) => Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY) < REACH;

const DOUBLE_TAP = 400;
/** How far apart a finger's two taps are at most. */
const REACH = 24;
const PRESSABLE = '[tabindex], [role], a, button, input, textarea';

/** A browser shows the next screen or row at once: the second of two quick taps must not press what has come under the finger. */
export function guardPresses() {
  let last: MouseEvent | undefined;
  let pressed: Element | null = null;

  // Whoever has typed in between means the next press.
  window.addEventListener('input', () => (last = undefined), true);
  window.addEventListener(
    'click',
    (event) => {
      const target = (event.target as Element).closest(PRESSABLE);
      if (last && pressed !== target && isSecondTap(last, event)) {
        event.preventDefault();
        event.stopImmediatePropagation();
      } else {
        last = event;
        pressed = target;
      }
    },
    true,
  );
}

const isSecondTap = (first: MouseEvent, { timeStamp, clientX, clientY }: MouseEvent) =>
  timeStamp - first.timeStamp < DOUBLE_TAP && Math.hypot(clientX - first.clientX, clientY - first.clientY) < REACH;

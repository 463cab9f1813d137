/** A browser takes the focus from a button that is disabled, such as one that works. It gets it back, and ignores presses all the same. */
export const keepFocus = () =>
  document.addEventListener('focusout', ({ target }) => {
    if (!(target instanceof HTMLButtonElement && target.disabled)) return;
    target.disabled = false;
    target.focus({ preventScroll: true });
  });

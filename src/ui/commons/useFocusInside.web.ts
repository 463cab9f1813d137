import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** While a view is open above the rest, keeps the keyboard and screen reader focus inside it, and then puts it back. */
export function useFocusInside(view: RefObject<View | null>, isOpen = true) {
  useEffect(() => {
    if (!isOpen) return;
    const opener = document.activeElement as HTMLElement | null;
    const top = view.current as unknown as HTMLElement;
    const covered = findCovered(top);
    for (const element of covered) element.inert = true;
    top.focus({ preventScroll: true });
    return () => {
      for (const element of covered) element.inert = false;
      opener?.focus({ preventScroll: true });
    };
  }, [view, isOpen]);
}

function findCovered(top: HTMLElement) {
  const covered: HTMLElement[] = [];
  for (let element: Element | null = top; element && element !== document.body; element = element.parentElement) {
    for (let before = element.previousElementSibling; before; before = before.previousElementSibling) {
      if (before instanceof HTMLElement && !before.inert) covered.push(before);
    }
  }
  return covered;
}

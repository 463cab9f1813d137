import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * For the outermost view of a dialog above a screen: `<View {...useModalLayer(title)} style={styles.layer}>`.
 * While it is open, keeps the keyboard and screen reader focus inside it, and then puts it back.
 */
export function useModalLayer(label: string | undefined, isOpen = true) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (!isOpen) return;
    const opener = document.activeElement as HTMLElement | null;
    const top = ref.current as unknown as HTMLElement;
    // A sheet without a title has one among its content.
    top.ariaLabel ??= top.querySelector('h1')?.textContent ?? null;
    const covered = findCovered(top);
    for (const element of covered) element.inert = true;
    top.focus({ preventScroll: true });
    return () => {
      for (const element of covered) element.inert = false;
      opener?.focus({ preventScroll: true });
    };
  }, [isOpen]);
  return { ref, role: 'dialog', 'aria-modal': true, accessibilityLabel: label, tabIndex: -1 } as const;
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

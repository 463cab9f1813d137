import type { MouseEvent } from 'react';
import { Dimensions, type KeyboardAvoidingViewProps, StyleSheet, View } from 'react-native';

/** In a browser the app itself ends at the keyboard. As on a phone, pressing a button leaves the keyboard open. */
export function KeyboardAvoidingView({ style, children }: KeyboardAvoidingViewProps) {
  return (
    <View {...{ onMouseDown: keepFocus }} style={[styles.body, style]}>
      {children}
    </View>
  );
}

function keepFocus(event: MouseEvent) {
  if (document.activeElement?.matches('input, textarea') && (event.target as Element).closest('[role=button], [role=menuitem]'))
    event.preventDefault();
}

/** Leaves space for an error message below the field. */
const ROOM = 24;

/** Scrolls the focused field out from behind the buttons at the lower edge, also after the keyboard has opened. */
function showField() {
  const field = document.activeElement;
  if (!field?.matches('input, textarea')) return;
  let area = field.parentElement;
  while (area && !/auto|scroll/.test(getComputedStyle(area).overflowY)) area = area.parentElement;
  const hidden = area && field.getBoundingClientRect().bottom + ROOM - area.getBoundingClientRect().bottom;
  if (hidden && hidden > 0) area?.scrollBy(0, hidden);
}

/** On an iPhone the keyboard covers the lower part of the page, instead of making it lower. */
function endAtKeyboard() {
  const root = document.getElementById('root');
  if (root) root.style.height = `${Dimensions.get('window').height}px`;
  movePageBack();
  requestAnimationFrame(showField);
}

/** To show the field, Safari also moves the page up. Customers who have enlarged the page can move it. */
function movePageBack() {
  if (visualViewport?.scale === 1) window.scrollTo(0, 0);
}

window.addEventListener('focusin', () => requestAnimationFrame(showField));
visualViewport?.addEventListener('scroll', movePageBack);
Dimensions.addEventListener('change', endAtKeyboard);

const styles = StyleSheet.create({ body: { flex: 1 } });

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/** What appears within this time is said in one go, and once: an iPhone breaks off the first of two announcements. In milliseconds. */
const AT_ONCE = 100;
const waiting = new Set<string>();

function say(text: string) {
  if (waiting.size === 0) setTimeout(speak, AT_ONCE);
  waiting.add(text);
}

function speak() {
  AccessibilityInfo.announceForAccessibility([...waiting].join('\n'));
  waiting.clear();
}

/** Reads out a text that appears because something has happened, such as an error. Browsers do it by themselves, if the text has `aria-live` or `role="alert"`. */
export function useNews(text: string | null | undefined) {
  useEffect(() => {
    if (text) say(text);
  }, [text]);
}

/**
 * For a view whose text is always there: `<Text {...useLiveText(price)}>`. Reads out what it changes to while the screen is in front, not what it opens with.
 * Nothing is said while the text is empty or unknown.
 */
export function useLiveText(text: string | number | undefined) {
  const known = useRef(text);
  const isInFront = useIsFocused();
  useEffect(() => {
    if (text === undefined || text === '' || text === known.current) return;
    known.current = text;
    if (isInFront) say(String(text));
  }, [text, isInFront]);
  return {};
}

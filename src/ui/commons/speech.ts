import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Texts that appear within this time are said together, because on an iPhone a second announcement breaks off the first. In milliseconds. */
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

/** Reads out a text that appears because something has happened. For a text alone use `AlertText`; a browser needs `role="alert"` around others. */
export function useNews(text: string | null | undefined) {
  useEffect(() => {
    if (text) say(text);
  }, [text]);
}

/**
 * For a view whose text is always there: `<Text {...useLiveText(price)}>`. While the screen is in front, each new text is read out,
 * but neither the one with which it opens nor an empty one.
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

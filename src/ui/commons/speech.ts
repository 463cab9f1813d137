import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Texts that appear within this time are said together, because a second announcement can break off the first. In milliseconds. */
const AT_ONCE = 100;
const waiting = new Set<string>();

function say(text: string) {
  if (waiting.size === 0) setTimeout(speak, AT_ONCE);
  waiting.add(text);
}

/** An iPhone would break it off for what it reads next, such as the screen below a dialog that closes. Android ignores the options. */
function speak() {
  AccessibilityInfo.announceForAccessibilityWithOptions([...waiting].join('\n'), { queue: true, priority: 'high' });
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
 * but neither the first nor an empty one. While the first one isn't known yet, the text is undefined.
 * With an `id`, an equal text counts as new if its id is.
 */
export function useLiveText(text: string | number | undefined, id: string | number | undefined = text) {
  const known = useRef(id);
  const isInFront = useIsFocused();
  useEffect(() => {
    const before = known.current;
    if (text === '' || id === before) return;
    known.current = id;
    if (isInFront && before !== undefined && text !== undefined) say(String(text));
  }, [text, id, isInFront]);
  return {};
}

import { useLayoutEffect, useRef } from 'react';
import type { TextProps } from 'react-native';
import { joinTexts } from './joinTexts';
import { Text } from './Text';
import type { TextSwitches } from './tokens';

/** One line. If it is too long, its letters become smaller. */
export function ShrinkingText({ children, ...properties }: TextProps & TextSwitches) {
  const words = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    if (!words.current?.parentElement) return;
    const { style, parentElement: line } = words.current;
    style.fontSize = '';
    style.letterSpacing = '';
    const { scrollWidth, clientWidth } = line;
    if (scrollWidth <= clientWidth) return;
    style.fontSize = `${clientWidth / scrollWidth}em`;
    // The gaps between the letters wouldn't shrink with them.
    style.letterSpacing = '0';
  });
  return (
    <Text {...properties} numberOfLines={1}>
      <span ref={words}>{joinTexts(children)}</span>
    </Text>
  );
}

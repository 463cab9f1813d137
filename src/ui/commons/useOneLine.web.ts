import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { TextProps } from 'react-native';

/** Browsers don't report lines, so the element is measured before it is painted. */
export function useOneLine(onTooLong: () => void): Pick<TextProps, 'numberOfLines'> {
  const element = useRef<HTMLElement>(null);
  const measure = useEffectEvent(() => {
    const { scrollWidth = 0, clientWidth = 0 } = element.current ?? {};
    if (scrollWidth > clientWidth) onTooLong();
  });
  useLayoutEffect(() => measure());
  return { ref: element, numberOfLines: 1 } as Pick<TextProps, 'numberOfLines'>;
}

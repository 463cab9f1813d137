import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { TextProps } from 'react-native';

/** A browser tells nothing of its lines: the element is measured before anybody sees it. */
export function useOneLine(onTooLong: () => void): Pick<TextProps, 'numberOfLines'> {
  const element = useRef<HTMLElement>(null);
  const measure = useEffectEvent(() => {
    const { scrollWidth = 0, clientWidth = 0 } = element.current ?? {};
    if (scrollWidth > clientWidth) onTooLong();
  });
  useLayoutEffect(() => measure());
  return { ref: element, numberOfLines: 1 } as Pick<TextProps, 'numberOfLines'>;
}

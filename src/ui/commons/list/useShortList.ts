import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A list that doesn't fill the screen can't be scrolled, and then never reports that its end is near. */
export function useShortList(onEndNear: () => void) {
  const heights = useRef({ list: 0, rows: 0 });
  const measure = (known: Partial<typeof heights.current>) => {
    heights.current = { ...heights.current, ...known };
    const { list, rows } = heights.current;
    if (rows > 0 && rows <= list) onEndNear();
  };
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, rows: number) => measure({ rows }),
  };
}

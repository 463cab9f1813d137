type Box = { readonly x: number; readonly y: number; readonly width: number; readonly height: number };

/** The part of a view inside a window that begins at 0, 0: from 0 to 1. */
export function calculateIntersectionPercentage({ x, y, width, height }: Box, window: Pick<Box, 'width' | 'height'>) {
  if (!(width > 0 && height > 0)) return 0;
  const across = Math.min(window.width, x + width) - Math.max(0, x);
  const down = Math.min(window.height, y + height) - Math.max(0, y);
  return across > 0 && down > 0 ? (across * down) / (width * height) : 0;
}

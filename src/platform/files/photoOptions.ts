export type PhotoOptions = {
  /** The longest side in pixels; smaller photos keep their size. */
  readonly maxSide: number;
  /** From 0 to 1. */
  readonly quality: number;
};

/** The largest size within `maxSide` that keeps the photo's shape. */
export function fitWithin({ width, height }: { readonly width: number; readonly height: number }, maxSide: number) {
  const scale = Math.min(1, maxSide / Math.max(width, height));
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}

export type PhotoOptions = {
  /** Neither side gets longer than this many pixels; a smaller photo keeps its size. */
  readonly maxSide: number;
  /** From 0 to 1. */
  readonly quality: number;
};

/** The size at which a photo fits, with its shape kept. */
export function fitWithin({ width, height }: { readonly width: number; readonly height: number }, maxSide: number) {
  const scale = Math.min(1, maxSide / Math.max(width, height));
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}

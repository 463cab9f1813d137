/** A rectangle in the window. */
export type Frame = { readonly x: number; readonly y: number; readonly width: number; readonly height: number };
/** Which edges of the bubble and the target are aligned; by default their centres. */
export type Alignment = 'leading' | 'trailing';

const MARGIN = 10;
export const ARROW_WIDTH = 13;

type Question = {
  readonly target: Frame;
  readonly bubble: Frame;
  readonly alignment?: Alignment;
  readonly isAbove: boolean;
  readonly windowWidth: number;
};

/** The position of a bubble that is completely on the screen, and the distance of the arrow from its left edge. */
export function placeTooltip({ target, bubble, alignment, isAbove, windowWidth }: Question) {
  const slack = target.width - bubble.width;
  const wanted = target.x + (alignment === 'leading' ? 0 : alignment === 'trailing' ? slack : slack / 2);
  const x = Math.max(MARGIN, Math.min(wanted, windowWidth - MARGIN - bubble.width));
  const start = Math.max(x, target.x);
  const end = Math.min(x + bubble.width, target.x + target.width);
  return {
    x,
    y: isAbove ? target.y - bubble.height : target.y + target.height,
    arrow: Math.round((start + end) / 2 - x - ARROW_WIDTH / 2),
  };
}

/** Not laid out yet, or outside the window. */
export const isEmpty = ({ x, y, width, height }: Frame) => width <= 0 || height <= 0 || x < 0 || y < 0;

import { sway } from './brush';
import { finishes } from './finishes';
import type { Food } from './food';
import { greens } from './greens';
import { meats } from './meats';
import { wraps } from './wraps';

export const foods: Readonly<Record<string, Food>> = { ...meats, ...greens, ...wraps, ...finishes };

/** How far from its middle a piece lies, and how it is turned. */
function place({ lies, count }: Food, index: number, seed: number): readonly [x: number, y: number, angle: number] {
  const middle = index - (count - 1) / 2;
  if (lies === 'row') return count === 1 ? [0, 0, 0] : [0, middle * (count > 3 ? 46 : 56), sway(seed + index) * 3];
  if (lies === 'fan') return [middle * (110 / Math.max(3, count - 1)), Math.abs(middle) ** 1.6 * 3, middle * 7];
  const reach = (lies === 'strewn' ? 112 : 60) * Math.sqrt((index + 0.4) / count);
  return [Math.cos(index * 2.4 + seed) * reach, Math.sin(index * 2.4 + seed) * reach, sway(seed * 3 + index) * 70];
}

/** A food with all its pieces around `x`, `y`; one that is strewn goes all over the dish instead. */
export function drawFood(name: string, x: number, y: number, size: number, seed: number) {
  const food = foods[name];
  if (!food) throw new Error(`No food ${name}`);
  const pieces = Array.from({ length: food.count }, (_, index) => {
    const [left, top, angle] = place(food, index, seed);
    return `<g transform="translate(${left.toFixed(1)} ${top.toFixed(1)}) rotate(${angle.toFixed()})">${food.draw(index + seed)}</g>`;
  });
  const turn = ((seed * 37) % 50) - 25;
  return `<g transform="translate(${x} ${y}) scale(${size / 160}) rotate(${turn})">${pieces.join('')}</g>`;
}

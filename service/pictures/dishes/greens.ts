import { bar, disc, fill, leaf, line, oval, round, shine, slice, stick, sway, turned } from './brush';
import type { Food } from './food';

/** What grows. */
export const greens: Readonly<Record<string, Food>> = {
  tofu: { lies: 'heap', count: 6, draw: () => bar('sauce', 54, 52, 10, 4) + bar('tofu', 54, 46, 10, -3) + shine(12, -9, -13) },
  mushrooms: {
    lies: 'heap',
    count: 6,
    draw: () =>
      `${bar('pale', 19, 40, 8, 15)}<path d="M-37 4C-40 -42 40 -42 37 4Q20 12 0 5Q-20 12 -37 4z" ${fill('mushroom')}/>${shine(10, -13, -17)}`,
  },
  greens: {
    lies: 'fan',
    count: 4,
    draw: (index) =>
      `<path d="M0 -62C44 -60 42 -18 25 2C14 14 -14 14 -25 2C-42 -18 -44 -60 0 -62z" ${fill('leaf')}/><path d="M-12 0Q0 -34 12 0L15 48Q0 60 -15 48z" ${fill('stem')}/>${line(`M0 -46V-12M0 -30L${18 + sway(index) * 4} -40M0 -26L-18 -36`, '#DFF3B4', 3, 0.8)}`,
  },
  lettuce: {
    lies: 'heap',
    count: 5,
    draw: (index) =>
      slice('leek', 56, 46, index + 3) + slice('leaf', 44, 34, index + 9) + line('M-36 8Q0 -8 38 4M-8 0L-20 -20M10 -2L22 -22', '#E5F5BF', 4, 0.8),
  },
  spinach: {
    lies: 'heap',
    count: 16,
    draw: (index) => line(`M-46 ${sway(index) * 10}Q-8 ${-16 + sway(index + 3) * 12} 20 0`, '#4E9A33', 6) + turned(sway(index) * 20, leaf(44), 16),
  },
  sprouts: {
    lies: 'heap',
    count: 16,
    draw: (index) =>
      line(`M-34 4Q0 ${-12 + sway(index) * 10} 30 0`, '#B9AD86', 9) +
      line(`M-34 4Q0 ${-12 + sway(index) * 10} 30 0`, '#F7F3E2', 6) +
      disc('corn', 7, 33, 0),
  },
  leeks: {
    lies: 'row',
    count: 1,
    draw: () =>
      [-40, -24, -8, 8, 24, 40]
        .map((y) => `${bar('leek', 190, 13, 6, y)}<rect x="-97" y="${y - 7}" width="50" height="14" rx="7" ${fill('white')}/>`)
        .join(''),
  },
  stuffed: { lies: 'fan', count: 3, draw: () => disc('leaf', 44) + disc('ball', 30) + shine(8, -8, -9) },
  radish: { lies: 'heap', count: 9, draw: () => bar('kimchi', 40, 38, 8) + bar('glaze', 30, 28, 6) + shine(8, -7, -8) },
  kimchi: {
    lies: 'heap',
    count: 7,
    draw: (index) => slice('kimchi', 48, 28, index) + line('M-30 2Q0 -14 32 0', '#FFE9CE', 8, 0.75) + line('M-12 14L8 10', '#B32A10', 4, 0.6),
  },
  cucumber: { lies: 'fan', count: 5, draw: () => round('leaf', 'stem', '#A9CF6C', 6) },
  tomato: { lies: 'fan', count: 4, draw: () => round('red', 'red', '#FFD08A', 5, 38) },
  carrot: { lies: 'heap', count: 24, draw: (index) => stick(index % 3 ? 'orange' : 'rice')(index) },
  corn: { lies: 'heap', count: 34, draw: () => bar('corn', 19, 17, 6) },
  broccoli: {
    lies: 'heap',
    count: 4,
    draw: () => bar('leek', 20, 44, 8, 18) + [-22, 22, 0, -12, 13].map((x, index) => disc('broccoli', 20, x, [-4, -4, -24, -8, -10][index])).join(''),
  },
  avocado: {
    lies: 'fan',
    count: 7,
    draw: () => `<path d="M-16 -50Q34 0 -16 50Q2 0 -16 -50z" ${fill('leaf')}/><path d="M-13 -45Q24 0 -13 45Q1 0 -13 -45z" ${fill('avocado')}/>`,
  },
  pineapple: {
    lies: 'heap',
    count: 6,
    draw: () =>
      `<path d="M-36 -22Q0 -40 36 -22L10 32Q0 38 -10 32z" ${fill('corn')}/>${line('M-20 -20L-4 26M0 -26V28M20 -20L4 26', '#D08A12', 3, 0.5)}`,
  },
  eggplant: { lies: 'fan', count: 5, draw: () => round('purple', 'crumb', '#CDB27C', 6) },
  potato: { lies: 'heap', count: 6, draw: (index) => slice('golden', 34, 28, index) + shine(10, -9, -9) },
  beans: { lies: 'heap', count: 22, draw: () => oval('bean', 14, 10) + shine(4, -3, -3) },
  lime: { lies: 'fan', count: 2, draw: () => round('leaf', 'stem', '#C5DF7D', 8, 34) },
  mango: { lies: 'fan', count: 6, draw: (index) => slice('yolk', 22, 52, index) + shine(7, -5, -20) },
  banana: { lies: 'fan', count: 6, draw: () => disc('crumb', 33) + line('M-7 0H7M0 -7V7', '#B78B4B', 3, 0.6) },
  jelly: { lies: 'heap', count: 8, draw: (index) => `<g opacity=".9">${bar(index % 3 ? 'jelly' : 'red', 36, 34, 8)}</g>${shine(8, -6, -8)}` },
  panna: { lies: 'heap', count: 8, draw: () => bar('white', 40, 38, 9) + shine(9, -6, -8) },
  pomelo: { lies: 'heap', count: 12, draw: (index) => slice('rice', 25, 15, index) + line('M-12 0Q0 -5 12 0', '#CFE2A4', 2) },
  taro: { lies: 'heap', count: 7, draw: () => `<rect x="-20" y="-19" width="40" height="38" rx="9" fill="#C9A6DC"/>${shine(8, -6, -8)}` },
};

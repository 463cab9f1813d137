import { bar, disc, fill, line, oval, shine, slice, sway, turned } from './brush';
import type { Food } from './food';

/** Meat, eggs, and what comes from the water. */
export const meats: Readonly<Record<string, Food>> = {
  beef: {
    lies: 'heap',
    count: 7,
    draw: (index) =>
      slice('beef', 50, 31, index) + line('M-32 -4Q-8 -15 10 -6T34 2', '#F3D6C2', 4, 0.75) + line('M-22 12Q0 4 22 13', '#F3D6C2', 3, 0.6),
  },
  brisket: {
    lies: 'fan',
    count: 6,
    draw: (index) => slice('beef', 27, 52, index) + line('M-16 -38Q-25 0 -15 36', '#FFE9BF', 10, 0.95) + line('M4 -30Q-2 0 6 30', '#F3D6C2', 3, 0.6),
  },
  grilled: {
    lies: 'heap',
    count: 6,
    draw: (index) => slice('grilled', 46, 32, index) + line('M-24 -16L-10 16M-2 -20L12 18M20 -16L30 8', '#4A1D07', 5, 0.55) + shine(13, -14, -14),
  },
  chop: {
    lies: 'row',
    count: 1,
    draw: () =>
      turned(
        -18,
        `<path d="M-92 -8Q-90 -62 -20 -60Q52 -66 84 -26Q104 12 66 36Q20 66 -36 52Q-88 42 -92 -8z" ${fill('grilled')}/>` +
          line('M-92 10Q-60 54 -4 56', '#FFE3B0', 12, 0.9) +
          line('M-58 -36L-30 34M-22 -46L8 40M16 -48L44 34M52 -38L74 14', '#4A1D07', 7, 0.5) +
          shine(24, -30, -34),
      ),
  },
  belly: {
    lies: 'fan',
    count: 6,
    draw: () =>
      bar('lacquer', 32, 100, 8) +
      '<path d="M-8 -48h7v96h-7z" fill="#FFEFD2"/><path d="M-1 -48h7v96h-7z" fill="#D98C6B"/><path d="M6 -48h5v96H6z" fill="#FFEFD2"/>',
  },
  chicken: {
    lies: 'fan',
    count: 6,
    draw: (index) => slice('pale', 25, 50, index) + line('M-17 -34Q-26 0 -15 34', '#E9A93C', 9) + line('M2 -28Q-3 0 5 28', '#D9B98A', 2.5, 0.7),
  },
  shredded: {
    lies: 'heap',
    count: 22,
    draw: (index) => turned(sway(index) * 80, slice(index % 4 ? 'pale' : 'skin', 40, 7, index)),
  },
  ribs: {
    lies: 'fan',
    count: 4,
    draw: (index) =>
      `<path d="M-8 -34V-74Q-12 -88 0 -86Q12 -88 8 -74V-34z" ${fill('white')}/><path d="M-22 -50Q0 -60 22 -50Q27 0 21 54Q0 66 -21 54Q-27 0 -22 -50z" ${fill('tender')}/>` +
      line(`M-11 ${-32 + sway(index) * 6}Q-15 4 -10 40M8 -26Q12 6 7 36`, '#E9B48B', 4, 0.5) +
      shine(8, -6, -38),
  },
  shank: {
    lies: 'heap',
    count: 4,
    draw: (index) =>
      slice('beef', 50, 40, index) +
      line('M-36 6Q-30 -24 2 -27M-20 24Q12 30 34 8', '#F3D6C2', 5, 0.6) +
      oval('crumb', 17, 13, 8, 2) +
      oval('sauce', 8, 6, 8, 2),
  },
  wings: {
    lies: 'heap',
    count: 5,
    draw: (index) =>
      `<path d="M-46 8Q-48 -22 -14 -26Q22 -30 34 -8L58 6Q66 16 54 18L30 16Q4 34 -22 28Q-44 24 -46 8z" ${fill('glaze')}/>${shine(13, -16 + sway(index) * 3, -10)}${line('M-22 14Q0 20 18 8', '#FFD08A', 4, 0.5)}`,
  },
  drumsticks: {
    lies: 'fan',
    count: 2,
    draw: (index) =>
      turned(
        index * 16 - 12,
        `<path d="M-9 34L-10 82Q-24 84 -20 98Q-12 106 0 96Q12 106 20 98Q24 84 10 82L9 34z" ${fill('white')}/><path d="M0 -88Q52 -84 50 -28Q46 20 14 48Q0 56 -14 48Q-46 20 -50 -28Q-52 -84 0 -88z" ${fill('golden')}/>${Array.from({ length: 16 }, (_, dot) => `<circle cx="${(sway(dot) * 36).toFixed()}" cy="${(-26 + sway(dot + 20) * 48).toFixed()}" r="${4 + (dot % 4)}" fill="${dot % 2 ? '#FFE7A6' : '#9A4E12'}" opacity=".4"/>`).join('')}${shine(17, -18, -52)}`,
      ),
  },
  nuggets: { lies: 'heap', count: 9, draw: (index) => slice('golden', 31, 26, index) + shine(8, -8, -8) },
  duck: {
    lies: 'fan',
    count: 7,
    draw: (index) => slice('ball', 25, 52, index) + line('M-15 -36Q-24 0 -14 36', '#B8400F', 13) + line('M-19 -26Q-25 -6 -20 12', '#FFB46B', 3, 0.8),
  },
  meatballs: { lies: 'heap', count: 5, draw: () => disc('ball', 32) + shine(11, -10, -13) },
  ham: { lies: 'fan', count: 5, draw: (index) => slice('skin', 28, 44, index) + slice('pale', 24, 40, index) },
  sausage: {
    lies: 'fan',
    count: 7,
    draw: (index) =>
      oval('sausage', 23, 36) +
      [0, 1, 2, 3].map((dot) => `<circle cx="${sway(index * 7 + dot) * 12}" cy="${-21 + dot * 14}" r="3.5" fill="#FFD9C4"/>`).join(''),
  },
  skewers: {
    lies: 'row',
    count: 3,
    draw: (index) =>
      bar('shell', 196, 6, 3) +
      [-62, -21, 20, 61]
        .map((x, place) => turned(0, slice('grilled', 24, 22, index * 5 + place) + line('M-8 -12L2 12', '#4A1D07', 4, 0.5) + shine(7, -5, -9), x))
        .join(''),
  },
  egg: { lies: 'row', count: 2, draw: () => oval('white', 42, 50) + disc('yolk', 24, 0, 4) + shine(8, -7, -6) },
  omelette: { lies: 'row', count: 1, draw: (index) => slice('white', 84, 76, index + 4) + disc('yolk', 31, 4, 2) + shine(11, -6, -10) },
  shrimp: {
    lies: 'heap',
    count: 4,
    draw: () => {
      const body = 'M26 -28A34 34 0 1 0 28 30';
      return `<path d="M22 22L52 28L44 46L24 40z" ${fill('red')}/><path d="${body}" fill="none" stroke="url(#shrimp)" stroke-width="27" stroke-linecap="round"/><path d="${body}" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="25" stroke-dasharray="4 15"/>`;
    },
  },
  squid: {
    lies: 'heap',
    count: 6,
    draw: () => '<circle r="25" fill="none" stroke="#D9B3AC" stroke-width="20"/><circle r="25" fill="none" stroke="#FFF8F5" stroke-width="15"/>',
  },
  fish: {
    lies: 'row',
    count: 1,
    draw: () =>
      turned(
        -24,
        `<path d="M60 -4Q78 -34 100 -36Q90 0 100 36Q78 32 60 8z" ${fill('fish')}/><path d="M-24 -36Q2 -62 34 -34zM-16 38Q4 58 24 34z" ${fill('fish')}/><path d="M-100 4Q-82 -42 -22 -42Q42 -40 72 0Q38 42 -22 44Q-78 44 -100 4z" ${fill('fish')}/>` +
          line('M-52 -34Q-36 2 -54 38', '#7A3E12', 4, 0.6) +
          line('M-28 -30L-6 26M4 -30L26 22M34 -20L50 12', '#7A3E12', 5, 0.5) +
          '<circle cx="-74" cy="-10" r="8" fill="#fff"/><circle cx="-74" cy="-10" r="4" fill="#21272f"/>' +
          shine(13, -22, -26),
      ),
  },
  salmon: {
    lies: 'fan',
    count: 5,
    draw: (index) => slice('salmon', 28, 54, index) + line('M-18 -26Q0 -36 18 -26M-22 -4Q0 -16 22 -4M-20 18Q0 6 20 18', '#FFE3D2', 4, 0.9),
  },
  crab: {
    lies: 'heap',
    count: 8,
    draw: (index) => `${slice('crab', 36, 29, index) + shine(9, -9, -9)}<circle cx="${sway(index) * 14}" cy="9" r="4" fill="#A5411A" opacity=".5"/>`,
  },
  crabs: {
    lies: 'row',
    count: 1,
    draw: () => {
      const half = `${line('M50 6Q88 0 96 32M52 20Q82 24 84 54M46 32Q70 42 66 70', '#8F2410', 15)}${line('M50 6Q88 0 96 32M52 20Q82 24 84 54M46 32Q70 42 66 70', '#EE6A35', 11)}<path d="M40 -22Q62 -40 58 -62Q40 -96 84 -98Q76 -84 84 -76Q98 -84 100 -90Q112 -52 78 -46Q72 -20 50 -8z" ${fill('red')}/>`;
      return `${half}<g transform="scale(-1 1)">${half}</g><path d="M0 -42Q72 -42 70 6Q56 50 0 50Q-56 50 -70 6Q-72 -42 0 -42z" ${fill('crabshell')}/>${line('M-30 18Q0 32 30 18M-18 -12Q0 -4 18 -12', '#8F2410', 4, 0.5)}${shine(20, -26, -20)}`;
    },
  },
  clams: {
    lies: 'heap',
    count: 5,
    draw: () =>
      `<path d="M0 38C-62 20 -50 -40 0 -42C50 -40 62 20 0 38z" ${fill('shell')}/>${line('M0 30L-32 -18M0 30L-12 -34M0 30L12 -34M0 30L32 -18', '#8E6740', 2.5, 0.5)}` +
      oval('yolk', 23, 17, 0, -2) +
      shine(8, -7, -8),
  },
  snails: {
    lies: 'heap',
    count: 7,
    draw: () => disc('snail', 33) + line('M0 0a7 7 0 0 1 12 6a15 15 0 0 1 -26 2a22 22 0 0 1 36 -20', '#F1D3A6', 4, 0.75) + shine(8, -13, -16),
  },
  fishcake: {
    lies: 'fan',
    count: 6,
    draw: (index) => slice('golden', 27, 44, index) + slice('rice', 22, 37, index) + line('M-6 -14l6 4M4 10l6 4', '#5EA636', 4, 0.7),
  },
};

import { bar, disc, fill, line, oval, shine, slice, sway, turned } from './brush';
import type { Food } from './food';

/** What hands and pans make of dough and rice. */
export const wraps: Readonly<Record<string, Food>> = {
  rolls: {
    lies: 'row',
    count: 3,
    draw: () =>
      bar('rice', 186, 52, 25) +
      `<g opacity=".75">${bar('leek', 158, 18, 9, 12)}${[-52, 0, 52].map((x) => oval('shrimp', 23, 11, x, -7)).join('')}</g>${line('M-76 -18H70', '#fff', 5, 0.8)}`,
  },
  crisp: {
    lies: 'row',
    count: 4,
    draw: (index) =>
      bar('crust', 160, 42, 17) +
      Array.from(
        { length: 9 },
        (_, dot) => `<circle cx="${-64 + dot * 16}" cy="${sway(index * 9 + dot) * 13}" r="${3 + (dot % 3)}" fill="#9A5312" opacity=".28"/>`,
      ).join('') +
      line('M-66 -13H50', '#FFEFC4', 5, 0.7),
  },
  sheets: {
    lies: 'row',
    count: 4,
    draw: (index) =>
      bar('rice', 184, 46, 14) +
      Array.from(
        { length: 10 },
        (_, dot) =>
          `<ellipse cx="${-74 + dot * 16}" cy="${sway(index * 5 + dot) * 11}" rx="6" ry="4" fill="${dot % 3 ? '#B07C58' : '#4E3A2E'}" opacity=".42"/>`,
      ).join('') +
      line('M-80 -15H76', '#fff', 5, 0.9),
  },
  pancake: {
    lies: 'row',
    count: 1,
    draw: () =>
      `<path d="M-104 22Q-96 -86 0 -88Q96 -86 104 22Q0 58 -104 22z" ${fill('yolk')}/><path d="M-104 22Q-96 -86 0 -88Q96 -86 104 22" fill="none" stroke="#B5650F" stroke-width="7" stroke-dasharray="15 5" stroke-opacity=".55"/>` +
      Array.from(
        { length: 16 },
        (_, dot) => `<circle cx="${sway(dot) * 76}" cy="${-18 + sway(dot + 40) * 38}" r="${5 + (dot % 4)}" fill="#C9740F" opacity=".28"/>`,
      ).join(''),
  },
  dumplings: {
    lies: 'heap',
    count: 5,
    draw: () =>
      `<path d="M-46 14Q-40 -38 0 -38Q40 -38 46 14Q0 36 -46 14z" ${fill('white')}/><ellipse cy="4" rx="27" ry="14" fill="#F5A98C" opacity=".5"/>${line('M-30 -14L-22 0M-12 -28L-9 -10M12 -28L9 -10M30 -14L22 0', '#CDBFA9', 3, 0.9)}`,
  },
  maki: {
    lies: 'heap',
    count: 6,
    draw: () => disc('seaweed', 37) + disc('rice', 32) + disc('orange', 9, -7, -5) + disc('leaf', 8, 8, -4) + disc('corn', 8, 1, 9),
  },
  samosas: {
    lies: 'heap',
    count: 3,
    draw: () =>
      `<path d="M0 -56Q10 -56 58 30Q56 46 0 46Q-56 46 -58 30Q-10 -56 0 -56z" ${fill('golden')}/>${line('M-44 28Q0 40 44 28', '#8F4E14', 4, 0.5)}${shine(13, -8, -14)}`,
  },
  nachos: {
    lies: 'heap',
    count: 13,
    draw: (index) => `<path d="M0 -38L36 28Q0 36 -36 28z" ${fill(index % 3 ? 'corn' : 'golden')}/>${line('M-16 14Q-4 -6 12 10', '#FFF0B8', 8, 0.9)}`,
  },
  naan: {
    lies: 'row',
    count: 1,
    draw: () =>
      slice('crumb', 104, 78, 3) +
      Array.from(
        { length: 13 },
        (_, dot) =>
          `<ellipse cx="${sway(dot) * 72}" cy="${sway(dot + 30) * 48}" rx="${9 + (dot % 3) * 4}" ry="${7 + (dot % 2) * 4}" fill="#A2601F" opacity=".45"/>`,
      ).join('') +
      line('M-40 -20l6 6M14 22l7 -4M34 -14l6 5M-14 12l8 2', '#4E9A33', 6),
  },
  dough: {
    lies: 'row',
    count: 2,
    draw: () =>
      bar('golden', 190, 34, 17, -13) +
      bar('golden', 190, 34, 17, 13) +
      line('M-80 0H80', '#8F4E14', 4, 0.6) +
      line('M-76 -20H60', '#FFEFC4', 5, 0.7),
  },
  buns: {
    lies: 'heap',
    count: 3,
    draw: () =>
      disc('white', 52) +
      Array.from({ length: 8 }, (_, index) => turned(index * 45, line('M9 0Q24 10 38 2', '#D6CAB5', 4, 0.8))).join('') +
      '<circle r="6" fill="#E3B98A"/>',
  },
  cups: {
    lies: 'heap',
    count: 6,
    draw: () => `${disc('white', 36) + disc('rice', 29) + oval('shrimp', 15, 8, 0, 0)}<circle cx="12" cy="-10" r="4" fill="#5EA636"/>`,
  },
  ricecakes: { lies: 'heap', count: 9, draw: () => bar('kimchi', 74, 24, 12) + line('M-24 -5H20', '#FFD9BC', 5, 0.8) },
  noodleheap: {
    lies: 'heap',
    count: 12,
    draw: (index) =>
      [-16, -8, 0, 8, 16]
        .map(
          (y) =>
            line(`M-54 ${y + 8}Q0 ${y - 22 + sway(index) * 8} 54 ${y + 8}`, '#5B3210', 8, 0.5) +
            line(`M-54 ${y + 8}Q0 ${y - 22 + sway(index) * 8} 54 ${y + 8}`, '#E9B765', 6),
        )
        .join(''),
  },
};

import { bar, disc, line, oval, shine, sprig } from './brush';
import type { Food } from './food';

/** What stands beside a dish, and what is strewn over it. */
export const finishes: Readonly<Record<string, Food>> = {
  dip: {
    lies: 'row',
    count: 1,
    draw: () => `${disc('white', 78) + disc('sauce', 62)}${line('M-20 -12h10M14 12h9M8 -22h9', '#D92E22', 8)}${shine(18, -22, -26)}`,
  },
  paste: {
    lies: 'row',
    count: 1,
    draw: () => `${disc('white', 78) + disc('paste', 62)}${line('M14 10h9M-10 18h9', '#D92E22', 8)}${shine(18, -22, -26)}`,
  },
  towel: {
    lies: 'row',
    count: 1,
    draw: () => bar('white', 170, 62, 28) + line('M-62 -14H60M-62 2H66', '#BFE4F7', 6) + line('M74 -12a12 12 0 1 0 0 22', '#CFC8BA', 3),
  },
  herbs: { lies: 'row', count: 1, draw: () => sprig },
  scallion: {
    lies: 'strewn',
    count: 26,
    draw: (index) => `<circle r="${6 + (index % 3)}" fill="none" stroke="${index % 3 ? '#5EA636' : '#A7D65C'}" stroke-width="5"/>`,
  },
  chili: { lies: 'strewn', count: 9, draw: () => '<ellipse rx="10" ry="8" fill="#FFE0B8" stroke="#DB2A1C" stroke-width="6"/>' },
  peanuts: { lies: 'strewn', count: 22, draw: () => `${oval('golden', 10, 7)}${line('M-6 0H6', '#A4611A', 1.5, 0.6)}` },
  shallots: { lies: 'strewn', count: 24, draw: () => line('M-9 4Q0 -10 10 3', '#A8561A', 6) + line('M-7 2Q0 -8 8 1', '#F0AE55', 2.5) },
  flakes: { lies: 'strewn', count: 26, draw: () => bar('white', 26, 6, 3) },
  sesame: { lies: 'strewn', count: 40, draw: () => oval('crumb', 5, 3) },
};

import { drawFood } from './foods';

/** What a dish comes in, seen from above. Everything is drawn on a square of 480. */
type Vessel = {
  readonly below: string;
  /** What lies over the food again, as the front crust of a sandwich does. */
  readonly above?: string;
  /** Where foods lie, by how many there are: the main one first. */
  readonly spots: readonly (readonly Spot[])[];
};
type Spot = readonly [x: number, y: number, size: number];

// biome-ignore format: a line for each number of foods.
const aroundTheMiddle = [
  [[240, 240, 270]],
  [[188, 208, 200], [304, 290, 172]],
  [[186, 192, 182], [314, 222, 158], [214, 322, 158]],
  [[176, 182, 166], [304, 176, 152], [180, 304, 150], [306, 300, 144]],
  [[172, 178, 156], [304, 170, 142], [160, 300, 140], [314, 290, 138], [238, 240, 130]],
] as const;
// biome-ignore format: a line for each number of foods.
const besideRice = [
  [[292, 284, 230]],
  [[300, 232, 206], [214, 334, 160]],
  [[312, 222, 196], [206, 340, 150], [320, 344, 126]],
  [[314, 214, 184], [182, 334, 142], [294, 350, 130], [162, 160, 110]],
] as const;
// biome-ignore format: a line for each number of things.
const aroundAGlass = [
  [[350, 356, 150]],
  [[352, 356, 150], [124, 380, 112]],
] as const;
// biome-ignore format: a line for each number of things.
const onAShelf = [
  [[240, 236, 360]],
  [[204, 208, 290], [346, 338, 190]],
  [[218, 196, 270], [356, 336, 180], [130, 348, 166]],
  [[190, 180, 220], [330, 186, 190], [160, 332, 180], [316, 336, 190]],
] as const;
/** Along the opening, which runs up to the right. */
const inALoaf = [1, 2, 3, 4].map((count) =>
  Array.from({ length: count }, (_, index): Spot => {
    const along = (index - (count - 1) / 2) * (300 / count);
    return [240 + along * 0.93, 218 - along * 0.38, 190 - count * 14];
  }),
);

/** What a bowl holds: its colour in the light and at the rim, and that of its noodles, if it has any. */
const soups: Readonly<Record<string, readonly [light: string, rim: string, noodles?: string]>> = {
  clear: ['#F8DFA0', '#DDA94F', '#FFFDF5'],
  red: ['#FF9F5C', '#D4481B', '#FFF6E6'],
  dark: ['#BE8344', '#6B3915', '#FFE7A8'],
  turmeric: ['#FFD765', '#E09A17', '#FFE27A'],
  broth: ['#F8DFA0', '#DDA94F'],
  spicy: ['#FF8F4E', '#C93A14'],
  curry: ['#FFCB4F', '#DE8A12'],
  green: ['#D3E497', '#82A845'],
  stew: ['#B5783A', '#65340F'],
  ramen: ['#FFF1D2', '#E5C48D', '#FFE08A'],
  congee: ['#FFFAEE', '#EADBBB'],
  coconut: ['#FFFFFF', '#EFE6D8'],
};

/** What a glass holds: its colour on top and at its bottom, and what lies there. */
const drinks: Readonly<Record<string, readonly [top: string, bottom: string, pearls?: string]>> = {
  tea: ['#E9A04A', '#B9601A'],
  water: ['#EAF7FF', '#BFE4F7'],
  cola: ['#7A3A1E', '#35140A'],
  coffee: ['#6B3A1D', '#2E1407'],
  phin: ['#6B3A1D', '#F3DDB8'],
  latte: ['#B97E4C', '#FFF1DC'],
  milktea: ['#F3D2A6', '#CF9259', '#3A1D10'],
  taro: ['#E4CFF2', '#B38AD1', '#3A1D10'],
  matcha: ['#8DBB55', '#FFF9EA', '#3A1D10'],
  cocoa: ['#8B5433', '#F0D7BC', '#3A1D10'],
  soy: ['#FFFDF4', '#F2E5C6'],
  lime: ['#F2F6B8', '#CFDF6A'],
  orange: ['#FFC14D', '#FB8C1A'],
  peach: ['#FFC38A', '#F4774A'],
  mango: ['#FFD95A', '#F9A91B'],
  berry: ['#FF8C8C', '#DB2D4D'],
  grape: ['#B879D9', '#6B2E93'],
  leafy: ['#A9D765', '#4E9A33'],
  cane: ['#E7EFA0', '#B7CB52'],
  smooth: ['#DDEB9B', '#A6C652'],
  pink: ['#FFD3DA', '#F48CA2'],
};

const circle = (r: number, fill: string, more = '') => `<circle cx="240" cy="240" r="${r}" fill="${fill}" ${more}/>`;
const gradient = (id: string, light: string, deep: string) =>
  `<defs><radialGradient id="${id}" cx=".45" cy=".4" r=".65"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></radialGradient></defs>`;

/** A shadow whose edge is soft from `hard` on, as a share of its radius. */
const castShadow = (x: number, y: number, rx: number, ry: number, hard: number) => `<defs><radialGradient id="cast${hard * 100}">
    <stop offset="${hard}" stop-color="#5b3210" stop-opacity=".4"/><stop offset="1" stop-color="#5b3210" stop-opacity="0"/>
  </radialGradient></defs><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#cast${hard * 100})"/>`;
const shadow = castShadow(248, 266, 222, 218, 0.8);
const china = `${gradient('china', '#fff', '#D5D9E0')}${shadow}${circle(200, 'url(#china)')}${circle(199, 'none', 'stroke="#fff" stroke-width="3" stroke-opacity=".8"')}`;
const plate = `${china}${circle(156, '#fff', 'stroke="#E4E2DE" stroke-width="2"')}${circle(178, 'none', 'stroke="#7FB3C9" stroke-width="3" stroke-opacity=".55"')}`;

/** Strands that lie in loose bundles, each beside the next. */
function drawNoodles(colour: string, reach: number) {
  const bundles = Array.from({ length: 15 }, (_, bundle) => {
    const angle = bundle * 137.5;
    const far = reach * Math.sqrt((bundle + 0.5) / 15) * 0.62;
    const strands = Array.from({ length: 6 }, (_, strand) => {
      const y = strand * 9 - 24;
      const path = `M${-reach * 0.52} ${y + 12}Q0 ${y - 34} ${reach * 0.52} ${y + 12}`;
      return `<path d="${path}" stroke="#8A5A20" stroke-opacity=".38" stroke-width="10"/><path d="${path}" stroke="${colour}" stroke-width="7"/>`;
    });
    const [x, y] = [240 + Math.cos(angle) * far, 240 + Math.sin(angle) * far];
    return `<g transform="translate(${x.toFixed()} ${y.toFixed()}) rotate(${(angle * 1.7) % 360})">${strands.join('')}</g>`;
  });
  return `<g fill="none" stroke-linecap="round">${bundles.join('')}</g>`;
}

function drawRice(colour: string, edge: string) {
  const grains = Array.from({ length: 190 }, (_, index) => {
    const far = 8.6 * Math.sqrt(index);
    const [x, y] = [212 + far * Math.cos(index * 2.4), 214 + far * Math.sin(index * 2.4)];
    return `<ellipse cx="${x.toFixed()}" cy="${y.toFixed()}" rx="12" ry="5.6" transform="rotate(${index * 67} ${x.toFixed()} ${y.toFixed()})"/>`;
  });
  return `${castShadow(217, 224, 136, 134, 0.8)}<circle cx="212" cy="214" r="120" fill="${edge}"/><g fill="${colour}" stroke="${edge}" stroke-width="1.6">${grains.join('')}</g>`;
}

const ribs = Array.from({ length: 14 }, (_, index) => `M${100 + index * 22} 240l26 -58M${100 + index * 22} 240l26 58`).join('');
const bananaLeaf = (turn: number) => `<g transform="rotate(${turn} 240 240)">
  <path d="M52 240Q150 92 428 240Q150 388 52 240z" fill="#5FA244"/>
  <path d="M52 240H428" stroke="#B9DB8C" stroke-width="5"/>
  <path d="${ribs}" stroke="#3F7E2E" stroke-width="2" opacity=".5"/>
</g>`;

const weave = Array.from({ length: 19 }, (_, index) => `M${42 + index * 22} 30v420M30 ${42 + index * 22}h420`).join('');
const tray = `${gradient('bamboo', '#F4D9A2', '#CB9A55')}${shadow}${circle(204, '#A9713A')}${circle(190, 'url(#bamboo)')}
  <clipPath id="inTray">${circle(188, '#000')}</clipPath>
  <path clip-path="url(#inTray)" d="${weave}" stroke="#8A5726" stroke-width="3" opacity=".28"/>
  ${bananaLeaf(-32)}${bananaLeaf(38)}`;

const rings = [60, 104, 148, 180].map((r) => `<ellipse cx="226" cy="246" rx="${r}" ry="${r * 0.94}"/>`).join('');
const board = `${gradient('wood', '#EBC594', '#B97F49')}${shadow}${circle(196, 'url(#wood)')}
  <g fill="none" stroke="#8C5526" stroke-opacity=".2" stroke-width="4">${rings}</g>`;

const pan = `${gradient('iron', '#5A5F66', '#24272C')}${shadow}
  <rect x="196" y="-30" width="88" height="110" rx="30" fill="#2B2E33"/>
  ${circle(196, '#1D2024')}${circle(182, 'url(#iron)')}${circle(150, '#F2A23A', 'opacity=".25"')}`;

const bubbles = Array.from({ length: 26 }, (_, index) => {
  const far = 26 * Math.sqrt(index);
  const [x, y] = [240 + far * Math.cos(index * 2.4), 240 + far * Math.sin(index * 2.4)];
  return `<circle cx="${x.toFixed()}" cy="${y.toFixed()}" r="${7 + (index % 4) * 3}" fill="${index % 3 ? '#FFF6D2' : '#E2702F'}" opacity=".5"/>`;
}).join('');
const pizza = `${gradient('dough', '#F7CE86', '#C67A2B')}${gradient('cheese', '#FFE9A0', '#F5B64A')}${board}
  ${circle(184, 'url(#dough)')}${circle(158, '#D9482B')}${circle(151, 'url(#cheese)')}${bubbles}
  <path d="M82 240H398M240 82V398M128 128L352 352M352 128L128 352" stroke="#B5650F" stroke-opacity=".35" stroke-width="3"/>`;

/** Below the food the opened loaf, over it the front of its crust. */
const loaf = {
  below: `${gradient('loaf', '#F6C778', '#BE7226')}${board}
    <g transform="rotate(-22 240 240)">
      ${castShadow(244, 258, 232, 112, 0.8)}
      <rect x="28" y="140" width="424" height="170" rx="85" fill="url(#loaf)"/>
      <rect x="46" y="166" width="388" height="118" rx="59" fill="#FFF0CC"/>
    </g>`,
  above: `<g transform="rotate(-22 240 240)">
      <path d="M30 244Q240 282 450 244Q446 338 350 340H130Q34 338 30 244z" fill="url(#loaf)"/>
      <path d="M46 256Q240 292 434 256" fill="none" stroke="#FFE9B8" stroke-width="7" stroke-opacity=".9"/>
      <path d="M120 300q26 14 58 8M214 306q28 10 58 2M306 300q26 8 52 -6" fill="none" stroke="#8F4E14" stroke-opacity=".4" stroke-width="6" stroke-linecap="round"/>
    </g>`,
};

const coaster = `${gradient('marble', '#E4F7F0', '#A8DFCD')}${shadow}${circle(196, 'url(#marble)')}${circle(180, 'none', 'stroke="#fff" stroke-opacity=".7" stroke-width="4"')}`;

/** A glass as one sees it across the table. */
function drawGlass([top, bottom, pearls]: readonly [string, string, string?], hasFoam: boolean) {
  const ice = [
    [186, 152, -14],
    [252, 146, 18],
    [216, 196, 8],
  ].map(
    ([x = 0, y = 0, turn]) =>
      `<rect x="${x}" y="${y}" width="50" height="48" rx="9" fill="#fff" fill-opacity=".36" stroke="#fff" stroke-opacity=".65" stroke-width="3" transform="rotate(${turn} ${x + 25} ${y + 24})"/>`,
  );
  const beads = Array.from({ length: 17 }, (_, index) => {
    const row = Math.floor(index / 6);
    return `<circle cx="${186 + (index % 6) * 21 + (row % 2) * 9}" cy="${392 - row * 19}" r="11" fill="${pearls}"/><circle cx="${183 + (index % 6) * 21 + (row % 2) * 9}" cy="${388 - row * 19}" r="3" fill="#fff" opacity=".5"/>`;
  });
  const cream =
    '<path d="M146 130Q240 96 334 130L330 176Q300 196 272 178Q240 204 206 180Q176 196 150 176z" fill="#FFF8E8"/><ellipse cx="240" cy="130" rx="93" ry="18" fill="#fff"/>';
  return `<defs><linearGradient id="drink" x2="0" y2="1"><stop offset=".25" stop-color="${top}"/><stop offset=".85" stop-color="${bottom}"/></linearGradient></defs>
    ${coaster}${castShadow(252, 410, 124, 30, 0.3)}
    <path d="M268 132L306 28L322 32L290 140z" fill="#00C798"/><path d="M272 132L308 30" stroke="#fff" stroke-opacity=".5" stroke-width="4"/>
    <path d="M138 92L166 398Q168 416 188 416H292Q312 416 314 398L342 92z" fill="#fff" fill-opacity=".42"/>
    <path d="M145 130L169 394Q171 408 188 408H292Q309 408 311 394L335 130z" fill="url(#drink)"/><ellipse cx="240" cy="130" rx="95" ry="15" fill="${top}"/>
    ${hasFoam ? cream : ice.join('')}${pearls ? beads.join('') : ''}
    <ellipse cx="240" cy="92" rx="102" ry="17" fill="none" stroke="#fff" stroke-opacity=".85" stroke-width="5"/>
    <path d="M164 150L182 372" stroke="#fff" stroke-opacity=".5" stroke-width="11" stroke-linecap="round"/>`;
}

/** Lets white food stand out. */
const celadon = `${gradient('celadon', '#DDEBDD', '#A9C9B6')}${circle(168, 'url(#celadon)')}`;

const onPlate = (content: string): Vessel => ({ below: plate + content, spots: aroundTheMiddle });

const others: Readonly<Record<string, () => Vessel>> = {
  plate: () => onPlate(''),
  leaf: () => onPlate(`<clipPath id="onPlate">${circle(170, '#000')}</clipPath><g clip-path="url(#onPlate)">${bananaLeaf(-24)}</g>`),
  tray: () => ({ below: tray, spots: aroundTheMiddle }),
  rice: () => ({ below: plate + drawRice('#FFFEFA', '#DCD0B6'), spots: besideRice }),
  fried: () => ({ below: plate + drawRice('#FFE9A6', '#D9A63F'), spots: besideRice }),
  brown: () => ({ below: plate + drawRice('#D9A877', '#8D5B34'), spots: besideRice }),
  purple: () => ({ below: plate + drawRice('#C58AD9', '#7B3C96'), spots: besideRice }),
  gac: () => ({ below: plate + drawRice('#FF9A5C', '#D14A17'), spots: besideRice }),
  vermicelli: () => onPlate(celadon + drawNoodles('#FFFEFA', 132)),
  noodles: () => onPlate(drawNoodles('#FFD873', 132)),
  salad: () => ({
    below: `${china}${circle(172, '#7DB648')}${drawFood('lettuce', 240, 240, 330, 2)}${drawFood('lettuce', 240, 240, 270, 5)}`,
    spots: aroundTheMiddle,
  }),
  pizza: () => ({ below: pizza, spots: aroundTheMiddle }),
  pan: () => ({ below: pan, spots: aroundTheMiddle }),
  bread: () => ({ ...loaf, spots: inALoaf }),
  board: () => ({ below: board, spots: onAShelf }),
  shelf: () => ({ below: castShadow(244, 396, 180, 44, 0.2), spots: onAShelf }),
};

export const isVessel = (word: string) => [soups, drinks, others].some((vessels) => Object.hasOwn(vessels, word));

export function drawVessel(word: string, hasFoam: boolean): Vessel {
  const drink = drinks[word];
  if (drink) return { below: drawGlass(drink, hasFoam), spots: aroundAGlass };
  const [light, rim, noodles] = soups[word] ?? [];
  if (!light || !rim) return others[word]?.() ?? onPlate('');
  return {
    below: `${china}${gradient('soup', light, rim)}${circle(176, '#fff')}${circle(172, rim)}
      <circle cx="240" cy="244" r="168" fill="url(#soup)"/>${noodles ? drawNoodles(noodles, 134) : ''}${circle(171, 'none', 'stroke="#5b3210" stroke-opacity=".22" stroke-width="7"')}`,
    spots: aroundTheMiddle,
  };
}

/** What foods and vessels are drawn with. */

/** Colours in the light and in the shade. */
const shades = {
  beef: ['#C58A6E', '#84503A'],
  grilled: ['#E59A48', '#8F4215'],
  pale: ['#FFF6E3', '#E6C797'],
  skin: ['#F6C356', '#C97A1D'],
  lacquer: ['#D9652B', '#7A2508'],
  white: ['#FFFFFF', '#E9E2D6'],
  yolk: ['#FFC43D', '#F08A12'],
  shrimp: ['#FFB084', '#EE5F2E'],
  squid: ['#FFFDFB', '#EBCFC9'],
  fish: ['#F2C27B', '#A9642A'],
  salmon: ['#FFB088', '#F0703A'],
  crab: ['#F7B267', '#C9622B'],
  ball: ['#CDA084', '#7D5440'],
  sausage: ['#D2563F', '#8E2418'],
  tofu: ['#FFE1A0', '#DB9A3C'],
  mushroom: ['#EBD5B5', '#A87C50'],
  leaf: ['#8FCB4B', '#3C8B2F'],
  leek: ['#B9E06E', '#5EA636'],
  stem: ['#F8FBE9', '#CFE2A4'],
  red: ['#FF7A5C', '#D92E22'],
  orange: ['#FFB25B', '#EE7A18'],
  corn: ['#FFE577', '#F2B21B'],
  avocado: ['#E9F0A0', '#A9C653'],
  broccoli: ['#6FBF57', '#2E7D3A'],
  purple: ['#A06BC9', '#593087'],
  bean: ['#A5524A', '#5A1F20'],
  crust: ['#F9CF86', '#C47A2C'],
  crumb: ['#FFF4D8', '#F0D29A'],
  golden: ['#FFCF6B', '#D68620'],
  rice: ['#FFFFFF', '#F0EADC'],
  jelly: ['#C8F2D4', '#68C596'],
  kimchi: ['#FF9163', '#CF3A1B'],
  crabshell: ['#FF9A5C', '#D83F1B'],
  shell: ['#F4E3CB', '#B08A63'],
  snail: ['#B98B5C', '#5F3F22'],
  sauce: ['#E8A13E', '#A85A12'],
  paste: ['#B59AAE', '#7C5F78'],
  seaweed: ['#3E5B4A', '#16281F'],
  glaze: ['#F0762E', '#A1300C'],
  tender: ['#B97B52', '#6B3719'],
} as const;
type Shade = keyof typeof shades;

export const foodShades = Object.entries(shades)
  .map(
    ([name, [light, deep]]) =>
      `<radialGradient id="${name}" cx=".4" cy=".3" r=".8"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></radialGradient>`,
  )
  .join('');

/** Between -1 and 1, and always the same for one number. */
export const sway = (seed: number) => {
  const value = Math.sin(seed * 127.1 + 11.7) * 43758.5453;
  return (value - Math.floor(value)) * 2 - 1;
};

/** The thin dark edge parts a piece from the one below it: a shadow for each would take a second to draw. */
export const fill = (shade: Shade) => `fill="url(#${shade})" stroke="#431c05" stroke-opacity=".34" stroke-width="2"`;
export const disc = (shade: Shade, r: number, x = 0, y = 0) => `<circle cx="${x}" cy="${y}" r="${r}" ${fill(shade)}/>`;
export const oval = (shade: Shade, rx: number, ry: number, x = 0, y = 0) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" ${fill(shade)}/>`;
export const bar = (shade: Shade, width: number, height: number, round: number, y = 0) =>
  `<rect x="${-width / 2}" y="${y - height / 2}" width="${width}" height="${height}" rx="${round}" ${fill(shade)}/>`;
export const line = (path: string, colour: string, width: number, opacity = 1) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round"/>`;
export const shine = (rx: number, x: number, y: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx * 0.5}" fill="#fff" opacity=".45" transform="rotate(-24 ${x} ${y})"/>`;
export const turned = (angle: number, content: string, x = 0, y = 0) => `<g transform="translate(${x} ${y}) rotate(${angle})">${content}</g>`;

/** A round shape with an edge as uneven as a knife leaves it. */
export function slice(shade: Shade, rx: number, ry: number, seed: number) {
  const points = Array.from({ length: 9 }, (_, index) => {
    const angle = (index / 9) * 2 * Math.PI;
    const reach = 1 + sway(seed * 17 + index) * 0.13;
    return [Math.cos(angle) * rx * reach, Math.sin(angle) * ry * reach] as const;
  });
  const path = points.map(([x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length] ?? [0, 0];
    return `${index ? '' : 'M'}${index ? `Q${x.toFixed()} ${y.toFixed()} ` : ''}${((x + nextX) / 2).toFixed()} ${((y + nextY) / 2).toFixed()}`;
  });
  const [x, y] = points[0] ?? [0, 0];
  return `<path d="${path.join('')}Q${x.toFixed()} ${y.toFixed()} ${path[0]?.slice(1)}z" ${fill(shade)}/>`;
}

/** A slice of something round: its peel, its flesh, and what lies around its middle. */
export const round = (peel: Shade, flesh: Shade, colour: string, parts: number, r = 36) =>
  disc(peel, r) +
  disc(flesh, r * 0.86) +
  Array.from({ length: parts }, (_, index) =>
    turned((index * 360) / parts, `<ellipse cx="${r * 0.5}" rx="${r * 0.24}" ry="${r * 0.13}" fill="${colour}"/>`),
  ).join('');

export const leaf = (length: number, shade: Shade = 'leaf') =>
  `<path d="M0 0Q${length * 0.35} ${-length * 0.42} ${length} 0Q${length * 0.35} ${length * 0.42} 0 0z" ${fill(shade)}/>${line(`M4 0H${length * 0.8}`, '#E5F5BF', 2, 0.7)}`;

export const sprig = [-64, -18, 22, 66, 160].map((angle, index) => turned(angle, leaf(62 - index * 4))).join('');

export const stick = (shade: Shade) => (index: number) => turned(sway(index) * 60, bar(shade, 74, 8, 4));

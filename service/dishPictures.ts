/*
 * Draws pictures of dishes on a table cloth and serves them as WebP. The address holds the whole
 * description, so a request is read back into dishes, each with a vessel, a soup and foods. Cloths
 * and vessels are drawn as SVG, foods come from emoji pictures, and sharp lays them over each
 * other. Finished pictures stay in memory under their address.
 */
import type { FastifyInstance } from 'fastify';
import type { OverlayOptions } from 'sharp';
import { emojiFile } from './pictures';
import { refuse } from './refuse';

/** Table cloths: a light corner and a deep one. */
const cloths = [
  ['#FFF3E0', '#FFCC80'],
  ['#E7F9F3', '#9BE3CB'],
  ['#FFF0F0', '#FFC2BC'],
  ['#FFF8DC', '#FFE082'],
  ['#EAF4FF', '#A9D2FF'],
  ['#F4EEFF', '#D0BCFF'],
  ['#F3F8E5', '#C9E29A'],
  ['#FBEFE6', '#E8BFA0'],
] as const;
type Cloth = (typeof cloths)[number];

/** What a bowl holds: its colour in the light and at the rim. */
const soups: Readonly<Record<string, readonly [string, string]>> = {
  clear: ['#FBE3A8', '#E9B85C'],
  red: ['#FF9A5A', '#D94A1E'],
  curry: ['#FFD24D', '#E89A12'],
  green: ['#CFE59A', '#86B04A'],
  milk: ['#FFF6E4', '#EBD7B2'],
  dark: ['#B9793F', '#6E3B17'],
};
/** Things that stand on a wooden board of their own. */
const onBoard = '🧋☕🥤🍹🍵🥛🧃🍺🍻🍷🍶🧉🫖🧻🧼🧴🧽🫙';

/**
 * The width and height of a square picture, which is also the height of a cover. The coordinates
 * in spots and in the vessels refer to this square.
 */
const SIZE = 480;
const COVER_WIDTH = 840;

/** Where foods lie in a vessel, the main one first. */
type Spot = readonly [x: number, y: number, size: number];
// biome-ignore format: a table reads best with a line for each vessel.
const spots = {
  bowl: [[205, 205, 172], [300, 268, 152], [185, 318, 124], [312, 166, 110]],
  plate: [[240, 228, 268], [356, 346, 136], [124, 356, 120], [366, 130, 100]],
  rice: [[288, 206, 200], [196, 318, 140], [332, 338, 116], [150, 186, 108]],
  board: [[240, 220, 330], [362, 362, 132], [122, 366, 116], [376, 120, 96]],
} satisfies Record<string, readonly Spot[]>;
type Dish = { readonly kind: keyof typeof spots; readonly soup: string; readonly foods: readonly string[] };

/**
 * The address of a picture of dishes on a table: one fills a square, three a wide cover.
 * A dish is written as its foods, the main one first, after what holds them:
 * a soup ("red 🍖🌿"), "rice", or nothing for a plate.
 */
export const dishPicture = (cloth: number, ...dishes: readonly string[]) =>
  `/pictures/dishes/${cloth % cloths.length}/${encodeURIComponent(dishes.join(','))}.webp`;

export function addDishPictures(server: FastifyInstance) {
  server.get<{ Params: { cloth: string; dishes: string } }>('/pictures/dishes/:cloth/:dishes.webp', async ({ params }, reply) => {
    const picture = await drawDishes(params.cloth, params.dishes);
    // The picture follows from its address, so browsers may keep it for 30 days without asking
    // again.
    return reply.type('image/webp').header('Cache-Control', 'public, max-age=2592000, immutable').send(picture);
  });
}

/**
 * Holds promises instead of finished pictures, so that requests during the drawing share the same
 * work.
 */
const finished = new Map<string, Promise<Buffer>>();

/** Draws what `dishPicture` names. */
function drawDishes(cloth: string, text: string) {
  const key = `${cloth}/${text}`;
  // Cloths run from 0 to 7, and another number is refused with 404.
  const known = finished.get(key) ?? draw(cloths[Number(cloth)] ?? refuse(404, `No table cloth ${cloth}`), text.split(',').map(readDish));
  finished.set(key, known);
  return known;
}

function readDish(text: string): Dish {
  const words = text.split(' ');
  // Splits by visible character, because an emoji can consist of several code points and must stay
  // whole.
  const foods = Array.from(new Intl.Segmenter().segment(words.at(-1) ?? ''), ({ segment }) => segment);
  // "red 🍖🌿" gives the soup "red" and two foods, so it becomes a bowl. A lone "🧋" has no soup and
  // is found in onBoard, so it gets a board, while other foods get a plate.
  const soup = words.length > 1 ? (words[0] ?? '') : '';
  if (soup in soups) return { kind: 'bowl', soup, foods };
  if (soup === 'rice') return { kind: 'rice', soup, foods };
  return { kind: onBoard.includes(foods[0] ?? '') ? 'board' : 'plate', soup, foods };
}

async function draw(cloth: Cloth, dishes: readonly Dish[]) {
  // Loaded at the first drawing, so the service can start without it.
  const { default: sharp } = await import('sharp');
  // A second dish is enough to make the picture a wide cover.
  const [main, left, right] = dishes;
  // The order decides what lies on top: the main dish comes last and covers the edges of its
  // neighbours. On a cover it starts at (840 - 480) / 2 = 180. The side dishes are 403 pixels wide
  // and start at -90 and 520, so the picture's edges cut them off.
  const layers = await Promise.all([
    ...(left ? serve(left, -90, -50, 0.84) : []),
    ...(right ? serve(right, 520, 110, 0.84) : []),
    ...(main ? serve(main, left ? (COVER_WIDTH - SIZE) / 2 : 0, 0, 1) : []),
  ]);
  return sharp(drawCloth(cloth, left ? COVER_WIDTH : SIZE))
    .composite(layers)
    .webp({ quality: 82, effort: 1 })
    .toBuffer();
}

/** The layers of one dish, seen from above. */
function serve({ kind, soup, foods }: Dish, left: number, top: number, scale: number) {
  // Each vessel has four spots, so further foods are left out, and fewer foods leave the last
  // spots empty.
  const laid = spots[kind].slice(0, foods.length).map(([x, y, size], index) => {
    // Spots name the centre of a food, but a layer is placed by its corner. The first food in a
    // bowl has its centre at 205 and a size of 172, so on a cover's main dish it starts at 180 +
    // 205 - 86 = 299 from the left.
    const place = { left: Math.round(left + (x - size / 2) * scale), top: Math.round(top + (y - size / 2) * scale) };
    return getLayer(emojiFile(foods[index] ?? ''), size * scale, place);
  });
  // The vessel comes first, so that the foods lie on it.
  return [getLayer(drawVessel(kind, soup), SIZE * scale, { left, top }), ...laid];
}

/**
 * Scales a picture to a width and returns its bare pixels as a layer. Such pixels have no header,
 * so width, height and channels must go along, and the alpha channel keeps the surroundings
 * see-through.
 */
export async function getLayer(picture: string | Buffer, size: number, place: { left: number; top: number }): Promise<OverlayOptions> {
  const { default: sharp } = await import('sharp');
  const { data, info } = await sharp(picture).resize(Math.round(size)).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const { width, height, channels } = info;
  return { input: data, raw: { width, height, channels }, ...place };
}

function drawCloth([light, deep]: Cloth, width: number) {
  // Diagonal stripes, 60 pixels apart, that begin above the picture and end below it. A square
  // gets 480 / 30 = 16 of them and a cover 28.
  const stripes = Array.from({ length: width / 30 }, (_, index) => `M${index * 60} -20l-600 600`);
  return svg(
    width,
    `<linearGradient id="cloth" x2="1" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient>`,
    `<rect width="100%" height="100%" fill="url(#cloth)"/><path d="${stripes.join('')}" stroke="#fff" stroke-opacity=".16" stroke-width="21"/>`,
  );
}

function drawVessel(kind: Dish['kind'], soup: string) {
  // Anything that isn't a soup gets the colours of wood, which the board uses for its filling.
  const [light, deep] = soups[soup] ?? ['#E3B98A', '#B98250'];
  const china = '<circle cx="240" cy="240" r="194" fill="url(#china)"/>';
  const content = {
    plate: `${china}<circle cx="240" cy="240" r="150" fill="#fff" stroke="#e9e6e2" stroke-width="2"/>`,
    rice: `${china}<circle cx="240" cy="240" r="158" fill="#8CC084"/><g fill="#fffdf6" stroke="#d9cfb8">${drawRice()}</g>`,
    bowl: `${china}<circle cx="240" cy="240" r="168" opacity=".1"/><circle cx="240" cy="243" r="165" fill="url(#filling)"/>
      <g fill="none" stroke-linecap="round">${drawNoodles()}</g>`,
    board:
      '<circle cx="240" cy="240" r="176" fill="url(#filling)"/><circle cx="240" cy="240" r="150" fill="none" stroke="#fff" stroke-opacity=".35" stroke-width="5"/>',
  }[kind];
  return svg(
    SIZE,
    `<radialGradient id="china" cx=".45" cy=".38" r=".65"><stop offset=".6" stop-color="#fff"/><stop offset="1" stop-color="#d9dde3"/></radialGradient>
    <radialGradient id="filling" cx=".45" cy=".4" r=".65"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></radialGradient>
    <radialGradient id="shadow"><stop offset=".8" stop-color="#5b3210" stop-opacity=".32"/><stop offset="1" stop-color="#5b3210" stop-opacity="0"/></radialGradient>`,
    `<circle cx="246" cy="270" r="${kind === 'board' ? 188 : 208}" fill="url(#shadow)"/>${content}`,
  );
}

function drawRice() {
  return Array.from({ length: 120 }, (_, index) => {
    // A turn of 2.4 radians is close to the golden angle, and the root lets the radius grow more
    // slowly further out. Together they spread the grains evenly: grain 100 lies 100 pixels from
    // the centre.
    const [x, y] = getPoint(index * 2.4, 10 * Math.sqrt(index), 214, 232);
    return `<ellipse cx="${x}" cy="${y}" rx="13" ry="6.5" transform="rotate(${index * 67} ${x} ${y})"/>`;
  }).join('');
}

function drawNoodles() {
  return Array.from({ length: 18 }, (_, index) => {
    const angle = index * 2.1;
    // The remainders make the noodles look irregular, yet they are the same in every drawing.
    // Noodle 3 has 3 * 37 = 111, which leaves 19 after 92, so its radius is 53.
    const radius = 34 + ((index * 37) % 92);
    const curve = `M${getPoint(angle, radius)}Q${getPoint(angle + 0.7, radius + 10 + ((index * 23) % 36))} ${getPoint(angle + 1.5, radius * 1.1)}`;
    // The same curve is drawn twice: the wider dark line below shows as an outline of the light
    // one.
    return `<path d="${curve}" stroke="#8a5a20" stroke-opacity=".3" stroke-width="13"/><path d="${curve}" stroke="#fff7e3" stroke-width="9"/>`;
  }).join('');
}

/**
 * Turns an angle and a radius into whole coordinates. Inside a path the pair is written with a
 * comma, so angle 0 and radius 34 give "274,240".
 */
const getPoint = (angle: number, radius: number, x = 240, y = 240) => [
  Math.round(x + radius * Math.cos(angle)),
  Math.round(y + radius * Math.sin(angle)),
];

const svg = (width: number, definitions: string, content: string) =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${SIZE}"><defs>${definitions}</defs>${content}</svg>`);

import { createRequire } from 'node:module';
import type { FastifyInstance } from 'fastify';
import { refuse } from '../refuse';
import { type Colour, colours, drawGround } from './cardPictures';
import { drawThing, getLayer, readThings } from './dishPictures';

const font = createRequire(import.meta.url).resolve('@expo-google-fonts/baloo-2/700Bold/Baloo2_700Bold.ttf');

const WIDTH = 1029;
const HEIGHT = 513;
const MARGIN = 56;
const TEXT_WIDTH = 516;
/** What a phone shows as 8 points. */
const GAP = 24;

/** The positions of the things beside the text, the main one first. */
const spots = [
  [812, 256, 396],
  [664, 424, 126],
  [954, 88, 116],
] as const;

/** White words are lost on a light ground. */
const inks: Partial<Record<Colour, string>> = { sun: '#5C2C00' };

/** The address of a picture that advertises: a headline and a line below it, beside the things they are about (see `readThings`). */
export const bannerPicture = (colour: Colour, things: string, headline: string, line: string) =>
  `/pictures/banners/${colour}/${encodeURIComponent(things)}/${encodeURIComponent(`${headline}|${line}`)}.webp`;

const finished = new Map<string, Promise<Buffer>>();

export function addBannerPictures(server: FastifyInstance) {
  server.get<{ Params: { colour: string; things: string; words: string } }>(
    '/pictures/banners/:colour/:things/:words.webp',
    async ({ params }, reply) => {
      const { colour, things, words } = params;
      if (!(colour in colours)) refuse(404, `No banner in ${colour}`);
      const key = `${colour}/${things}/${words}`;
      const picture = finished.get(key) ?? draw(colour as Colour, things, words);
      finished.set(key, picture);
      return reply
        .type('image/webp')
        .header('Cache-Control', 'public, max-age=2592000, immutable')
        .send(await picture);
    },
  );
}

async function draw(colour: Colour, things: string, words: string) {
  const { default: sharp } = await import('sharp');
  const [headline = '', line = ''] = words.split('|');
  const ink = inks[colour] ?? 'white';
  const lines = [...(await writeFitting(breakEvenly(headline), 78, ink)), ...(await writeFitting([line], 38, ink))];
  const height = lines.reduce((sum, { info }) => sum + info.height, GAP);
  let top = Math.round((HEIGHT - height) / 2);
  const texts = lines.map(({ data, info: { width, height, channels } }, index) => {
    const layer = { input: data, raw: { width, height, channels }, left: MARGIN, top: top + (index === lines.length - 1 ? GAP : 0) };
    top += height;
    return layer;
  });
  const layers = readThings(things)
    .slice(0, spots.length)
    .map(async (thing, index) => {
      const [x, y, size] = spots[index] ?? spots[0];
      return getLayer(await drawThing(thing), size, { left: x - size / 2, top: Math.round(y - size / 2) });
    });
  return sharp(drawGround(colours[colour], WIDTH, HEIGHT))
    .composite([...(await Promise.all(layers)), ...texts])
    .webp({ quality: 86, effort: 1 })
    .toBuffer();
}

/** In two lines of about the same length where one would be long. Names stay whole by a blank that doesn't break ("\u00a0"). */
function breakEvenly(text: string) {
  if (text.length <= 15) return [text];
  const words = text.split(' ');
  const breaks = words.slice(1).map((_, index) => [words.slice(0, index + 1).join(' '), words.slice(index + 1).join(' ')] as const);
  const getLonger = ([first, second]: readonly [string, string]) => Math.max(first.length, second.length);
  return breaks.sort((one, other) => getLonger(one) - getLonger(other))[0] ?? [text];
}

/** All lines in the largest size, up to this one, in which they end before the picture. */
async function writeFitting(lines: readonly string[], size: number, ink: string) {
  const written = await Promise.all(lines.map((line) => write(line, size, ink)));
  const widest = Math.max(...written.map(({ info }) => info.width)) - UNSEEN_WIDTH * size;
  return widest <= TEXT_WIDTH ? written : Promise.all(lines.map((line) => write(line, Math.floor((size * TEXT_WIDTH) / widest), ink)));
}

const escapeMarkup = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

/** The picture of a text ends at its ink: letters that can't be seen make every line as high as one with accents and tails. */
const unseen = '<span alpha="1">Ấg</span>';
/** As a share of the size of the letters. */
const UNSEEN_WIDTH = 1.25;

async function write(line: string, size: number, ink: string) {
  const { default: sharp } = await import('sharp');
  const text = `<span foreground="${ink}">${escapeMarkup(line)}</span>${unseen}`;
  return sharp({ text: { text, fontfile: font, font: `Baloo 2 Bold ${size}`, rgba: true } })
    .raw()
    .toBuffer({ resolveWithObject: true });
}

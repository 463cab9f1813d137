import { createRequire } from 'node:module';
import type { FastifyInstance } from 'fastify';
import { type Colour, colours, drawGround } from './cardPictures';
import { getLayer } from './dishPictures';
import { emojiFile } from './pictures';
import { refuse } from './refuse';

const font = createRequire(import.meta.url).resolve('@expo-google-fonts/baloo-2/700Bold/Baloo2_700Bold.ttf');

const WIDTH = 1029;
const HEIGHT = 513;
const MARGIN = 56;

/** The positions of the things beside the text, the main one first. */
const spots = [
  [800, 262, 380],
  [628, 404, 130],
  [948, 92, 120],
] as const;

/** The address of a picture that advertises: a headline and a line below it, beside the things they are about. */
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
  const head = await write(headline, 76);
  const below = await write(line, 36);
  const top = Math.round((HEIGHT - head.info.height - below.info.height - 24) / 2);
  const texts = [
    { ...head.layer, left: MARGIN, top },
    { ...below.layer, left: MARGIN, top: top + head.info.height + 24 },
  ];
  const layers = [...new Intl.Segmenter().segment(things)].slice(0, spots.length).map(({ segment }, index) => {
    const [x, y, size] = spots[index] ?? spots[0];
    return getLayer(emojiFile(segment), size, { left: x - size / 2, top: Math.round(y - size / 2) });
  });
  return sharp(drawGround(colours[colour], WIDTH, HEIGHT))
    .composite([...(await Promise.all(layers)), ...texts])
    .webp({ quality: 86, effort: 1 })
    .toBuffer();
}

const escapeMarkup = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

async function write(words: string, size: number) {
  const { default: sharp } = await import('sharp');
  const text = `<span foreground="white">${escapeMarkup(words)}</span>`;
  const picture = sharp({ text: { text, fontfile: font, font: `Baloo 2 Bold ${size}`, rgba: true, width: 560, spacing: -size / 4 } });
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true });
  return { info, layer: { input: data, raw: { width: info.width, height: info.height, channels: info.channels } } };
}

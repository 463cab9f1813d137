import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { wait } from '../clock';
import { refuse } from '../refuse';
import { acceptForms } from '../uploadForms';

/** The photo store, which is separate from the service: it accepts photos only with a form that the service has issued. */
export type PhotoStore = {
  /** The customer and the photo for which each form was issued. */
  readonly policies: Map<string, { readonly userId: string; readonly key: string }>;
  readonly photos: Map<string, { readonly userId: string; readonly content: Buffer }>;
  uploadTime: number;
  failsEvery: number;
  uploadCount: number;
};

const LARGEST = 2_000_000;
const JPEG = Buffer.from([0xff, 0xd8, 0xff]);

export const seedPhotoStore = (): PhotoStore => ({ policies: new Map(), photos: new Map(), uploadTime: 1500, failsEvery: 5, uploadCount: 0 });

export function createUploadForm({ policies }: PhotoStore, userId: string) {
  const [key, policy] = [randomUUID(), randomUUID()];
  policies.set(policy, { userId, key });
  return { url: '//photos/v3/review-photos', fields: { key, policy, 'Content-Type': 'image/jpeg' }, cdnUrl: getPath(key) };
}

const getPath = (key: string) => `/v3/review-photos/${key}.jpg`;

/** The path of a photo that this customer has uploaded; undefined for any other address. */
export function findPhoto({ photos }: PhotoStore, userId: string, url: string) {
  const key = [...photos.keys()].find((one) => photos.get(one)?.userId === userId && String(url).endsWith(getPath(one)));
  return key && getPath(key);
}

export function addReviewPhotos(api: FastifyInstance, getStore: () => PhotoStore) {
  api.register(async (forms) => {
    acceptForms(forms, 2 * LARGEST);
    forms.post<{ Body: FormData }>('/review-photos', async ({ headers, body }, reply) => {
      const store = getStore();
      if (headers['x-access-token']) refuse(400, 'The customer’s token belongs to the service alone.');
      const { key, userId } = store.policies.get(String(body.get('policy'))) ?? refuse(403, 'No form was made for this photo.');
      const file = body.get('file');
      if (key !== body.get('key') || !(file instanceof File) || file.size > LARGEST) refuse(403, 'That isn’t what the form is for.');
      const content = Buffer.from(await file.arrayBuffer());
      if (!content.subarray(0, JPEG.length).equals(JPEG)) refuse(403, 'Only JPEG photos are kept.');
      await wait(store.uploadTime);
      store.uploadCount += 1;
      if (store.failsEvery > 0 && store.uploadCount % store.failsEvery === 0) refuse(503, 'The store of photos is busy.');
      store.photos.set(key, { userId, content });
      return reply.status(204).send();
    });
  });

  api.get<{ Params: { name: string } }>('/review-photos/:name', ({ params }, reply) => {
    const photo = getStore().photos.get(params.name.replace('.jpg', '')) ?? refuse(404, 'No such photo.');
    return reply.type('image/jpeg').send(photo.content);
  });
}

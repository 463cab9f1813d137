import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { ChatFile } from '../../src/model/chat/file';
import { inLanguage } from '../language';
import { refuse } from '../refuse';
import { acceptForms } from '../uploadForms';

type StoredFile = { readonly type: string; readonly content: Buffer };

/** The files in conversations, under names that can't be guessed. A name without a file is waiting for its upload. */
export type ChatFiles = Map<string, StoredFile | undefined>;

type One = { Params: { name: string } };

const MEGABYTE = 1024 * 1024;
const LARGEST = 25 * MEGABYTE;

/** Pages and scripts are refused, because they would run on the app's origin. */
const isMedia = (type: string) => /^(image\/(?!svg)|video\/|audio\/)[\w.-]+$/.test(type);

const getPath = (name: string) => `/v3/vendors/chat-files/${name}`;

/** Returns an address for uploading one file, which can be loaded from there afterwards. */
export function openUpload(files: ChatFiles) {
  const name = randomUUID();
  files.set(name, undefined);
  return getPath(name);
}

/** The file as it was uploaded. Its type and size come from the upload, not from the message. */
export function findFile(files: ChatFiles, { name, url }: ChatFile): ChatFile {
  const key = String(url).split('/').at(-1) ?? '';
  const { type, content } = files.get(key) ?? refuse(422, 'This file has not come.');
  return { name, type, size: content.length, url: getPath(key) };
}

export function addChatFiles(api: FastifyInstance, getFiles: () => ChatFiles) {
  api.register(async (forms) => {
    acceptForms(forms, LARGEST + MEGABYTE);
    forms.post<One & { Body: FormData }>('/vendors/chat-files/:name', async ({ params: { name }, body }) => {
      const files = getFiles();
      const file = body.get('file');
      if (!files.has(name) || files.get(name)) refuse(403, 'No file is expected here.', 'FORBIDDEN');
      if (!(file instanceof File) || !isMedia(file.type))
        refuse(422, inLanguage('Chỉ gửi được ảnh, video và ghi âm.', 'Only photos, videos and recordings can be sent.'));
      if (file.size > LARGEST) refuse(413, inLanguage('Tệp lớn quá.', 'This file is too large.'));
      files.set(name, { type: file.type, content: Buffer.from(await file.arrayBuffer()) });
      return { result: 'success' };
    });
  });

  api.get<One>('/vendors/chat-files/:name', ({ params, headers: { range = '' } }, reply) => {
    const { type, content } = getFiles().get(params.name) ?? refuse(404, 'There is no such file.');
    reply.type(type).headers({ 'X-Content-Type-Options': 'nosniff', 'Accept-Ranges': 'bytes' });
    // Browsers request parts of a video.
    const [, first, last] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
    if (first === undefined) return reply.send(content);
    const start = Number(first);
    const end = Math.min(last ? Number(last) : content.length - 1, content.length - 1);
    return reply
      .status(206)
      .header('Content-Range', `bytes ${start}-${end}/${content.length}`)
      .send(content.subarray(start, end + 1));
  });
}

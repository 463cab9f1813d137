import type { UploadOptions } from './uploadOptions';

/** Adds a file to a form. A phone reads the file from its address while sending. */
export async function appendFile(form: FormData, { uri, name, mimeType }: UploadOptions['file']) {
  form.append('file', { uri, name, type: mimeType } as unknown as Blob);
}

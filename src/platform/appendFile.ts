import type { UploadOptions } from './uploadOptions';

/** Puts a file into a form. A phone reads it from its address only while it is being sent. */
export async function appendFile(form: FormData, { uri, name, mimeType }: UploadOptions['file']) {
  form.append('file', { uri, name, type: mimeType } as unknown as Blob);
}

import type { UploadOptions } from './uploadOptions';

/** Puts a file into a form. */
export async function appendFile(form: FormData, { uri, name, mimeType }: UploadOptions['file']) {
  const content = await (await fetch(uri)).blob();
  form.append('file', new File([content], name, { type: mimeType }));
}

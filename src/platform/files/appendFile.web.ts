import type { UploadOptions } from './uploadOptions';

export async function appendFile(form: FormData, { uri, name, mimeType }: UploadOptions['file']) {
  const content = await (await fetch(uri)).blob();
  form.append('file', new File([content], name, { type: mimeType }));
}

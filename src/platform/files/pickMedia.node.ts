import type { MediaFile } from './mediaFile';
import type { PickerError, PickerOptions } from './pickerOptions';

type Picked = MediaFile | (typeof PickerError)[keyof typeof PickerError];

/** What the customer picks in a test, or the error instead; and the options of each call. */
export const fake = {
  picked: { uri: 'data:image/jpeg;base64,/9j/2Q==', mimeType: 'image/jpeg', size: 4 } as Picked,
  opened: [] as PickerOptions[],
};

export async function pickMedia(options: PickerOptions) {
  fake.opened.push(options);
  if (typeof fake.picked === 'string') throw fake.picked;
  return fake.picked;
}

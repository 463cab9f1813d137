/** Browsers manage their memory themselves. */
export const onLowMemory = (_listener: () => void) => () => undefined;
export const clearPictures = async () => false;

/** Loads a picture that will be shown soon. */
export function fetchPicture(address: string) {
  new Image().src = address;
}

/** A browser looks after its memory itself. */
export const onLowMemory = (_listener: () => void) => () => undefined;
export const clearPictures = async () => false;

/** Holds a picture ready that will be seen soon. */
export function fetchPicture(address: string) {
  new Image().src = address;
}

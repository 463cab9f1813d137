/** Node manages its memory itself. */
export const onLowMemory = (_listener: () => void) => () => undefined;
export const clearPictures = async () => false;

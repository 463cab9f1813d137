/** Whether a picked file still exists: browsers forget it when the page is closed. */
export const hasFile = (uri: string) =>
  fetch(uri).then(
    () => true,
    () => false,
  );

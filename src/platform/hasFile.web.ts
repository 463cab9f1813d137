/** Whether a file still lies where it was picked: a browser forgets it with the page. */
export const hasFile = (uri: string) =>
  fetch(uri).then(
    () => true,
    () => false,
  );

/** Tests draw no screens to wait for. */
export const afterFirstScreen = Promise.resolve();

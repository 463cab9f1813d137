/** Without views nothing has to wait for them. */
export const afterFirstScreen = Promise.resolve();

/** A browser draws its own bar. */
export const setStatusBarStyle = (_isLight: boolean) => undefined;

type Update = { readonly isMandatory: boolean };

/** In a browser new program code comes with the page. */
export const checkForUpdate = async (): Promise<Update | null> => null;
export const sync = async (_update: Update) => undefined;

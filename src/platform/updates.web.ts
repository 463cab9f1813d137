type Update = { readonly isMandatory: boolean };

/** A browser gets new program code with the page. */
export const checkForUpdate = async (): Promise<Update | null> => null;
export const sync = async (_update: Update) => undefined;

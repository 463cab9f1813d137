import { page } from '@/platform/screen/page';

type Update = { readonly isMandatory: boolean };

/** In a browser new program code comes with the page. */
export const checkForUpdate = async (): Promise<Update | null> => null;
export const sync = async (_update: Update) => undefined;

/** Loads the page anew. Nothing goes on until it has gone. */
export const openNewVersion = (_storePage: string) => new Promise<void>(() => page.location.reload());

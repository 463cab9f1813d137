/** One page of a list of the service; pages count from 1. */
export type Page<Doc> = {
  readonly docs: readonly Doc[];
  readonly page: number;
  readonly pages: number;
  readonly total: number;
};

/** The entries of an answer, which can be without any. */
export const getDocs = <Doc>(answer?: { readonly docs?: readonly Doc[] } | null): readonly Doc[] => answer?.docs ?? [];

const getId = (doc: unknown) => (doc as { readonly id?: string }).id;

/** Adds a page to a list. Entries can move between two requests, so one that is in the list already isn't added again. */
export function appendPage<Doc>(docs: readonly Doc[], more: readonly Doc[]) {
  const known = new Set(docs.map(getId));
  return [...docs, ...more.filter((doc) => !getId(doc) || !known.has(getId(doc)))];
}

/** The usual size of a page, if the app decides it. */
export const PAGE_LIMIT = 20;

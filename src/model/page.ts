/** One page of a list as the service hands it out; pages count from 1. */
export type Page<Doc> = {
  readonly docs: readonly Doc[];
  readonly page: number;
  readonly pages: number;
  readonly total: number;
};

const getId = (doc: unknown) => (doc as { readonly id?: string }).id;

/** The first entry stays when a later page brings it again: what a list holds may move on between two requests. */
export function appendPage<Doc>(docs: readonly Doc[], more: readonly Doc[]) {
  const known = new Set(docs.map(getId));
  return [...docs, ...more.filter((doc) => !getId(doc) || !known.has(getId(doc)))];
}

/** How much of a long list is asked for at once, where the app decides. */
export const PAGE_LIMIT = 20;

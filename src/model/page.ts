/** One page of a list as the service hands it out; pages count from 1. */
export type Page<Doc> = {
  readonly docs: readonly Doc[];
  readonly page: number;
  readonly pages: number;
  readonly total: number;
};

/** How much of a long list is asked for at once, where the app decides. */
export const PAGE_LIMIT = 20;

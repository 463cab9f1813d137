/** One page of a list as the service hands it out; pages count from 1. */
export type Page<Doc> = {
  readonly docs: readonly Doc[];
  readonly page: number;
  readonly pages: number;
  readonly total: number;
};

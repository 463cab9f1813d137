export type ShareOptions = {
  readonly title?: string;
  readonly message?: string;
  /** Web addresses, or pictures as `data:` addresses. */
  readonly url?: string;
  readonly urls?: readonly string[];
};

/** Stories of the service's food blog. */
export type FoodFeedData = {
  readonly link?: string;
  readonly articles?: readonly FoodFeedArticle[];
};
export type FoodFeedArticle = {
  readonly link?: string;
  readonly thumbnail?: string;
  readonly title?: string;
  readonly description?: string;
  readonly tag?: string;
};

/** Collections side by side, as wide pictures ("TYPE_A") or as bars. */
export type CollectionGroup = { readonly theme?: string; readonly collections: readonly GroupedCollection[] };
export type GroupedCollection = {
  readonly id: string;
  readonly name?: string;
  readonly description?: string;
  readonly link: string;
  readonly imageUrl?: string;
  readonly backgroundImageUrl?: string;
};

/** A picture that opens a web page ("WEB") or a screen of the app. */
export type LinkedPicture = {
  readonly id: string;
  readonly imageUrl?: string;
  readonly title?: string;
  readonly type?: string;
  readonly link: string;
};

/** A picture that can be a paid advertisement, with the addresses that count it. */
export type SubBanner = LinkedPicture & { readonly impressionUrl?: string; readonly clickUrl?: string };

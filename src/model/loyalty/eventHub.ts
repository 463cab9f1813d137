/** A banner on home that opens the page of an event. */
export type EventBanner = {
  readonly id: string;
  readonly title: string;
  readonly link: string;
  readonly imageUrl: string;
  readonly metadata?: { readonly dimensions?: { readonly width?: number; readonly height?: number } };
};

/** The card on home that opens the page of all events, which shows the same texts. */
export type EventHubCard = { readonly title?: string; readonly description?: string; readonly imageUrl?: string };

/** An event in the list of all. */
export type EventLink = { readonly id: string; readonly title?: string; readonly imageUrl?: string; readonly link?: string };

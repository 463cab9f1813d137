/** A picture across home that leads to the page of an event. */
export type EventBanner = {
  readonly id: string;
  readonly title: string;
  readonly link: string;
  readonly imageUrl: string;
  readonly metadata?: { readonly dimensions?: { readonly width?: number; readonly height?: number } };
};

/** The way from home to the page of all events, which takes over the words. */
export type EventHubCard = { readonly title?: string; readonly description?: string; readonly imageUrl?: string };

/** An event in the list of all. */
export type EventLink = { readonly id: string; readonly title?: string; readonly imageUrl?: string; readonly link?: string };

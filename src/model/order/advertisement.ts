/** An advertisement beside search results, or on the screen of an ongoing order. */
export type Advertisement = {
  readonly id?: string;
  readonly type: string;
  readonly imageUrl?: string;
  readonly videoUrl?: string;
  readonly title?: string;
  readonly actionTitle?: string;
  readonly impressionUrl?: string;
  readonly clickUrl?: string;
  readonly targetUrl?: string;
};

export type AdAnswer = readonly { readonly advertisements?: readonly Advertisement[] }[];

/** The advertisements that can be shown, each with the address of its picture or video. */
export const getPlayableAds = (advertisements: readonly Advertisement[] = []) =>
  advertisements.flatMap((ad) => {
    const url = ad.type === 'image' ? ad.imageUrl : ad.type === 'video' ? ad.videoUrl : undefined;
    return url ? [{ ...ad, url }] : [];
  });
export type PlayableAd = ReturnType<typeof getPlayableAds>[number];

import { pick } from '@/utils/pick';

/** Where a marketing card is shown. */
export const ContentCardType = {
  UNKNOWN: 'UNKNOWN',
  INBOX: 'INBOX',
  TOP_BANNER: 'TOP_BANNER',
  AD_BANNER: 'AD_BANNER',
  /** The inbox adds this card itself while notifications are off. */
  OPEN_SETTINGS: 'OPEN_SETTINGS',
} as const;
export type ContentCardType = (typeof ContentCardType)[keyof typeof ContentCardType];

export const ContentCardSubtype = { UNKNOWN: 'UNKNOWN', ANNOUNCEMENT: 'ANNOUNCEMENT', SYSTEM: 'SYSTEM', PROMOTION: 'PROMOTION' } as const;
export type ContentCardSubtype = (typeof ContentCardSubtype)[keyof typeof ContentCardSubtype];

export const InboxButtonActionType = { NONE: 'NONE', WEB: 'WEB', LINK: 'LINK', COPY: 'COPY' } as const;
export type InboxButtonActionType = (typeof InboxButtonActionType)[keyof typeof InboxButtonActionType];

export const AdBannerActionType = { WEB: 'WEB', LINK: 'LINK' } as const;
export type AdBannerActionType = (typeof AdBannerActionType)[keyof typeof AdBannerActionType];

/** A card of the marketing service. `extras` holds the app's settings for it, as texts. */
export type MarketingCard = {
  readonly id: string;
  readonly type: string;
  readonly title?: string;
  readonly cardDescription?: string;
  readonly image?: string;
  readonly imageAspectRatio?: number;
  readonly url?: string;
  /** Seconds since 1970. */
  readonly created: number;
  readonly expiresAt: number;
  readonly viewed: boolean;
  readonly pinned: boolean;
  readonly dismissed: boolean;
  readonly dismissible: boolean;
  readonly extras: Readonly<Record<string, string | undefined>>;
};

const sharedFields = ['id', 'image', 'imageAspectRatio', 'created', 'expiresAt', 'url'] as const;
const inboxFields = [...sharedFields, 'viewed', 'pinned', 'dismissed', 'dismissible'] as const;
type Shared = Pick<MarketingCard, (typeof sharedFields)[number]>;

export type ActionButtonInfo = {
  readonly actionType: InboxButtonActionType;
  readonly actionUri: string;
  readonly actionButtonString: string;
  readonly actionCopyString: string;
};

/** A message in the inbox. */
export type InboxCardItem = Pick<MarketingCard, (typeof inboxFields)[number]> & {
  readonly type: ContentCardType;
  readonly subtype: ContentCardSubtype;
  /** One of the app's own pictures. */
  readonly subtypeImageUri: 'icon_inbox_promotion' | 'icon_inbox_notification';
  readonly title: string;
  readonly message: string;
  readonly contentUri: string | null;
  readonly actionButtonInfo: ActionButtonInfo | null;
};

/** One of the large pictures on top of home; the lowest score comes first. */
export type TopBannerItem = {
  readonly type: 'TOP_BANNER';
  readonly id: string;
  readonly title: string;
  readonly imageUrl: string;
  readonly link: string;
  readonly score: number;
};

/** A picture for one named screen. */
export type AdBannerItem = Shared & { readonly type: 'AD_BANNER'; readonly actionType: AdBannerActionType; readonly screen?: string };

const readValue = <Value extends string>(table: Readonly<Record<string, Value>>, text: string | undefined, otherwise: Value) =>
  Object.values(table).find((value) => value === text) ?? otherwise;

/** The button under a message; null if the card lacks data for it. */
function getActionButton({ actionType, actionUri = '', actionButtonString = '', actionCopyString = '' }: MarketingCard['extras']) {
  const type = readValue(InboxButtonActionType, actionType, InboxButtonActionType.NONE);
  const isComplete = type === InboxButtonActionType.COPY ? actionCopyString && actionButtonString : type !== InboxButtonActionType.NONE && actionUri;
  return isComplete ? { actionType: type, actionUri, actionButtonString, actionCopyString } : null;
}

function toInboxItems(card: MarketingCard): readonly InboxCardItem[] {
  const { title, extras } = card;
  const message = card.cardDescription ?? extras.message;
  if (!title || !message) return [];
  const subtype = readValue(ContentCardSubtype, extras.subtype, ContentCardSubtype.UNKNOWN);
  return [
    {
      ...pick(card, inboxFields),
      type: ContentCardType.INBOX,
      subtype,
      subtypeImageUri: subtype === ContentCardSubtype.PROMOTION ? 'icon_inbox_promotion' : 'icon_inbox_notification',
      title,
      message,
      contentUri: extras.contentUri ?? null,
      actionButtonInfo: getActionButton(extras),
    },
  ];
}

const toTopBanners = ({ id, title, image, url, extras }: MarketingCard): readonly TopBannerItem[] =>
  id && title && image && url ? [{ type: ContentCardType.TOP_BANNER, id, title, imageUrl: image, link: url, score: Number(extras.score ?? 0) }] : [];

const toAdBanners = (card: MarketingCard): readonly AdBannerItem[] =>
  card.type === 'Banner' && card.image && card.url
    ? [
        {
          ...pick(card, sharedFields),
          type: ContentCardType.AD_BANNER,
          actionType: readValue(AdBannerActionType, card.extras.actionType, AdBannerActionType.LINK),
          screen: card.extras.screen,
        },
      ]
    : [];

const newestFirst = (one: { readonly created: number }, other: { readonly created: number }) => other.created - one.created;

/** Sorts the cards by the place where they are shown. A guest sees only the ad banners. */
export function sortContentCards(cards: readonly MarketingCard[], isLoggedIn: boolean) {
  const ofType = (type: ContentCardType) => cards.filter(({ extras }: Partial<MarketingCard>) => extras?.type === type);
  return {
    inbox: isLoggedIn ? ofType(ContentCardType.INBOX).flatMap(toInboxItems).sort(newestFirst) : [],
    topBanners: isLoggedIn ? ofType(ContentCardType.TOP_BANNER).flatMap(toTopBanners) : [],
    adBanners: ofType(ContentCardType.AD_BANNER).flatMap(toAdBanners).sort(newestFirst),
  };
}

import type { AdBannerItem, InboxCardItem } from '@/model/app/contentCard';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { removeTurnOnNotificationBadge, setAdBannerCards, setContentCards, setNewInboxCardCount } from '@/store/app/actions';
import { createReducer, set } from '@/store/createReducer';
import { TIME_WEEK_IN_MS } from '@/utils/time';

/** What the marketing service has for the customer: the inbox, and banners. */
type ContentCardState = {
  /** What lies in the inbox, newest first. */
  readonly contentsCards: readonly InboxCardItem[];
  readonly newInboxItemCount: number;
  readonly adBannerCards: readonly AdBannerItem[];
  /** When the customer last closed the card that asks to turn notifications on; it comes back after a week. */
  readonly closeTurnOnNotification: number;
};

const initialState: ContentCardState = {
  contentsCards: [],
  newInboxItemCount: 0,
  adBannerCards: [],
  closeTurnOnNotification: Date.now() - TIME_WEEK_IN_MS,
};

export const contentCardReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setContentCards, set('contentsCards'))
    .addCase(setNewInboxCardCount, set('newInboxItemCount'))
    .addCase(setAdBannerCards, set('adBannerCards'))
    .addCase(removeTurnOnNotificationBadge, set('closeTurnOnNotification'))
    .addCases(sessionEnds, ({ closeTurnOnNotification }) => ({ ...initialState, closeTurnOnNotification }));
});

export const toPersist = ({ closeTurnOnNotification }: ContentCardState) => ({ closeTurnOnNotification });
export const fromPersist = (stored: Partial<ReturnType<typeof toPersist>>): ContentCardState => ({ ...initialState, ...stored });

export const selectInboxItems = (state: RootState) => state.contentCard.contentsCards;
export const selectNewInboxItemCount = (state: RootState) => state.contentCard.newInboxItemCount;
export const selectRemoveTurnOnNotificationTime = (state: RootState) => state.contentCard.closeTurnOnNotification;

import type { AdBannerItem, InboxCardItem } from '@/model/app/contentCard';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { addLoading, type Loading } from '@/store/addLoading';
import {
  contentCardViewed,
  getContentCards,
  removeTurnOnNotificationBadge,
  setAdBannerCards,
  setContentCards,
  setNewInboxCardCount,
} from '@/store/app/actions';
import { createReducer, set } from '@/store/createReducer';
import { TIME_WEEK_IN_MS } from '@/utils/time';

/** What the marketing service has for the customer: the inbox, and banners. */
type ContentCardState = Loading & {
  /** What lies in the inbox, newest first; null until it has been read. */
  readonly contentsCards: readonly InboxCardItem[] | null;
  readonly newInboxItemCount: number;
  /** Messages opened since the sign-in. The marketing service may learn of them only after the next read. */
  readonly seenIds: readonly string[];
  readonly adBannerCards: readonly AdBannerItem[];
  /** When the customer last closed the card that asks to turn notifications on; it comes back after a week. */
  readonly closeTurnOnNotification: number;
};

const initialState: ContentCardState = {
  contentsCards: null,
  isLoading: false,
  error: null,
  newInboxItemCount: 0,
  seenIds: [],
  adBannerCards: [],
  closeTurnOnNotification: Date.now() - TIME_WEEK_IN_MS,
};

export const contentCardReducer = createReducer(initialState, (builder) => {
  addLoading(builder, getContentCards)
    .addCase(setContentCards, set('contentsCards'))
    .addCase(setNewInboxCardCount, set('newInboxItemCount'))
    .addCase(setAdBannerCards, set('adBannerCards'))
    .addCase(contentCardViewed, (state, { payload: id }) => {
      if (!state.seenIds.includes(id)) state.seenIds = [...state.seenIds, id];
    })
    .addCase(removeTurnOnNotificationBadge, set('closeTurnOnNotification'))
    .addCases(sessionEnds, ({ closeTurnOnNotification }) => ({ ...initialState, closeTurnOnNotification }));
});

export const toPersist = ({ closeTurnOnNotification }: ContentCardState) => ({ closeTurnOnNotification });
export const fromPersist = (stored: Partial<ReturnType<typeof toPersist>>): ContentCardState => ({ ...initialState, ...stored });

export const selectContentCards = (state: RootState) => state.contentCard;
export const selectInboxItems = (state: RootState) => state.contentCard.contentsCards;
export const selectSeenInboxIds = (state: RootState) => state.contentCard.seenIds;
export const selectNewInboxItemCount = (state: RootState) => state.contentCard.newInboxItemCount;
export const selectRemoveTurnOnNotificationTime = (state: RootState) => state.contentCard.closeTurnOnNotification;
/** The first advertisement for a screen. The marketing team writes the names of screens by hand, in any case. */
export const selectAdBannerItem = (state: RootState, screen: string) =>
  state.contentCard.adBannerCards.find((banner) => banner.screen?.toLowerCase() === screen.toLowerCase());

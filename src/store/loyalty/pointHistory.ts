import type { PointDirection, PointTransaction } from '@/model/loyalty/loyalty';
import type { RootState } from '@/store';
import { getLoyaltyPointHistory, getMoreLoyaltyPointHistory } from '@/store/loyalty/actions';
import { createPagedListReducer, emptyList, type PagedList } from '@/store/pagedList';

/** The earned or the spent coins, whichever were asked for last. */
export const pointHistoryReducer = createPagedListReducer(getLoyaltyPointHistory, getMoreLoyaltyPointHistory);

type PointHistory = PagedList<PointTransaction, PointDirection>;

export const toPersist = ({ asked, items, currentPage, maxPage }: PointHistory) => ({ asked, items, currentPage, maxPage });
export const fromPersist = (stored: Partial<PointHistory>): PointHistory => ({ ...emptyList, ...stored });

export const selectLoyaltyPointHistory = (state: RootState) => state.pointHistory;

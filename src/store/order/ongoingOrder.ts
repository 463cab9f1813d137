import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { addLoading, type Loading } from '@/store/addLoading';
import { createReducer } from '@/store/createReducer';
import { getOngoingOrderList } from '@/store/order/actions';

/** The ids of the ongoing orders; the records are in `orders`. */
type OngoingOrderState = Loading & { readonly ids: readonly string[] };

const initialState: OngoingOrderState = { isLoading: false, error: null, ids: [] };

export const ongoingOrderReducer = createReducer(initialState, (builder) => {
  addLoading(builder, getOngoingOrderList)
    .addCase(getOngoingOrderList.success, (state, { payload }) => {
      state.ids = [...new Set(payload.map(({ id }) => id))];
    })
    .addCases(sessionEnds, () => initialState);
});

export const selectOngoingOrder = (state: RootState) => state.ongoingOrder;

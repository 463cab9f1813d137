import dayjs from 'dayjs';
import type { RootState } from '@/store';
import { setLastOrderedAt } from '@/store/checkout/actions';
import { createReducer } from '@/store/createReducer';

/** What the phone remembers of earlier orders, also after another customer has signed in. */
type CommonState = { readonly lastOrderedAt: string | null };

const initialState: CommonState = { lastOrderedAt: null };

export const commonReducer = createReducer(initialState, (builder) => {
  builder.addCase(setLastOrderedAt, (state) => {
    state.lastOrderedAt = dayjs().format();
  });
});

export const toPersist = (state: CommonState) => state;
export const fromPersist = (stored: Partial<CommonState>): CommonState => ({ ...initialState, ...stored });

export const selectLastOrderedAt = (state: RootState) => state.common.lastOrderedAt;

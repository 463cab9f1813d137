import type { Failure } from '@/model/errors';
import type { RootState } from '@/store';
import { sessionEnds } from '@/store/account/actions';
import { resetBasket } from '@/store/basket/actions';
import { clearData, clearRiderTip, setRiderTip, setRiderTipError } from '@/store/checkout/actions';
import { createReducer, set } from '@/store/createReducer';

type RiderTipState = {
  readonly amount: number | null;
  /** The service has refused the tip: none is offered until the checkout is opened again. */
  readonly error: Failure | null;
};

const initialState: RiderTipState = { amount: null, error: null };

export const riderTipReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setRiderTip, set('amount'))
    .addCase(clearRiderTip, (state) => {
      state.amount = null;
    })
    .addCase(setRiderTipError, set('error'))
    .addCases([clearData, resetBasket.success, ...sessionEnds], () => initialState);
});

export const selectRiderTip = (state: RootState) => state.riderTip.amount ?? 0;
export const selectRiderTipError = (state: RootState) => state.riderTip.error;

/** The tips that can be chosen with one press. */
export const riderTips = [
  { amount: 5000, icon: 'icon_tip_tea' },
  { amount: 10_000, icon: 'icon_tip_coffee' },
  { amount: 15_000, icon: 'icon_tip_bread' },
  { amount: 20_000, icon: 'icon_tip_sandwich' },
] as const;

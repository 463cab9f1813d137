import { useState } from 'react';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { alert } from '@/platform/messages/alert';
import { selectIsExcessOngoingOrderLimit } from '@/store/app/configs';
import { pressed } from '@/store/asyncAction';
import { useStore } from '@/store/hooks';
import { getOngoingOrderList } from '@/store/order/actions';
import { selectOngoingOrder } from '@/store/order/ongoingOrder';

/** Some of the ongoing orders may have arrived since they were counted, so they are counted again before the customer is refused. */
export function useOrderLimit() {
  const { dispatch, getState, subscribe } = useStore();
  const [isCounting, setIsCounting] = useState(false);

  const count = () =>
    new Promise<void>((end) => {
      const stop = subscribe(() => {
        if (selectOngoingOrder(getState()).isLoading) return;
        stop();
        end();
      });
      dispatch(pressed(getOngoingOrderList.request()));
    });

  /** If the customer has too many ongoing orders, or they can't be counted, tells so and returns false. */
  async function mayOrderMore() {
    if (!selectIsExcessOngoingOrderLimit(getState())) return true;
    // The first press is still being looked into.
    if (isCounting) return false;
    const isHere = NavigationService.markScreen();
    setIsCounting(true);
    await count();
    setIsCounting(false);
    if (!isHere() || selectOngoingOrder(getState()).error) return false;
    const isReached = selectIsExcessOngoingOrderLimit(getState());
    if (isReached) void alert({ message: translate('alert.message.order_excess_limit') });
    return !isReached;
  }

  return { isCounting, mayOrderMore };
}

import { call, put, select } from 'typed-redux-saga';
import { confirmAge } from '@/dialogs/confirmAge';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { setConfirmedIsAdult, setLocalConfirmedIsAdult } from '@/store/basket/actions';
import { selectBasketConfirmedAdult } from '@/store/basket/merchantBasket';

/** Whether the customer may have what is sold to adults only. Asked once for each basket. */
export function* isOfAge(merchantId: string) {
  if (yield* select(selectBasketConfirmedAdult, merchantId)) return true;
  const isConfirmed = yield* call(confirmAge);
  if (!(yield* select(selectIsMultiBasketsEnabled))) yield* put(setConfirmedIsAdult({ isConfirmed }));
  else if (isConfirmed) yield* put(setLocalConfirmedIsAdult(merchantId));
  return isConfirmed;
}

import { put, select } from 'typed-redux-saga';
import { fillGroupBasket } from '@/effects/groupOrder/groupBasket';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { setBasket, setLocalBasket, setLocalConfirmedIsAdult } from '@/store/basket/actions';
import { selectSingleBasket } from '@/store/basket/basket';
import { selectBasket } from '@/store/basket/newBaskets';
import { selectGroupOrderCart } from '@/store/groupOrder/groupOrder';
import { selectMerchantInfo } from '@/store/merchant/merchantState';

/** The single basket joins the others once the customer may keep several: after a sign-in, or when the service allows it. */
export function* takeOverBasket() {
  const { merchantId, merchantName, items, confirmedIsAdult } = yield* select(selectSingleBasket);
  if (items.length === 0 || !(yield* select(selectIsMultiBasketsEnabled))) return;
  const cart = yield* select(selectGroupOrderCart);
  if (cart?.merchantId === merchantId) yield* fillGroupBasket(cart, items);
  else {
    const merchant = (yield* select(selectMerchantInfo, merchantId)) ?? { id: merchantId, name: merchantName, address: '', imageUrl: '' };
    const { dishes = [] } = (yield* select(selectBasket, merchantId)) ?? {};
    yield* put(setLocalBasket({ merchant, items: [...dishes, ...items] }));
  }
  if (confirmedIsAdult) yield* put(setLocalConfirmedIsAdult(merchantId));
  yield* put(setBasket({ merchantId: '', dishes: [] }));
}

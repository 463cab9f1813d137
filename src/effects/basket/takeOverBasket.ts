import { put, select } from 'typed-redux-saga';
import { selectIsMultiBasketsEnabled } from '@/store/app/remoteConfigs';
import { setBasket, setLocalBasket } from '@/store/basket/actions';
import { selectSingleBasket } from '@/store/basket/basket';
import { selectBasket } from '@/store/basket/newBaskets';
import { selectMerchantInfo } from '@/store/merchant/merchantState';

/** A guest has a single basket. After a sign-in it joins the others, if the customer may keep several. */
export function* takeOverBasket() {
  const { merchantId, merchantName: name, items } = yield* select(selectSingleBasket);
  if (items.length === 0 || !(yield* select(selectIsMultiBasketsEnabled))) return;
  const merchant = (yield* select(selectMerchantInfo, merchantId)) ?? { id: merchantId, name, address: '', imageUrl: '' };
  const { dishes = [] } = (yield* select(selectBasket, merchantId)) ?? {};
  yield* put(setLocalBasket({ merchant, items: [...dishes, ...items] }));
  yield* put(setBasket({ merchantId, dishes: [] }));
}

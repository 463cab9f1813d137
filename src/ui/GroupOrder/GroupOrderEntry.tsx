import { useEffect, useEffectEvent } from 'react';
import { getCartOfHost } from '@/model/groupOrder/groupCart';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { selectGroupOrderFirebaseConfigs } from '@/store/app/remoteConfigs';
import { getGroupOrder } from '@/store/groupOrder/actions';
import { selectGroupOrderCart, selectGroupOrderIsAwaited, selectIsGroupOrderEnabled, selectIsHostOfGroupOrder } from '@/store/groupOrder/groupOrder';
import { useDispatch, useSelector } from '@/store/hooks';
import { GroupOrderAction } from './GroupOrderAction';
import { GroupOrderInfo } from './GroupOrderInfo';
import { useCreateGroupOrder } from './useCreateGroupOrder';

/** On a merchant's page: the customer's group order there, or the way to start one. */
export function GroupOrderEntry({ merchant }: { readonly merchant: MerchantRecord }) {
  const dispatch = useDispatch();
  const held = useSelector(selectGroupOrderCart);
  const cart = held?.merchantId === merchant.id ? held : null;
  const isHost = useSelector((state) => selectIsHostOfGroupOrder(state, merchant.id));
  const isEnabled = useSelector((state) => selectIsGroupOrderEnabled(state, merchant));
  const isCreating = useSelector(selectGroupOrderIsAwaited);
  const { isNew } = useSelector(selectGroupOrderFirebaseConfigs);
  const create = useCreateGroupOrder(merchant.id);

  const cartId = cart?.id;
  const refresh = useEffectEvent(() => cart && dispatch(getGroupOrder.request({ ...getCartOfHost(cart), isQuiet: true })));
  useEffect(() => {
    if (cartId) refresh();
  }, [cartId]);

  if (cart) return <GroupOrderInfo cart={cart} isHost={isHost} />;
  return isEnabled && <GroupOrderAction isCreating={isCreating} isNew={isNew} onCreateGroupOrder={create} />;
}

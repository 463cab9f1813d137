import type { MerchantRecord } from '@/model/merchant/merchant';
import { selectGroupOrderFirebaseConfigs } from '@/store/app/remoteConfigs';
import { selectGroupOrderCart, selectGroupOrderIsAwaited, selectIsGroupOrderEnabled, selectIsHostOfGroupOrder } from '@/store/groupOrder/groupOrder';
import { useSelector } from '@/store/hooks';
import { GroupOrderAction } from './GroupOrderAction';
import { GroupOrderInfo } from './GroupOrderInfo';
import { useCreateGroupOrder } from './useCreateGroupOrder';

/** The customer's group order at this merchant, or the button that starts one. */
export function GroupOrderEntry({ merchant }: { readonly merchant: MerchantRecord }) {
  const held = useSelector(selectGroupOrderCart);
  const cart = held?.merchantId === merchant.id ? held : null;
  const isHost = useSelector((state) => selectIsHostOfGroupOrder(state, merchant.id));
  const isEnabled = useSelector((state) => selectIsGroupOrderEnabled(state, merchant));
  const isCreating = useSelector(selectGroupOrderIsAwaited);
  const { isNew } = useSelector(selectGroupOrderFirebaseConfigs);
  const create = useCreateGroupOrder(merchant.id);

  if (cart) return <GroupOrderInfo cart={cart} isHost={isHost} />;
  return isEnabled && <GroupOrderAction isCreating={isCreating} isNew={isNew} onCreateGroupOrder={create} />;
}

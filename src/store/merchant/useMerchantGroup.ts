import { useEffect, useEffectEvent } from 'react';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchantGroup } from '@/store/merchant/actions';
import { selectMerchantGroup } from '@/store/merchant/merchantState';

/** The branches of one brand, asked for when none are known. */
export function useMerchantGroup(merchantGroupId: string) {
  const dispatch = useDispatch();
  const list = useSelector((state) => selectMerchantGroup(state, merchantGroupId));
  const position = useSelector(selectPosition);
  const isEmpty = list.items.length === 0;

  const load = () => void dispatch(getMerchantGroup.request(merchantGroupId));
  const loadFirst = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: not again after a failure: whoever comes back to the list, or moves, asks anew.
  useEffect(() => {
    if (isEmpty) loadFirst();
  }, [isEmpty, merchantGroupId, position]);

  return { list, load };
}

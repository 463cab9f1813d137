import { useEffect, useEffectEvent } from 'react';
import { selectPosition } from '@/store/address/address';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMerchantGroup } from '@/store/merchant/actions';
import { selectMerchantGroup } from '@/store/merchant/merchantState';

/** The branches of one brand, loaded when none are known. */
export function useMerchantGroup(merchantGroupId: string) {
  const dispatch = useDispatch();
  const list = useSelector((state) => selectMerchantGroup(state, merchantGroupId));
  const position = useSelector(selectPosition);
  const isEmpty = list.items.length === 0;

  const load = () => void dispatch(getMerchantGroup.request(merchantGroupId));
  const loadFirst = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: no endless retry after a failure: the list loads again when it is opened anew or the address changes.
  useEffect(() => {
    if (isEmpty) loadFirst();
  }, [isEmpty, merchantGroupId, position]);

  return { list, load };
}

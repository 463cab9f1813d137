import type { ExpressFormRequestType } from '@/model/account/user';
import { NavigationService } from '@/navigation/NavigationService';
import { updateUser } from '@/store/account/actions';
import { selectExpressFormRequestType } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';

/** Leads home, and has the service remember what the customer wants parcels for, unless it knows already. */
export function useGoHome(formRequestType: ExpressFormRequestType) {
  const dispatch = useDispatch();
  const isKnown = useSelector(selectExpressFormRequestType) !== null;
  return () => {
    if (!isKnown) dispatch(updateUser.request({ formRequestType }));
    NavigationService.reset('Home');
  };
}

import type { ExpressFormRequestType } from '@/model/account/user';
import { NavigationService } from '@/navigation/NavigationService';
import { updateUser } from '@/store/account/actions';
import { selectExpressFormRequestType } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';

/** Goes home, and saves how the customer wants to use parcels, unless that was saved before. */
export function useGoHome(formRequestType: ExpressFormRequestType) {
  const dispatch = useDispatch();
  const isKnown = useSelector(selectExpressFormRequestType) !== null;
  return () => {
    if (!isKnown) dispatch(updateUser.request({ formRequestType }));
    NavigationService.reset('Home');
  };
}

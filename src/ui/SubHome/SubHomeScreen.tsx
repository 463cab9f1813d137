import { useEffect, useEffectEvent, useRef } from 'react';
import { translate } from '@/i18n/translate';
import { SubHomeType } from '@/model/search/searchTarget';
import type { RouteParams } from '@/navigation/routes';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectPosition } from '@/store/address/address';
import { getSubHome } from '@/store/home/actions';
import { selectSubHome } from '@/store/home/subHomeScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { AddressWanted } from '@/ui/Home/AddressWanted';
import { DeliveryAddressHeader } from '@/ui/Home/DeliveryAddressHeader';
import { SubHomeList } from './SubHomeList';

/** The start page of one service: the mart, the kitchen, or food. */
export function SubHomeScreen() {
  const params = useRouteParams<'SubHomeStack'>();
  // A link to another service replaces this one.
  return <SubHome key={params.subHomeApiPath} {...params} />;
}

function SubHome({ subHomeType, title, subHomeApiPath, subHomeApiMethod }: RouteParams['SubHomeStack']) {
  const dispatch = useDispatch();
  const position = useSelector(selectPosition);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isFirst = useRef(true);
  const home = useSelector((state) => selectSubHome(state, subHomeApiPath));
  const isEmpty = home.items.length === 0;

  const load = () => {
    dispatch(getSubHome.request({ subHomeApiPath, subHomeApiMethod, isFirst: isFirst.current }));
    isFirst.current = false;
  };
  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes the service's offers.
  useEffect(() => {
    if (position) begin();
  }, [position, isLoggedIn]);

  return (
    <Screen
      title={getTitle(subHomeType, title).toUpperCase()}
      head={<DeliveryAddressHeader />}
      isLoading={isEmpty && home.isLoading && position !== undefined}
      error={isEmpty ? home.error : null}
      onRetry={load}
    >
      {position ? <SubHomeList home={home} load={load} subHomeType={subHomeType} /> : <AddressWanted titleKey="location_null_title" />}
    </Screen>
  );
}

function getTitle(subHomeType: string, title = '') {
  if (subHomeType === SubHomeType.MART) return translate('title.sub_home_mart');
  return subHomeType === SubHomeType.KITCHEN ? translate('title.sub_home_kitchen') : title;
}

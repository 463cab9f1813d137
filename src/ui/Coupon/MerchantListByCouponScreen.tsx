import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/i18n/translate';
import { afterTransition } from '@/platform/screen/afterTransition';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { NothingFound } from '@/ui/Search/result/NothingFound';
import { SearchMerchantResult } from '@/ui/Search/result/SearchMerchantResult';
import { copyCode } from './copyCode';

/** The merchants at which a coupon can be used, and its code. */
export function MerchantListByCouponScreen() {
  const { coupon, ignoreCopy = false } = useRouteParams<'MerchantListByCoupon'>();
  const code = coupon?.code ?? '';

  const copy = useEffectEvent(() => {
    if (code && !ignoreCopy) void copyCode(code);
  });
  useEffect(() => afterTransition(copy), []);

  return (
    <Screen title={translate('title.couponBoxMerchantList')}>
      <SearchMerchantResult
        keyword={code}
        target="coupon"
        isHeaded
        renderEmpty={(isFiltered) => <NothingFound target="coupon" isFiltered={isFiltered} />}
      />
    </Screen>
  );
}

import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { afterTransition } from '@/platform/afterTransition';
import { selectMinimumSearchLength } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { useSearchMerchants } from '@/store/merchant/useSearchMerchants';
import { EmptyView } from '@/ui/commons/EmptyView';
import { LoadMoreFooter } from '@/ui/commons/LoadMoreFooter';
import { Screen } from '@/ui/commons/Screen';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { MerchantList } from '@/ui/Merchant/card/MerchantList';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import { copyCode } from './copyCode';

/** Where a coupon can be used, and its code for the checkout there. */
export function MerchantListByCouponScreen() {
  const { coupon, ignoreCopy = false } = useRouteParams<Partial<RouteParams['MerchantListByCoupon']>>();
  const code = coupon?.code ?? '';
  const isTooShort = code.length < useSelector(selectMinimumSearchLength);
  const { merchants, loading, page, error, loadMore, reload } = useSearchMerchants({ keyword: code, target: 'coupon' });

  const copy = useEffectEvent(() => {
    if (code && !ignoreCopy) void copyCode(code);
  });
  useEffect(() => afterTransition(copy), []);

  const hasAnswer = isTooShort || page > 0;
  return (
    <Screen
      title={translate('title.couponBoxMerchantList')}
      isLoading={!hasAnswer && loading}
      error={merchants.length === 0 ? error : null}
      onRetry={reload}
    >
      {merchants.length > 0 ? (
        <MerchantList
          data={merchants}
          renderItem={({ item, index }) => <MerchantListItem data={item} index={index} />}
          ListFooterComponent={<LoadMoreFooter isLoading={loading} />}
          onEndReachedThreshold={0.5}
          onEndReached={loadMore}
        />
      ) : (
        hasAnswer && (
          <EmptyView
            imageUri="img_prelocation_cat"
            titleKey="empty.title.merchant_list"
            textKey="empty.text.merchant_list"
            buttonTextKey="empty.button.merchant_list"
            onPress={NavigationService.back}
          />
        )
      )}
    </Screen>
  );
}

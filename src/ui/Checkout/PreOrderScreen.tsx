import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectCheckoutMerchantId } from '@/store/checkout/preOrderData';
import { selectIsPreOrderScreenLoading } from '@/store/checkout/preOrderScreen';
import { selectBasketIsGroupOrder } from '@/store/groupOrder/groupOrder';
import { useSelector } from '@/store/hooks';
import { ActionSheetRoot } from '@/ui/commons/actionSheet/ActionSheetRoot';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { PreOrderFooter } from './footer/PreOrderFooter';
import { PreOrderBody } from './PreOrderBody';
import { useCheckoutVisit } from './useCheckoutVisit';
import { useRefreshOffer } from './useRefreshOffer';
import { useTrackCheckout } from './useTrackCheckout';

/** The basket of one merchant as the service has priced it, to be adjusted and ordered. */
export function PreOrderScreen() {
  const { merchantId } = useRouteParams<'Basket'>();
  // Whoever comes back from a screen over it may say nothing of the merchant: it is still the same one.
  const [asked, setAsked] = useState(merchantId);
  if (merchantId && merchantId !== asked) setAsked(merchantId);
  return <Checkout key={asked} asked={asked} />;
}

function Checkout({ asked }: { readonly asked?: string }) {
  const current = useSelector((state) => selectCheckoutMerchantId(state, asked));
  // The basket goes with its order, while the screen is still on its way out.
  const [merchantId] = useState(current);
  const isLoading = useSelector(selectIsPreOrderScreenLoading);
  const validate = useCheckoutVisit(merchantId);
  useRefreshOffer(validate);
  useTrackCheckout(merchantId);
  const isGroupOrder = useSelector((state) => selectBasketIsGroupOrder(state, merchantId));
  const openReview = () => NavigationService.navigate('GroupOrderReview', { isBack: true });

  return (
    <View WHITE style={[styles.screen, isLoading && styles.busy]}>
      <CustomNavigationBar
        titleText={translate('order_title')}
        testID="nav_title"
        leftButton={<Icon name="Back" testID="nav_back" onPress={isGroupOrder ? openReview : NavigationService.back} />}
        statusBar={{ tintColor: ColorPalette.WHITE }}
        showBottomBorder
      />
      <LoadingErrorContainer dim isLoading={isLoading}>
        <PreOrderBody merchantId={merchantId} />
        <PreOrderFooter merchantId={merchantId} onRetry={validate} />
      </LoadingErrorContainer>
      <ActionSheetRoot />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Nothing is ordered or changed on the strength of a price that may not hold.
  busy: { pointerEvents: 'none' },
});

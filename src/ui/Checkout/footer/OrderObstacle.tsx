import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getFailureText } from '@/model/errors';
import { selectHasAdultDish, selectIsCashRefused } from '@/store/checkout/canOrder';
import { selectCheckoutDishes, selectCheckoutError } from '@/store/checkout/checkout';
import { useDispatch, useSelector } from '@/store/hooks';
import { useIsSelfPickup } from '@/store/merchant/merchantScreen';
import { getSavedPayments } from '@/store/payment/actions';
import { selectHasWalletFailed } from '@/store/payment/paymentManagementScreen';
import { ProblemLine } from '@/ui/Checkout/notices/ProblemLine';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = { readonly merchantId: string; readonly onRetry: () => void };

/** Why the button below can't be pressed, for as long as that is so. */
export function OrderObstacle({ merchantId, onRetry }: Props) {
  const failure = getFailureText(useSelector(selectCheckoutError));
  const hasProblem = useSelector(selectCheckoutDishes).some(({ errorReason }) => errorReason);
  const isCashRefused = useSelector(selectIsCashRefused);
  const hasAdultDish = useSelector(selectHasAdultDish);
  const isPickup = useIsSelfPickup(merchantId);

  const dispatch = useDispatch();
  const hasWalletFailed = useSelector(selectHasWalletFailed);
  const readWallets = () => void dispatch(getSavedPayments.request());

  const text =
    (hasProblem && translate('checkout.check_items')) ||
    failure ||
    (hasWalletFailed && translate('checkout.wallet_unknown')) ||
    (isCashRefused && translate(isPickup && !hasAdultDish ? 'checkout.no_cash_for_pickup' : 'checkout.no_cash_for_adults'));
  if (!text) return null;
  return (
    <View ORANGE_50 style={styles.band}>
      <View style={styles.words}>
        <ProblemLine text={text} />
      </View>
      {(failure || hasWalletFailed) && !hasProblem && (
        <Touchable hitSlop={12} onPress={failure ? onRetry : readWallets}>
          <Text title4Med MINT_500>
            {translate('retry_button')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  words: { flex: 1 },
});

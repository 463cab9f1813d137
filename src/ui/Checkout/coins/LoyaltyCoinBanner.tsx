import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { transformCoins } from '@/model/loyalty/loyalty';
import { NavigationService } from '@/navigation/NavigationService';
import { openAboveCheckout } from '@/navigation/openAboveCheckout';
import { selectIsLoggedIn, selectUser } from '@/store/account/auth';
import { selectLoyaltyConfigs } from '@/store/app/configs';
import { useDispatch, useSelector } from '@/store/hooks';
import { selectLoyaltyOption } from '@/store/loyalty/actions';
import { selectChosenLoyaltyOption, selectLoyaltyTierMetadata, selectLoyaltyTotalPointActive } from '@/store/loyalty/loyalty';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { Coin } from './Coin';

/** Lets the customer use coins for a discount, or remove them again. */
export function LoyaltyCoinBanner({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const isOffered = useIsOffered(merchantId);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const coins = useSelector(selectLoyaltyTotalPointActive);
  const option = useSelector(selectChosenLoyaltyOption);
  const { coinUrl } = useSelector(selectLoyaltyTierMetadata);
  if (!isOffered) return null;

  function press() {
    if (option) dispatch(selectLoyaltyOption(null));
    else if (isLoggedIn) NavigationService.navigate('LoyaltyScreen');
    else openAboveCheckout('Login');
  }

  return (
    <View WHITE MINT_50={option !== null} style={styles.row}>
      <View>
        <Coin uri={coinUrl} size={28} />
        <View PURPLE_TAG_NEW style={styles.tag}>
          <Text WHITE style={styles.tagText}>
            {translate('loyalty.order_payment.loyalty_banner.tag_name')}
          </Text>
        </View>
      </View>
      <View style={styles.words}>
        <Text title4Med GREY_950 numberOfLines={2}>
          {option
            ? translate('loyalty.order_payment.loyalty_banner.message_used_coins', {
                loyaltyPoints: transformCoins(option.points),
                loyaltyName: option.name,
              })
            : translate('loyalty.order_payment.loyalty_banner.message_un_used_coins')}
        </Text>
        <Text captionReg GREY_600 numberOfLines={1}>
          {option || coins === undefined
            ? translate('loyalty.order_payment.loyalty_banner.discount_on_order_subtotal')
            : translate('loyalty.order_payment.loyalty_banner.ownership_coins', { coins: transformCoins(coins) })}
        </Text>
      </View>
      <Touchable testID="use_coins" hitSlop={{ left: 20, right: 20, top: 12, bottom: 12 }} onPress={press}>
        <Text title4Med MINT_500>
          {translate(option ? 'loyalty.order_payment.loyalty_banner.btn_cancel' : 'loyalty.order_payment.loyalty_banner.btn_use_coins')}
        </Text>
      </Touchable>
    </View>
  );
}

/** The service can offer this to some customers only, and only at partners. */
function useIsOffered(merchantId: string) {
  const { enabled, userWhitelist, disabledForNonPartner } = useSelector(selectLoyaltyConfigs);
  const allowed: Readonly<Record<string, boolean>> = userWhitelist ?? {};
  const userId = useSelector(selectUser)?.id ?? '';
  const isPartner = useMerchantInfo(merchantId)?.isPartner === true;
  return (enabled || allowed[userId] === true) && (isPartner || !disabledForNonPartner);
}

const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.GREY_200,
  },
  tag: { position: 'absolute', left: -10, top: -5, paddingHorizontal: 3, borderRadius: 3, transform: [{ rotate: '-28.8deg' }] },
  tagText: { fontFamily: 'Roboto-Bold', fontSize: 8, lineHeight: 11 },
  words: { flex: 1, gap: 2 },
});

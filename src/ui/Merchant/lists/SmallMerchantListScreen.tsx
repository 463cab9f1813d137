import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { IMerchantType, type MerchantDoc } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { DividerLine } from '@/ui/commons/DividerLine';
import { FlatList } from '@/ui/commons/list/FlatList';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import { merchantListProps } from '@/ui/Merchant/card/merchantListProps';
import { NothingFound } from '@/ui/Search/result/NothingFound';

/** A few merchants that another screen has chosen. */
export function SmallMerchantListScreen() {
  const { merchants = [], title, hasFooter = false, isRecommendMerchant = false } = useRouteParams<'SmallMerchantList'>();
  const open = (merchant: MerchantDoc) => openMerchant(merchant, isRecommendMerchant);
  return (
    <Screen title={title || translate('merchant_recommended')}>
      {merchants.length > 0 ? (
        <FlatList
          {...merchantListProps}
          data={merchants}
          renderItem={({ item, index }) => <MerchantListItem data={item} index={index} onPress={open} />}
          ListFooterComponent={hasFooter ? <Footer /> : null}
        />
      ) : (
        <NothingFound />
      )}
    </Screen>
  );
}

function openMerchant({ id, name, isPartner, recommendMenu }: MerchantDoc, isRecommendMerchant: boolean) {
  NavigationService.navigate('Merchant', { merchantId: id, isRecommendMerchant });
  if (isRecommendMerchant) sendEvent('Select Recommend Merchant', { id, name, isPartner, recommendMenu, type: IMerchantType.RECOMMEND });
}

const Footer = () => (
  <View>
    <DividerLine type="separator" />
    <View style={styles.footer}>
      <Text title4Med GREY_900 style={styles.line}>
        {translate('recommended_merchant.title')}
      </Text>
      <Text title4Reg GREY_600 style={styles.line}>
        {translate('recommended_merchant.message')}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  footer: { gap: 4, paddingHorizontal: 16, paddingVertical: 32 },
  line: { textAlign: 'center' },
});

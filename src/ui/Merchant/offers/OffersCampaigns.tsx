import { StyleSheet } from 'react-native';
import { getCurrentLocale, translate } from '@/i18n/translate';
import { getLocalizePromotionTagLabel, type MerchantDiscount } from '@/model/merchant/merchant';
import { makeDishDiscountValueText } from '@/model/price';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { OffersCard } from './OffersCard';

/** Discounts that need no coupon. */
export const OffersCampaigns = ({ campaigns }: { readonly campaigns: readonly MerchantDiscount[] }) => (
  <View>
    <OffersCard
      title={getLocalizePromotionTagLabel(campaigns[0]?.name ?? '', getCurrentLocale()) ?? ''}
      picture="offers_campaign_cat"
      pictureWidth={75}
    >
      {campaigns.map((campaign, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: campaigns have no ids, and their order doesn't change.
        <View key={index}>
          {index > 0 && <DividerLine type="inset" />}
          <OffersCampaignItem campaign={campaign} />
        </View>
      ))}
    </OffersCard>
    <Text captionReg GREY_500 style={styles.terms}>
      {translate('merchant_offers_campaign_description')}
    </Text>
  </View>
);

const OffersCampaignItem = ({ campaign: { methodType, methodValue, description } }: { readonly campaign: MerchantDiscount }) => (
  <View style={styles.campaign}>
    <Icon name="PromoIcon" width={20} height={20} fill={ColorPalette.ORANGE_900} />
    <Text title4Med ORANGE_900>
      {makeDishDiscountValueText(methodType, methodValue)}
    </Text>
    <Text title4Reg GREY_800 numberOfLines={1} style={styles.description}>
      {description}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  campaign: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  description: { flex: 1 },
  terms: { marginTop: 12, paddingHorizontal: 16 },
});

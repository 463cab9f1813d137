import { PixelRatio, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DeliveryType, type MerchantRecord } from '@/model/merchant/merchant';
import { getStaticMapUrl } from '@/platform/vendors/staticMap';
import { useMerchantInfo } from '@/store/merchant/merchantState';
import { Image } from '@/ui/commons/Image';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { capitalizeWords } from '@/utils/text';
import { OpeningHours } from './OpeningHours';

const mapWidth = Math.round(DeviceInitialWidth - 32);
const mapHeight = Math.round(mapWidth * 0.59);

/** A merchant's address and opening hours. */
export function MerchantInformationScreen() {
  const { merchantId } = useRouteParams<'MerchantInformation'>();
  const merchant = useMerchantInfo(merchantId);
  return (
    <Screen title={translate('title.merchant_information')} leave="Close">
      {merchant && (
        <ScrollView contentContainerStyle={styles.body}>
          <Location merchant={merchant} />
          {merchant.deliveryType === DeliveryType.OWNFLEET_3P && (
            <View style={styles.block}>
              <Title text={translate('merchant_delivery_info_3p_title')} />
              <Text captionReg GREY_600>
                {translate('merchant_delivery_info_3p_description')}
              </Text>
            </View>
          )}
          <View style={styles.block}>
            <Title text={translate('merchant_hours_title')} />
            <OpeningHours merchant={merchant} />
          </View>
        </ScrollView>
      )}
    </Screen>
  );
}

const Title = ({ text }: { readonly text: string }) => (
  <Text title2Bold GREY_950 role="heading">
    {text}
  </Text>
);

function Location({ merchant: { address, location } }: { readonly merchant: MerchantRecord }) {
  const [longitude, latitude] = location.coordinates;
  const hasPlace = typeof latitude === 'number' && typeof longitude === 'number';
  const map = hasPlace && getStaticMapUrl({ latitude, longitude }, { width: mapWidth, height: mapHeight, pixelRatio: PixelRatio.get() });
  return (
    <View style={styles.block}>
      <Title text={translate('merchant_location_title')} />
      <Text body1Reg GREY_700 selectable>
        {capitalizeWords(address)}
      </Text>
      {map && <Image source={map} style={styles.map} />}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 24, paddingTop: 20, paddingHorizontal: 16, paddingBottom: 40 },
  block: { gap: 8 },
  map: { width: mapWidth, height: mapHeight, marginTop: 4, borderRadius: 4, borderWidth: 1, borderColor: ColorPalette.GREY_200 },
});

import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { GG_FORM_SUBMITTED_RESPONSE_URL } from '@/model/express/form';
import { NavigationService } from '@/navigation/NavigationService';
import { visitPage } from '@/navigation/visitPage';
import { selectExpressConfigs } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { bottomSpace } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { UsageCard } from './UsageCard';

/** Introduces parcels to customers without access, and asks whether they would send them privately or for a business. */
export function NonExpressUserScreen() {
  const { requestFormUrl } = useSelector(selectExpressConfigs);
  return (
    <Screen bar={<CustomNavigationBar tintColor={ColorPalette.GREY_100} leftButton={<LeaveButton />} />}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <View GREY_100 style={styles.sky} />
        <View GREY_100>
          <Picture name="img_cat_rider" width="100%" />
        </View>
        <View style={styles.words}>
          <Text title1Bold GREY_950 role="heading" style={styles.centred}>
            {translate('express.zorbin_express_is_here')}
          </Text>
          <Text title4Reg GREY_700 style={styles.centred}>
            {translate('express.this_is_our_new_service')}
          </Text>
          <Text title3Med GREY_950 role="heading" style={[styles.centred, styles.question]}>
            {translate('express.how_do_you_want_to_express')}
          </Text>
          <UsageCard
            picture="img_individual_express"
            title={translate('express.individual_non_business')}
            text={translate('express.send_my_personal_parcels')}
            onPress={() => NavigationService.navigate('IndividualUserScreen')}
          />
          {requestFormUrl ? (
            <UsageCard
              picture="img_business_express"
              title={translate('express.business')}
              text={translate('express.deliver_items_to_my_customers')}
              onPress={() => signUp(requestFormUrl)}
            />
          ) : null}
        </View>
      </ScrollView>
    </Screen>
  );
}

async function signUp(form: string) {
  const isSent = await visitPage(form, GG_FORM_SUBMITTED_RESPONSE_URL);
  if (isSent) NavigationService.navigate('BusinessRegisterSuccessScreen');
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  sky: { flexGrow: 1 },
  words: { flexGrow: 1, gap: 12, paddingTop: 20, paddingHorizontal: 16, paddingBottom: 16 + bottomSpace },
  centred: { textAlign: 'center' },
  question: { marginTop: 12 },
});

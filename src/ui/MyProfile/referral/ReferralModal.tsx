import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { hideModal } from '@/platform/messages/actionSheet';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

type Props = { readonly title: string; readonly description: string; readonly buttonTitle: string; readonly onPress: () => void };

/** A message about the referral programme, in the sheet from the bottom. */
const ReferralModal = ({ title, description, buttonTitle, onPress }: Props) => (
  <>
    <View style={styles.content}>
      <Text title1Bold GREY_950 role="heading" style={styles.text}>
        {title}
      </Text>
      <Text title3Reg GREY_600 style={styles.text}>
        {description}
      </Text>
      <Picture name="referral_non_login" width={155} />
    </View>
    <ButtonArea>
      <AnimatedButton text={buttonTitle} onPress={onPress} />
    </ButtonArea>
  </>
);

function leave() {
  hideModal();
  NavigationService.back();
}

export const ReferralLoginRequiredModal = () => (
  <ReferralModal
    title={translate('referral.non_login_title')}
    description={translate('referral.non_login_description')}
    buttonTitle={translate('referral.i_get_it')}
    onPress={leave}
  />
);

/** For customers who follow an invitation: only new customers can use those. */
export const ReferralNotValidModal = () => (
  <ReferralModal
    title={translate('referral.refferal_but_logged_title')}
    description={translate('referral.refferal_but_logged_description')}
    buttonTitle={translate('referral.i_get_it')}
    onPress={leave}
  />
);

export const ReferralShareSuccessModal = () => (
  <ReferralModal
    title={translate('referral.sharing_success_title')}
    description={translate('referral.sharing_success_description')}
    buttonTitle={translate('referral.sharing_button')}
    onPress={hideModal}
  />
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 24 },
  text: { textAlign: 'center' },
});

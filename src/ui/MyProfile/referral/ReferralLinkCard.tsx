import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { hasVendors } from '@/platform/vendors/askVendor';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';

type Props = {
  readonly link: string | undefined;
  readonly onCopy: () => void;
  readonly onRetry?: () => void;
};

/** The reward for inviting friends, and the customer's link, if this build can create links. */
export const ReferralLinkCard = (properties: Props) => (
  <View style={styles.card}>
    <Text title1Bold WHITE role="heading">
      {translate('referral.title')}
    </Text>
    <Text title3Reg WHITE>
      {translate(hasVendors() ? 'referral.description' : 'referral.missing')}
    </Text>
    {hasVendors() && <LinkBox {...properties} />}
  </View>
);

const LinkBox = ({ link, onCopy, onRetry }: Props) => (
  <View WHITE style={styles.box}>
    <Text title4Reg GREY_900 GREY_500={!link} numberOfLines={1} testID="invite_link" style={styles.link}>
      {link || translate(onRetry ? 'referral.no_link' : 'referral.loading')}
    </Text>
    <Touchable ORANGE_900 GREY_300={!link && !onRetry} disabled={!link && !onRetry} onPress={onRetry ?? onCopy} style={styles.button}>
      <Text title4Med WHITE style={styles.label}>
        {translate(onRetry ? 'retry_button' : 'copy_button')}
      </Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 4, paddingHorizontal: 16 },
  box: { height: 50, flexDirection: 'row', alignItems: 'center', marginTop: 12, borderRadius: 8, overflow: 'hidden' },
  link: { flex: 1, paddingHorizontal: 12 },
  button: {
    minWidth: 87,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  label: { textAlign: 'center' },
});

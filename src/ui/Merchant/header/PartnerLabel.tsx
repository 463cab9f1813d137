import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { alert } from '@/platform/messages/alert';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { PartnerMark } from '@/ui/Merchant/card/PartnerMark';

/** Marks a partner; pressing it explains what that means. */
export function PartnerLabel() {
  const label = translate('partner_label');
  return (
    <Touchable hitSlop={15} onPress={() => void alert({ title: translate('alert.title.partner_description') })} style={styles.label}>
      <PartnerMark />
      <Text title5Med MINT_400 testID={label}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  label: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 4 },
});

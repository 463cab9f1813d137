import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { PaymentMethodTypes } from '@/model/payment/method';
import { Switch } from '@/ui/commons/Switch';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { isIOS } from '@/utils/system';

type Props = {
  readonly isCardSaveChecked: boolean;
  readonly method: PaymentMethodTypes;
  /** Called for a press; the parent changes `isCardSaveChecked`. */
  readonly onValueChange: (method: PaymentMethodTypes) => void;
};

/** Whether a new card is saved with the payment that it makes. */
export const SaveCardSwitch = ({ isCardSaveChecked, method, onValueChange }: Props) => (
  <View style={styles.row}>
    <Text title4Reg GREY_700 style={styles.text}>
      {translate('payment_card_save_text')}
    </Text>
    <Switch
      testID="save_card"
      accessibilityLabel={translate('payment_card_save_text')}
      value={isCardSaveChecked}
      onValueChange={() => onValueChange(method)}
      style={styles.switch}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 40 },
  text: { flexShrink: 1 },
  switch: { marginRight: 8, transform: [{ scale: isIOS ? 0.8 : 1.25 }] },
});

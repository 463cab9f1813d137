import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { showModal } from '@/platform/messages/actionSheet';
import { selectDoorToDoorConfig } from '@/store/app/configs';
import { setDoorToDoorOption } from '@/store/checkout/actions';
import { selectIsOnD2DOption } from '@/store/checkout/checkout';
import { selectIsDoorToDoorOffered } from '@/store/checkout/checkoutRequest';
import { useDispatch, useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { Switch } from '@/ui/commons/Switch';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { FeeExplanationSheet } from '@/ui/Order/bill/FeeExplanationSheet';

/** Lets the customer have the food brought up to the door, for a fee. */
export function DoorToDoorOption({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const isOn = useSelector(selectIsOnD2DOption);
  const { amount } = useSelector(selectDoorToDoorConfig);
  const title = translate('door_to_door_title');
  if (!useSelector((state) => selectIsDoorToDoorOffered(state, merchantId))) return null;

  function explain() {
    const info = { title: translate('service_fee_title'), price: getPriceText(amount), description: translate('door_to_door_text') };
    showModal(<FeeExplanationSheet title={title} infos={[info]} />, { keyboardHandlerEnabled: false });
  }

  return (
    <View WHITE style={styles.row}>
      <Touchable testID="d2d_tooltip" hitSlop={12} onPress={explain} style={styles.label}>
        <Text title4Reg GREY_950>
          {title}
        </Text>
        <Icon name="Help" width={15} height={15} fill={ColorPalette.GREY_500} />
      </Touchable>
      <Switch testID="d2d_toggle" accessibilityLabel={title} value={isOn} onValueChange={(value) => void dispatch(setDoorToDoorOption({ value }))} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.GREY_200,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DeliveryType } from '@/model/merchant/merchant';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialWidth } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { Tooltip } from '@/ui/commons/tooltip/Tooltip';
import { View } from '@/ui/commons/View';
import { InfoLine } from './InfoLine';

type Props = {
  /** The merchant's delivery type, not the one that the customer has chosen. */
  readonly type: DeliveryType | undefined;
  readonly needBottomLine: boolean;
};

/** A note that the food takes longer, or that another company delivers it. */
export function DeliveryInfo({ type, needBottomLine }: Props) {
  if (type !== DeliveryType.DELAYED && type !== DeliveryType.OWNFLEET_3P) return null;
  const isDelayed = type === DeliveryType.DELAYED;
  return (
    <>
      <View style={styles.row}>
        <Icon name={isDelayed ? 'HourGlass' : 'Bike'} width={24} height={24} fill={isDelayed ? ColorPalette.GREY_800 : ColorPalette.GREY_600} />
        <Text title4Reg GREY_800>
          {translate(isDelayed ? 'delayed_delivery_info' : 'dispatch_3p')}
        </Text>
        {!isDelayed && (
          <Tooltip tooltipText={translate('tooltip.delivery_info_3p')} containerTextStyle={styles.explanation}>
            <Icon name="Help" fill={ColorPalette.GREY_300} accessibilityLabel={translate('icon.help')} />
          </Tooltip>
        )}
      </View>
      {needBottomLine && <InfoLine />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  explanation: { maxWidth: DeviceInitialWidth * 0.6 - 16 },
});

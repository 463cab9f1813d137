import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type FlashSaleData, getUpcomingTimeFrame } from '@/model/home/flashSale';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { Countdown } from '@/ui/Home/sections/flashSale/Countdown';
import { useSaleClock } from '@/ui/Home/sections/flashSale/useSaleClock';
import { timestampToTime } from '@/utils/date';

type Props = { readonly sale: FlashSaleData; readonly isOn: boolean; readonly onEnd: () => void };

/** The time until the sale ends or continues. */
export function FlashSaleBar({ sale, isOn, onEnd }: Props) {
  const end = useSaleClock(isOn, sale, onEnd);
  const next = getUpcomingTimeFrame(sale);
  if (isOn) return <View style={styles.bar}>{end !== null && <Countdown end={end} />}</View>;
  return next ? (
    <View style={styles.bar}>
      <Text title4Med ORANGE_900>
        {translate('flash_sale.starts_at', { time: timestampToTime(next.start, '[hh]h[mm]') })}
      </Text>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  bar: { height: 34, alignItems: 'center', justifyContent: 'center', paddingBottom: 8 },
});

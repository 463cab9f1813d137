import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { isKxDelayed } from '@/model/order/displayStatus';
import type { Order } from '@/model/order/order';
import { getDateText, getOrderProgressStep, getStepTitleKey, needShowOrderProgress, orderProgressSteps } from '@/model/order/progress';
import { selectTransitionScreenDelayInSecond } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Pulsing } from '@/ui/commons/Pulsing';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The four steps of an order, with the time of each that is behind it. */
export function OrderProgressBar({ order }: { readonly order: Order }) {
  const delay = useSelector(selectTransitionScreenDelayInSecond);
  if (!needShowOrderProgress(order.deliveryType)) return null;
  const current = getOrderProgressStep(isKxDelayed(order, delay) ? { ...order, status: 'ACCEPTED' } : order);
  const reached = current ? orderProgressSteps.indexOf(current) : -1;
  return (
    <View style={styles.area}>
      <View style={styles.line}>
        {orderProgressSteps.map((step, index) =>
          index === reached ? (
            <Pulsing key={step} style={[styles.part, styles.done]} />
          ) : (
            <View key={step} GREY_200 MINT_400={index < reached} style={styles.part} />
          ),
        )}
      </View>
      <View style={styles.steps}>
        {orderProgressSteps.map((step) => (
          <OrderProgressStepCell
            key={step}
            title={translate(getStepTitleKey(step, order.deliveryType))}
            dateText={getDateText(order, step)}
            isCurrent={step === current}
          />
        ))}
      </View>
    </View>
  );
}

type CellProps = { readonly title: string; readonly dateText: string; readonly isCurrent: boolean };

const OrderProgressStepCell = ({ title, dateText, isCurrent }: CellProps) => (
  <View aria-current={isCurrent ? 'step' : undefined} style={styles.cell}>
    {[title, dateText].map((text) => (
      <Text key={text} caption2Reg={!isCurrent} GREY_600={!isCurrent} tagline={isCurrent} BLACK={isCurrent} style={styles.text} testID={text}>
        {text}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  area: { gap: 10, paddingHorizontal: 16, paddingBottom: 16 },
  line: { flexDirection: 'row', gap: 4 },
  part: { flex: 1, height: 3, borderRadius: 1.5 },
  done: { backgroundColor: ColorPalette.MINT_400 },
  steps: { flexDirection: 'row', gap: 4 },
  cell: { flex: 1, gap: 4 },
  text: { textAlign: 'center' },
});

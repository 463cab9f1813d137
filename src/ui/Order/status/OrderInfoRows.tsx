import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import { DividerLine } from '@/ui/commons/DividerLine';
import { View } from '@/ui/commons/View';
import { KeyDescriptionList } from './KeyDescriptionList';

/** The order's number and address. */
export function OrderInfoRows({ order }: { readonly order: Order }) {
  const { id, csId, toName = '', toPhone = '', toAddress, toAddressDetail, memo } = order;
  const row = (title: string, description: string, testId = description) => ({ title, description, testId });
  const items = [
    row(translate('history_orderNo'), csId || id),
    row(translate('history_name'), toName),
    row(translate('history_phone'), toPhone),
    row(translate('history_address'), [toAddressDetail, toAddress].filter(Boolean).join(', ')),
    ...(memo ? [row(translate('history_note'), memo, 'memo')] : []),
  ];
  return (
    <View style={styles.area}>
      <DividerLine type="separator" />
      <KeyDescriptionList items={items} left centerV={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 24, paddingBottom: 24 },
});

import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getRangeText } from '@/model/express/codRange';
import { DEFAULT_MAX_COD, EXPRESS_SURCHARGES } from '@/model/express/surcharges';
import { getPriceText } from '@/model/price';
import { useExpressSurcharges } from '@/store/app/configs';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { InfoSheet } from './InfoSheets';

/** Explains that the rider can collect money, with the limits and the fees. */
export function CODInfoSheet() {
  const { maxAmount = DEFAULT_MAX_COD, ranges = [] } = useExpressSurcharges(EXPRESS_SURCHARGES.EXPRESS_COD) ?? {};
  return (
    <InfoSheet>
      <Part title={translate('express.what_is_cash_on_delivery')} lines={[translate('express.our_rider_will_make_an_advance_payment')]} />
      <Part
        title={translate('express.cash_on_delivery_limit')}
        lines={[translate('express.the_maximum_amount_is_value', { value: getPriceText(maxAmount) })]}
      />
      {ranges.length > 0 && <Part title={translate('service_fee')} lines={ranges.map((range) => getRangeText(range, maxAmount))} isList />}
    </InfoSheet>
  );
}

type PartProps = { readonly title: string; readonly lines: readonly string[]; readonly isList?: boolean };

const Part = ({ title, lines, isList = false }: PartProps) => (
  <View style={styles.part}>
    <Text title4Med GREY_950>
      {title}
    </Text>
    {lines.map((line) => (
      <View key={line} style={styles.line}>
        {isList && (
          <Text body1Reg GREY_700>
            •
          </Text>
        )}
        <Text body1Reg GREY_700 style={styles.text}>
          {line}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  part: { gap: 4 },
  line: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});

import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { DividerLine } from '@/ui/commons/DividerLine';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { numberWithDot } from '@/utils/number';
import { TEXT_LEFT } from './layout';

type CorrectionProps = { readonly found: string; readonly typed: string; readonly onPressTyped: () => void };

/** Shows the corrected keyword, with a button to search for the typed one. */
export const CorrectionRow = ({ found, typed, onPressTyped }: CorrectionProps) => (
  <Text title4Reg GREY_700 style={styles.correction}>
    {translate('search_result_suggestion.0')}
    <Text title4Med>{`“${found}”`}</Text>
    {translate('search_result_suggestion.1')}
    <Text title4Med MINT_500 role="link" onPress={onPressTyped}>{`“${typed}”`}</Text>?
  </Text>
);

export const CountRow = ({ count }: { readonly count: number }) => (
  <Text title3Med GREY_950 role="heading" style={styles.count}>
    {translate('search_result_title', { count, n: numberWithDot(count) })}
  </Text>
);

export const MoreDishesRow = ({ count }: { readonly count: number }) => (
  <View style={styles.more}>
    <DividerLine type="separator" />
    <Text captionReg GREY_500>
      {translate('search_result_more_dish_items', { count })}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  correction: { paddingHorizontal: 16, paddingTop: 16 },
  count: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
  more: { gap: 10, marginLeft: TEXT_LEFT, marginRight: 16, paddingBottom: 12 },
});

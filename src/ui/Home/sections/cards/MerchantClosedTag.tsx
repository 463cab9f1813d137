/*
 * Draws a label over a merchant's picture when the merchant is closed, and nothing otherwise.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';

/**
 * Only the exact text 'CLOSED' shows the label; a number, another text or a missing status draws
 * nothing.
 */
type Props = { readonly status?: string | number; readonly style?: StyleProp<ViewStyle> };

/** The "closed" label on the edge of a merchant's picture. */
export const MerchantClosedTag = ({ status, style }: Props) =>
  status === 'CLOSED' && (
    <View GRAY_TRANSPARENT_56 style={[styles.tag, style]}>
      <Text overline1Med WHITE numberOfLines={1}>
        {translate('merchant_closed')}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  tag: { height: 20, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 10 },
});

import { StyleSheet } from 'react-native';
import type { Coupon } from '@/model/coupon/coupon';
import { CouponBoxSupportBox } from '@/ui/Coupon/CouponBoxSupportBox';
import { copyCode } from '@/ui/Coupon/copyCode';
import { Icon } from '@/ui/commons/Icon';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly coupon: Coupon; readonly showPartnerCode?: boolean };

/** The conditions of a coupon. A partner's code can be copied here, because it is used outside the app. */
export function CouponConditions({ coupon: { code, condition }, showPartnerCode = false }: Props) {
  const hasPartnerCode = showPartnerCode && code !== '';
  return (
    <View style={styles.area}>
      {hasPartnerCode && (
        <Touchable WHITE onPress={() => copyCode(code)} style={styles.code}>
          <Text title3Med MINT_500 numberOfLines={1} style={styles.codeText}>
            {code}
          </Text>
          <Icon name="CopyCode" fill={ColorPalette.MINT_500} />
        </Touchable>
      )}
      <View GREY_200 style={styles.line} />
      <MarkdownText text={condition} />
      {hasPartnerCode && <CouponBoxSupportBox />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 20, paddingTop: 20, paddingHorizontal: 16 },
  code: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ColorPalette.MINT_300,
  },
  codeText: { flexShrink: 1 },
  line: { height: 1 },
});

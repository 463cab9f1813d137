import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { PaymentPromotionLine } from './PaymentPromotionLine';

type Props = {
  readonly icon?: string;
  readonly title?: string;
  readonly isSelected?: boolean;
  readonly isGrey?: boolean;
  readonly hasPromotion?: boolean;
  /** Shown at the right end. */
  readonly children?: ReactNode;
};

export const PaymentLine = ({ icon, title, isSelected = false, isGrey = false, hasPromotion = false, children }: Props) => (
  <View style={styles.line}>
    <Icon name={icon as IconName} width={32} height={32} fill={isGrey ? ColorPalette.GREY_400 : undefined} />
    <Text title3Reg title3Med={isSelected} GREY_950 GREY_400={isGrey} testID={title} numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {hasPromotion && <PaymentPromotionLine content={translate('payment_promotion')} />}
    <View style={styles.end}>{children}</View>
  </View>
);

/** The left edge of the titles in these lines. */
export const PAYMENT_TITLE_LEFT = 44;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  title: { flexShrink: 1 },
  end: { marginLeft: 'auto' },
});

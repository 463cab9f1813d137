import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { PaymentDisplay } from '@/model/payment/display';
import { Icon } from '@/ui/commons/Icon';
import { IntroducedText } from '@/ui/commons/IntroducedText';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { PaymentPromotionLine } from './PaymentPromotionLine';

type Props = {
  readonly method?: PaymentDisplay;
  /** Of a saved card or a linked wallet: seen in place of the method's name. */
  readonly number?: string;
  readonly isSelected?: boolean;
  readonly isGrey?: boolean;
  readonly hasPromotion?: boolean;
  /** Shown at the right end. */
  readonly children?: ReactNode;
};

export function PaymentLine({ method, number, isSelected = false, isGrey = false, hasPromotion = false, children }: Props) {
  const text = number ?? method?.title ?? '';
  return (
    <View style={styles.line}>
      <Icon name={method?.icon as IconName} width={32} height={32} fill={isGrey ? ColorPalette.GREY_400 : undefined} />
      <IntroducedText
        title3Reg
        title3Med={isSelected}
        GREY_950
        GREY_400={isGrey}
        numberOfLines={1}
        intro={number && method?.title}
        text={text}
        style={styles.title}
        testID={text}
      />
      {hasPromotion && <PaymentPromotionLine content={translate('payment_promotion')} />}
      <View style={styles.end}>{children}</View>
    </View>
  );
}

/** The left edge of the titles in these lines. */
export const PAYMENT_TITLE_LEFT = 44;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  title: { flexShrink: 1 },
  end: { marginLeft: 'auto' },
});

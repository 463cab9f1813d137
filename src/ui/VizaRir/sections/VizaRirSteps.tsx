import type { ReactNode, Ref } from 'react';
import { type View as NativeView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { VipEvent } from '@/model/loyalty/promotionEvent';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { CouponSum } from '@/ui/VizaRir/CouponSum';

type Props = {
  readonly event: VipEvent;
  /** For scrolling to this section. */
  readonly ref: Ref<NativeView>;
};

/** Explains how to become a VIP, and the benefits. */
export const VizaRirSteps = ({ event: { total, totalReward }, ref }: Props) => (
  <View ref={ref} style={styles.section}>
    <Text title2Bold GREY_950 role="heading">
      {translate('vip.steps_to_become_vizarir')}
    </Text>
    <Step
      number={1}
      start={translate('vip.step_1.collect')}
      mint={`${total} ${translate('vip.step_1.orders')}`}
      text={translate('vip.step_1.description', { minimun: '40k' })}
    />
    <Step
      number={2}
      mint={translate('vip.step_2.unlock')}
      end={` ${translate('vip.step_2.the_coupons')}`}
      text={translate('vip.step_2.description', { max: totalReward })}
    >
      <View style={styles.panel}>
        <Picture name="vizarir_coupon_panel" width={200} style={StyleSheet.absoluteFill} />
        <Text tormaBold MINT_400 style={styles.word}>
          {translate('vip.coupon')}
        </Text>
        <Picture name="vizarir_unlock_icon" width={48} />
      </View>
    </Step>
    <Step
      number={3}
      mint={translate('vip.step_3.let_choose')}
      end={translate('vip.step_3.coupon')}
      text={translate('vip.step_3.description', { max: totalReward })}
    >
      <CouponSum count={totalReward} />
    </Step>
  </View>
);

type StepProps = {
  readonly number: number;
  /** The title consists of parts, because its main words are coloured. */
  readonly start?: string;
  readonly mint: string;
  readonly end?: string;
  readonly text: string;
  readonly children?: ReactNode;
};

const Step = ({ number, start, mint, end, text, children }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.spot}>
      <Picture name="vizarir_spot" width={34} style={StyleSheet.absoluteFill} />
      <Text body1Bold WHITE style={styles.number}>
        {number}
      </Text>
    </View>
    <Text title3Med GREY_900 style={styles.centred}>
      {start}
      <Text title3Med MINT_500>
        {mint}
      </Text>
      {end}
    </Text>
    <Text body1Reg GREY_600 style={styles.centred}>
      {text}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 28, paddingVertical: 24, paddingHorizontal: 16 },
  step: { alignItems: 'center', gap: 8 },
  spot: { width: 34, height: 27, alignItems: 'center', justifyContent: 'center' },
  number: { marginTop: 3 },
  centred: { textAlign: 'center' },
  panel: {
    width: 200,
    height: 84,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 8,
    paddingLeft: 20,
    paddingRight: 10,
  },
  word: { fontSize: 24, lineHeight: 34 },
});

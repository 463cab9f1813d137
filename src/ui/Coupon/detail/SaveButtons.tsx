import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Coupon } from '@/model/coupon/coupon';
import type { VizaRirOptions } from '@/model/coupon/vizaRir';
import { NavigationService } from '@/navigation/NavigationService';
import { claimVizaRirCoupon } from '@/store/coupon/actions';
import { selectVizaRirClaim } from '@/store/coupon/vizaRirState';
import { useDispatch, useSelector } from '@/store/hooks';
import { copyCode } from '@/ui/Coupon/copyCode';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { useLeave } from '@/ui/commons/useLeave';
import { View } from '@/ui/commons/View';

type Props = { readonly coupon: Coupon; readonly options: VizaRirOptions };

/** The buttons for a VIP coupon: copy a partner's code, or save an offer. */
export function SaveButtons({ coupon, options }: Props) {
  const { eventId, isVizaRir, showPartnerCode, showMerchantListButton } = options;
  if (!eventId) return null;
  if (showPartnerCode && coupon.code) {
    return (
      <ButtonArea>
        <AnimatedButton text={translate('vip.copy_partner_code')} onPress={() => copyCode(coupon.code)} />
      </ButtonArea>
    );
  }
  if (!isVizaRir) return null;
  return (
    <ButtonArea>
      <View style={styles.row}>
        {showMerchantListButton && (
          <OutlinedButton
            text={translate('vip.see_merchants')}
            onPress={() => NavigationService.navigate('MerchantListByCoupon', { coupon, ignoreCopy: true })}
            style={[styles.button, styles.outlined]}
          />
        )}
        <SaveButton coupon={coupon} options={options} />
      </View>
    </ButtonArea>
  );
}

/** Time to read the result before the screen closes, in milliseconds. */
const STAY = 3000;

function SaveButton({ coupon: { id: rewardId }, options }: Props) {
  const { eventId, isClaimed, isMaxCoupon, isCouponOutStock, availableRewardCount = 0 } = options;
  const dispatch = useDispatch();
  const isSaving = useSelector((state) => selectVizaRirClaim(state, rewardId))?.isLoading ?? false;
  const [hasStarted, setHasStarted] = useState(isSaving);
  const isOver = hasStarted && !isSaving;
  const leave = useEffectEvent(useLeave());
  useEffect(() => {
    if (!isOver) return;
    const timer = setTimeout(() => leave(), STAY);
    return () => clearTimeout(timer);
  }, [isOver]);

  function save() {
    dispatch(claimVizaRirCoupon.request({ eventId, rewardId, remaining: availableRewardCount }));
    setHasStarted(true);
  }

  return (
    <AnimatedButton
      text={translate(isCouponOutStock ? 'vip.out_of_coupon' : 'vip.save_coupon')}
      isLoading={isSaving}
      disabled={hasStarted || isCouponOutStock || isClaimed || isMaxCoupon}
      onPress={save}
      containerStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, minWidth: 0 },
  // The outlined button's own padding would make it wider than the other one.
  outlined: { paddingHorizontal: 0, borderRadius: 8 },
});

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { showModal } from '@/platform/messages/actionSheet';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectRiderTipConfigs } from '@/store/app/configs';
import { setRiderTip } from '@/store/checkout/actions';
import { selectRiderTip, selectRiderTipError } from '@/store/checkout/riderTip';
import { useDispatch, useSelector } from '@/store/hooks';
import { useIsRiderTipApplicable } from '@/store/merchant/merchantScreen';
import { selectPaymentMethodType } from '@/store/payment/methods';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { RiderTipAmountList, type Tip } from './RiderTipAmountList';
import { RiderTipInfoSheet } from './RiderTipInfoSheet';
import { RiderTipPicture } from './RiderTipPicture';

/** Lets the customer tip the rider, if the order isn't paid in cash. */
export function RiderTipSection({ merchantId }: { readonly merchantId: string }) {
  const dispatch = useDispatch();
  const isApplicable = useIsRiderTipApplicable(merchantId);
  const isRefused = useSelector(selectRiderTipError) !== null;
  const isCash = useSelector(selectPaymentMethodType) === 'CASH';
  const amount = useSelector(selectRiderTip);
  // Kept separately, because a typed amount can be the same as an offered one.
  const [isCustom, setIsCustom] = useState(false);
  const [isTakenBack, setIsTakenBack] = useState(false);
  if (!isApplicable || isRefused) return null;

  function choose(tip: Tip | null) {
    setIsCustom(tip?.isCustom === true);
    setIsTakenBack(!tip);
    dispatch(setRiderTip(tip?.amount ?? null));
    sendEvent('Tip For Rider', { amount: tip?.isCustom ? String(tip.amount) : (tip?.amount ?? '') });
  }

  return (
    <View WHITE style={styles.section}>
      <View style={styles.words}>
        <Title />
        <Text captionReg GREY_600>
          {translate('rider_tip.subtitle')}
        </Text>
        {/* Stays mounted while the order is paid in cash, so that it keeps an amount that the customer has typed. */}
        <RiderTipAmountList isDisabled={isCash} chosen={amount > 0 ? { amount, isCustom } : null} onChoose={choose} />
      </View>
      <RiderTipPicture tip={amount} isSad={isTakenBack && amount === 0 && !isCash} onCalm={() => setIsTakenBack(false)} />
    </View>
  );
}

function Title() {
  const isNew = useSelector(selectRiderTipConfigs).newTooltip === true;
  const explain = () => showModal(<RiderTipInfoSheet />, { title: translate('rider_tip.info_modal.title'), keyboardHandlerEnabled: false });
  return (
    <View style={styles.title}>
      {isNew && (
        <View PURPLE_TAG_NEW style={styles.tag}>
          <Text tagline WHITE>
            {translate('rider_tip.new')}
          </Text>
        </View>
      )}
      <Text title3Med GREY_950 role="heading" style={styles.heading}>
        {translate('rider_tip.title')}
      </Text>
      <Icon
        name="Help"
        testID="tip_info"
        accessibilityLabel={translate('rider_tip.info_modal.title')}
        width={15}
        height={15}
        fill={ColorPalette.GREY_500}
        noPadding
        hitSlop={12}
        onPress={explain}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flexDirection: 'row', gap: 8, marginBottom: 12, paddingLeft: 16, paddingRight: 8, paddingVertical: 16 },
  words: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: { paddingHorizontal: 6, borderRadius: 8 },
  heading: { flexShrink: 1 },
});

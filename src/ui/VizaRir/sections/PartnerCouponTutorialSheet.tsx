import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { hideModal } from '@/platform/messages/actionSheet';
import { CouponBoxSupportBox } from '@/ui/Coupon/CouponBoxSupportBox';
import { Icon } from '@/ui/commons/Icon';
import { DeviceInitialHeight } from '@/ui/commons/layout';
import { Picture } from '@/ui/commons/Picture';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import type { Hub } from '@/ui/VizaRir/hub';
import { openCouponBox } from '@/ui/VizaRir/openCouponBox';
import { SheetButton } from '@/ui/VizaRir/SheetButton';

const steps = [
  { title: 'vip.partner_counpon_tutorial.step_1', text: 'vip.partner_counpon_tutorial.step_1_detail', picture: 'best_kiv_coupon_box_image_1' },
  { title: 'vip.partner_counpon_tutorial.step_2', text: 'vip.partner_counpon_tutorial.step_2_detail', picture: 'best_kiv_coupon_box_image_2' },
  { title: 'vip.partner_counpon_tutorial.step_3', text: 'vip.partner_counpon_tutorial.step_3_detail', picture: 'best_kiv_coupon_box_image_3' },
] as const;

/** Explains how to use a partner's coupon outside the app. */
export function PartnerCouponTutorialSheet(hub: Hub) {
  function goToCouponBox() {
    openCouponBox(hub);
    hideModal();
  }

  return (
    <View style={styles.sheet}>
      <Icon name="Close" onPress={hideModal} containerStyle={styles.close} />
      <ScrollView>
        <View style={styles.part}>
          <Text title1Bold GREY_950 role="heading">
            {translate('vip.partner_counpon_tutorial.title')}
          </Text>
          <Text body1Reg GREY_600>
            {translate('vip.partner_counpon_tutorial.description')}
          </Text>
          <Picture name="best_kiv_banner_2" fit="cover" style={styles.banner} />
        </View>
        <SectionSeparator />
        <View style={styles.part}>
          <Text title2Bold GREY_950 role="heading">
            {translate('vip.partner_counpon_tutorial.how_to_use_partner_coupon')}
          </Text>
          <View>
            {steps.map((step, index) => (
              <Step key={step.title} {...step} number={index + 1} isLast={index === steps.length - 1} />
            ))}
          </View>
        </View>
        <SectionSeparator />
        <View style={styles.part}>
          <CouponBoxSupportBox />
        </View>
      </ScrollView>
      <SheetButton text={hub.event.assets?.userAction || translate('vip.go_to_coupon_box')} onPress={goToCouponBox} />
    </View>
  );
}

type StepProps = (typeof steps)[number] & { readonly number: number; readonly isLast: boolean };

const Step = ({ title, text, picture, number, isLast }: StepProps) => (
  <View style={[styles.step, !isLast && styles.goesOn]}>
    {!isLast && <View style={styles.line} />}
    <View MINT_400 style={styles.disc}>
      <Text captionMed WHITE>
        {number}
      </Text>
    </View>
    <View style={styles.stepContent}>
      <Text title4Med GREY_900>
        {translate(title)}
      </Text>
      <Text body1Reg GREY_600>
        {translate(text)}
      </Text>
      <Picture name={picture} style={styles.picture} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: { height: DeviceInitialHeight - 40, maxHeight: '100%' },
  close: { alignSelf: 'flex-start' },
  part: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  banner: { width: '100%', aspectRatio: 343 / 139, borderRadius: 8, overflow: 'hidden' },
  step: { flexDirection: 'row', gap: 10 },
  goesOn: { paddingBottom: 36 },
  line: { position: 'absolute', top: 24, bottom: 4, left: 9.5, borderLeftWidth: 1, borderStyle: 'dashed', borderColor: ColorPalette.GREY_300 },
  disc: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  stepContent: { flex: 1, gap: 4 },
  picture: { width: '100%', marginTop: 8 },
});

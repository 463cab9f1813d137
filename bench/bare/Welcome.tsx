import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { welcome } from '@/ui/commons/pictures/welcome';
import { Path, Rect, Svg } from '@/ui/commons/svg';
import { ColorPalette, DSTypography, Shadows } from '@/ui/commons/theme';
import { Drawing } from './Drawing';

/** The first screen of a new customer. */
export const Welcome = () => (
  <View style={styles.screen}>
    <View style={styles.disc} />
    <View style={styles.gap} />
    <Svg viewBox="0 0 262 262" width={262} height={262}>
      {welcome.img_onboarding_0.drawing}
    </Svg>
    <Drawing of="WelcomeTextEn" width={262} height={24} />
    <Text style={styles.description}>Enter your phone number to continue</Text>
    <TouchableOpacity accessibilityRole="button" style={styles.phone}>
      <Svg viewBox="0 0 36 24" width={28} height={19}>
        <Rect width={36} height={24} rx={3} fill="#da251d" />
        <Path d="M18 4.8l1.62 4.98h5.23l-4.23 3.07 1.62 4.98L18 14.75l-4.24 3.08 1.62-4.98-4.23-3.07h5.23z" fill="#ff0" />
      </Svg>
      <Text style={styles.code}>+84</Text>
      <Drawing of="TooltipDownArrow" width={10} height={5} fill={ColorPalette.GREY_500} />
      <View style={styles.bar} />
      <Text style={styles.placeholder}>Phone number</Text>
    </TouchableOpacity>
    <View style={styles.smallGap} />
    <View style={styles.divider}>
      <View style={styles.line} />
      <Text style={styles.or}>Or continue with</Text>
      <View style={styles.line} />
    </View>
    <TouchableOpacity accessibilityRole="button" style={styles.facebook}>
      <Drawing of="LoginFacebook" width={53} fill="#1877F2" />
    </TouchableOpacity>
    <View style={styles.gap} />
    <TouchableOpacity accessibilityRole="button" style={styles.skip}>
      <Text style={styles.skipText}>Later, let me explore the food first.</Text>
    </TouchableOpacity>
  </View>
);

const { GREY_300, GREY_400, GREY_500, GREY_700, GREY_800, MINT_50, WHITE } = ColorPalette;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingHorizontal: 16, overflow: 'hidden', backgroundColor: MINT_50 },
  disc: { zIndex: -1, position: 'absolute', top: '31.5%', height: '137%', aspectRatio: 1, borderRadius: 9999, backgroundColor: WHITE },
  gap: { flex: 2 },
  smallGap: { flex: 1, maxHeight: 44 },
  description: { ...DSTypography.title3Reg, marginTop: 12, color: GREY_800 },
  phone: {
    alignSelf: 'stretch',
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 24,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: GREY_300,
    backgroundColor: WHITE,
    ...Shadows.type2,
  },
  code: { ...DSTypography.title3Reg, color: GREY_800 },
  bar: { width: 1, height: 24, backgroundColor: GREY_300 },
  placeholder: { ...DSTypography.title3Reg, color: GREY_400 },
  divider: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 20 },
  line: { flex: 1, height: 1, backgroundColor: GREY_300 },
  or: { ...DSTypography.captionReg, color: GREY_500 },
  facebook: { width: 44, height: 44, marginTop: 16, alignItems: 'center', justifyContent: 'center' },
  skip: { marginTop: 12, marginBottom: 24 },
  skipText: { ...DSTypography.title4Reg, color: GREY_700, textDecorationLine: 'underline' },
});

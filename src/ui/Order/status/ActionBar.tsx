import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { bottomSpace } from '@/ui/commons/layout';
import { ShrinkingText } from '@/ui/commons/ShrinkingText';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

export const HEIGHT = 80 + bottomSpace;

/** The buttons above the lower end of a `StatusPage`. */
export const ActionBar = ({ children }: { readonly children: ReactNode }) => (
  <View WHITE style={styles.bar}>
    {children}
  </View>
);

type ButtonProps = { readonly label: string; readonly isFilled?: boolean; readonly disabled?: boolean; readonly onPress: () => void };

export const BarButton = ({ label, isFilled = false, disabled, onPress }: ButtonProps) => (
  <Touchable WHITE MINT_400={isFilled} disabled={disabled} onPress={onPress} testID={label} style={styles.button}>
    <ShrinkingText title3Med MINT_400 WHITE={isFilled}>
      {label}
    </ShrinkingText>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: {
    ...Shadows.black06Top,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 8,
    paddingTop: 16,
    paddingHorizontal: 8,
    paddingBottom: 16 + bottomSpace,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorPalette.GREY_200,
  },
  button: {
    flex: 1,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ColorPalette.MINT_400,
    borderRadius: 8,
  },
});

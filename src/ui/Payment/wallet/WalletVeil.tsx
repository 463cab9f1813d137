import { ActivityIndicator, StyleSheet } from 'react-native';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import type { IconName } from '@/ui/commons/icons/IconSet';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useBackPress } from '@/ui/commons/useBackPress';
import { useModalLayer } from '@/ui/commons/useModalLayer';
import { View } from '@/ui/commons/View';

export type WalletVeilProps = {
  readonly logo: IconName;
  readonly text: string;
  /** Without the "close" button, only the phone's back button leads back. */
  readonly hidesClose?: boolean;
  /** Without a spinner, because the customer may have gone to the app store. */
  readonly isStill?: boolean;
  readonly onClose: () => void;
};

/** Covers the app while a wallet is in front. */
export function WalletVeil({ logo, text, hidesClose = false, isStill = false, onClose }: WalletVeilProps) {
  useBackPress(onClose);
  return (
    <View {...useModalLayer(text)} style={styles.veil}>
      <CustomNavigationBar
        transparent
        statusBar={{ style: 'light-content' }}
        leftButton={hidesClose ? null : <LeaveButton name="Close" fill={ColorPalette.WHITE} onPress={onClose} />}
      />
      <View style={styles.middle}>
        <Icon name={logo} width={LOGO} height={LOGO} />
        <Text title3Med WHITE style={styles.text}>
          {text}
        </Text>
        {isStill ? null : <ActivityIndicator size="large" color={ColorPalette.MINT_400} />}
      </View>
    </View>
  );
}

const LOGO = 100;

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: ColorPalette.BLACK_BACKGROUND_TRANSPARENT_70 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32, paddingBottom: 96 },
  text: { textAlign: 'center' },
});

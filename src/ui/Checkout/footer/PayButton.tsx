import { StyleSheet } from 'react-native';
import { useApplePayOrderWithButtonText } from '@/store/app/remoteConfigs';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { Icon } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useIsPriceSeen } from './useIsPriceSeen';

type Props = {
  readonly testID: string;
  readonly text: string;
  /** Added after the text, also after the one for Apple Pay. */
  readonly suffix?: string;
  readonly isApplePay: boolean;
  /** Not while the price loads. */
  readonly canPay: boolean;
  readonly onPress: () => void;
};

/** The button that orders and pays. For Apple Pay it has the look that Apple requires. */
export function PayButton({ testID, text, suffix = '', isApplePay, canPay, onPress }: Props) {
  const applePayText = useApplePayOrderWithButtonText();
  const disabled = !useIsPriceSeen(canPay);
  if (!isApplePay)
    return (
      <AnimatedButton
        testID={testID}
        text={text + suffix}
        disabled={disabled}
        disabledBackgroundColor={ColorPalette.DISABLED}
        onPress={onPress}
        containerStyle={styles.button}
        style={styles.content}
      />
    );
  return (
    <Touchable
      BLACK
      DISABLED={disabled}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, styles.content, styles.applePay]}
    >
      <Text title3Med WHITE>
        {applePayText}
      </Text>
      <Icon name="ApplePayLogo" width={40} height={20} fill={ColorPalette.WHITE} />
      {suffix !== '' && (
        <Text title3Med WHITE>
          {suffix}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: '55.5%', height: 50, borderRadius: 8 },
  content: { flex: 1, paddingVertical: 0, paddingHorizontal: 12 },
  applePay: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});

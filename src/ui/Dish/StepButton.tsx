import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = {
  readonly name: 'MinusBold' | 'PlusBold';
  readonly size: number;
  readonly disabled?: boolean;
  /** The button looks disabled, but explains why when it is pressed. */
  readonly isFaint?: boolean;
  readonly testID?: string;
  readonly accessibilityLabel: string;
  readonly onPress: () => void;
};

/** A "plus" or "minus" button. */
export const StepButton = ({ name, size, disabled = false, isFaint = disabled, onPress, ...names }: Props) => (
  <Touchable
    {...names}
    GREY_100
    aria-disabled={disabled}
    disabled={disabled}
    hitSlop={16}
    onPress={onPress}
    style={[styles.button, { width: size, height: size }, isFaint && styles.faint]}
  >
    <Icon name={name} width={size} height={size} fill={isFaint ? ColorPalette.DISABLED : ColorPalette.MINT_400} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: { borderRadius: 8 },
  faint: { opacity: 0.4 },
});

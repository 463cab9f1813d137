import { StyleSheet } from 'react-native';
import { Icon, type IconProps } from '@/ui/commons/Icon';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = Pick<IconProps, 'name' | 'width' | 'height'> & {
  readonly label: string;
  readonly testID?: string;
  readonly onPress: () => void;
};

/** A round button beside a rider or a merchant. */
export const RoundButton = ({ label, testID, onPress, width = 20, height = 20, name }: Props) => (
  <Touchable WHITE hitSlop={4} accessibilityLabel={label} testID={testID} onPress={onPress} style={styles.button}>
    <Icon name={name} width={width} height={height} fill={ColorPalette.MINT_400} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ColorPalette.MINT_400,
    borderRadius: 18,
  },
});

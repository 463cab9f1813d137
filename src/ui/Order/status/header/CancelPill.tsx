import { ActivityIndicator, StyleSheet } from 'react-native';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';

type Props = { readonly label: string; readonly isCancelling: boolean; readonly onPress: () => void };

/** The "cancel" button below the title, shown as long as cancelling is possible. */
export const CancelPill = ({ label, isCancelling, onPress }: Props) => (
  <Touchable disabled={isCancelling} hitSlop={8} onPress={onPress} testID={label} style={styles.button}>
    <Text title5Med GREY_500 style={isCancelling && styles.hidden}>
      {label}
    </Text>
    {isCancelling && <ActivityIndicator color={ColorPalette.MINT_400} style={StyleSheet.absoluteFill} />}
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    minWidth: 96,
    marginTop: 16,
    paddingHorizontal: 19,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_300,
    borderRadius: 16,
  },
  hidden: { opacity: 0 },
});

import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title?: string;
  readonly subTitle: string;
  /** 20 by 20. */
  readonly picture: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
  readonly onPress: () => void;
};

/** A way to set the address, such as "use my location". */
export const LocalButton = ({ title, subTitle, picture, style, onPress }: Props) => (
  <Touchable WHITE onPress={onPress} style={[styles.button, style]}>
    {picture}
    <View style={styles.texts}>
      {title && (
        <Text title3Med GREY_900 numberOfLines={1}>
          {title}
        </Text>
      )}
      <Text captionReg GREY_600 numberOfLines={2}>
        {subTitle}
      </Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_200,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 2 },
});

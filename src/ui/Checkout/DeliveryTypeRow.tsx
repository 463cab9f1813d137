import { StyleSheet } from 'react-native';
import { Icon } from '@/ui/commons/Icon';
import { Picture } from '@/ui/commons/Picture';
import type { PictureName } from '@/ui/commons/pictures/scenes';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = {
  readonly title: string;
  readonly description?: string;
  readonly image?: PictureName;
  readonly isSelected?: boolean;
  readonly disabled?: boolean;
  readonly onPress?: () => void;
};

export const DeliveryTypeRow = ({ title, description, image, isSelected = false, disabled = false, onPress }: Props) => (
  <Touchable accessibilityRole="radio" aria-checked={isSelected} disabled={disabled || !onPress} onPress={onPress} style={styles.row}>
    {image && <Picture name={image} width={40} height={40} />}
    <View style={styles.words}>
      <Text title3Reg title3Med={isSelected} GREY_950 GREY_400={disabled}>
        {title}
      </Text>
      {description && (
        <Text captionReg GREY_600 GREY_400={disabled}>
          {description}
        </Text>
      )}
    </View>
    {isSelected && <Icon name="Checked" width={24} height={24} fill={ColorPalette.MINT_400} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  words: { flex: 1, gap: 2 },
});

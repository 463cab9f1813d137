import { StyleSheet } from 'react-native';
import { Picture } from '@/ui/commons/Picture';
import type { PictureName } from '@/ui/commons/pictures/scenes';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly picture: PictureName; readonly title: string; readonly text: string; readonly onPress: () => void };

/** One answer to the question how the customer wants to use parcels. */
export const UsageCard = ({ picture, title, text, onPress }: Props) => (
  <Touchable style={styles.card} onPress={onPress}>
    <Picture name={picture} width={68} style={styles.picture} />
    <View style={styles.words}>
      <Text title4Med GREY_950>
        {title}
      </Text>
      <Text captionReg GREY_600>
        {text}
      </Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 84,
    paddingRight: 16,
    borderWidth: 1,
    borderColor: ColorPalette.GREY_300,
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { alignSelf: 'flex-end' },
  words: { flex: 1, gap: 2, paddingVertical: 12 },
});

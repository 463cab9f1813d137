import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { Icon } from '@/ui/commons/Icon';
import { OldPrice } from '@/ui/commons/OldPrice';
import { Picture } from '@/ui/commons/Picture';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { capitalizeFirstLetter } from '@/utils/text';
import { MemoRow } from './MemoRow';
import type { OpenedDish } from './openedDish';

type Props = {
  readonly dish: OpenedDish;
  /** With a picture, the promotion's label is placed on its edge. */
  readonly hasImage: boolean;
  readonly memo: string;
  readonly onChangeNote: () => void;
};

/** The name, price and description of a dish, and the note to the merchant. */
export function DishModalHead({ dish, hasImage, memo, onChangeNote }: Props) {
  const { name, description, isDiscounted, isHeavy, isSoldOut } = dish;
  return (
    <View WHITE>
      {isDiscounted && <Picture name="promo_head" width={60} height={20} style={hasImage ? styles.markOverImage : styles.mark} />}
      <View style={styles.words}>
        <View style={styles.title}>
          <Text title1Bold GREY_950 GREY_400={isSoldOut} role="heading" selectable style={styles.name}>
            {capitalizeFirstLetter(name)}
          </Text>
          <Prices dish={dish} />
        </View>
        {description ? (
          <Text body1Reg GREY_600 GREY_400={isSoldOut} testID="dishmodal_description">
            {description}
          </Text>
        ) : null}
      </View>
      {isHeavy && (
        <View GREY_100 style={styles.heavy}>
          <Icon name="Info" fill={ColorPalette.GOLD} />
          <Text captionReg GREY_700 style={styles.heavyText}>
            {translate('dish_heavy_info')}
          </Text>
        </View>
      )}
      {!isSoldOut && (
        <MemoRow placeholder={translate('dish_note_placeholder')} memo={memo} onChangeNote={onChangeNote} containerStyle={styles.memo} />
      )}
    </View>
  );
}

function Prices({ dish: { price, originalPrice = price, isDiscounted, isSoldOut } }: Pick<Props, 'dish'>) {
  const now = getPriceText(price);
  if (!now) return null;
  return (
    <View style={styles.prices}>
      {isDiscounted && <OldPrice GREY_400 text={getPriceText(originalPrice)} />}
      <Text title2Bold GREY_950 ORANGE_900={isDiscounted} GREY_400={isSoldOut}>
        {now}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { marginTop: 16, marginLeft: 16 },
  markOverImage: { position: 'absolute', top: -10, left: 16 },
  words: { gap: 8, paddingTop: 20, paddingHorizontal: 16, paddingBottom: 16 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  // Without a least width, browsers break a long word instead of pushing the price out.
  name: { flex: 1, minWidth: 0 },
  prices: { alignItems: 'flex-end', marginTop: 5 },
  heavy: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  heavyText: { flex: 1 },
  memo: { marginTop: 0, borderTopWidth: 0, borderBottomWidth: 0 },
});

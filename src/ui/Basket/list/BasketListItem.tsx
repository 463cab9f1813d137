import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { type Basket, getOriginalTotalPrice, getTotalQuantity } from '@/model/basket/basket';
import { IMerchantAvailableType } from '@/model/merchant/merchant';
import { getPriceText } from '@/model/price';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { MerchantImage } from '@/ui/Merchant/card/MerchantImage';
import { Checkbox } from './BasketListEditBar';

type Props = {
  readonly item: Basket;
  readonly canRemove?: boolean;
  readonly isSelected?: boolean;
  readonly onPressItem: (basket: Basket) => void;
};

const { AVAILABLE, MERCHANT_CLOSED } = IMerchantAvailableType;

/** The basket of one merchant. It is pale if the merchant takes no orders now. */
export function BasketListItem({ item, canRemove = false, isSelected = false, onPressItem }: Props) {
  const { name, address, imageUrl, checkAvailability = AVAILABLE } = item.merchant;
  const isOutOfReach = checkAvailability < MERCHANT_CLOSED;
  return (
    <DataTouchable
      data={item}
      onPress={onPressItem}
      role={canRemove ? 'checkbox' : 'button'}
      aria-checked={canRemove ? isSelected : undefined}
      style={[styles.row, isOutOfReach && styles.faint]}
    >
      {canRemove && <Checkbox isChecked={isSelected} />}
      <MerchantImage uri={imageUrl} resizeMode="cover" style={styles.picture}>
        {checkAvailability === MERCHANT_CLOSED && (
          <View BLACK_BACKGROUND_TRANSPARENT_60 style={styles.closed}>
            <Text overline1Med WHITE numberOfLines={1}>
              {translate('merchant_closed')}
            </Text>
          </View>
        )}
      </MerchantImage>
      <View style={styles.words}>
        <Text title3Med GREY_950 numberOfLines={2}>
          {name}
        </Text>
        <Text captionReg GREY_500 numberOfLines={1} style={styles.address}>
          {address}
        </Text>
        <Text title4Med GREY_900 numberOfLines={1} style={styles.facts}>
          {item.isGroupOrder ? item.hostedBy : getContentText(item)}
        </Text>
      </View>
    </DataTouchable>
  );
}

/** After a change the service hasn't calculated the new total yet. */
const getContentText = ({ dishes, originalTotalAmount = getOriginalTotalPrice(dishes) }: Basket) =>
  [getPriceText(originalTotalAmount), translate('common.item_with_count', { count: getTotalQuantity(dishes) })].filter(Boolean).join(' · ');

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  faint: { opacity: 0.5 },
  picture: { width: 88, height: 88, borderRadius: 8 },
  closed: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', paddingVertical: 3 },
  words: { flex: 1, alignSelf: 'stretch' },
  address: { marginTop: 2 },
  facts: { marginTop: 'auto' },
});

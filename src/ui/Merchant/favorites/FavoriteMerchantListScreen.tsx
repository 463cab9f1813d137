import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { MerchantDoc } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch, useSelector } from '@/store/hooks';
import { getMoreFavoriteMerchants, requestSetFavoriteMerchant } from '@/store/merchant/actions';
import { selectFavoriteMerchants } from '@/store/merchant/favoriteMerchantListScreen';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Icon } from '@/ui/commons/Icon';
import { PagedFlatList } from '@/ui/commons/list/PagedFlatList';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MerchantListItem } from '@/ui/Merchant/card/MerchantListItem';
import { merchantListProps } from '@/ui/Merchant/card/merchantListProps';
import { useFavorites } from './useFavorites';

export const FavoriteMerchantListScreen = () => (
  <Screen title={translate('title.favorite_merchant_list')}>
    <PagedFlatList
      {...merchantListProps}
      {...useFavorites()}
      getMore={getMoreFavoriteMerchants.request}
      data={useSelector(selectFavoriteMerchants)}
      renderItem={({ item }) => <Favorite merchant={item} />}
      ListEmptyComponent={
        <EmptyView
          imageUri="img_no_history"
          titleKey="empty.title.favorite_merchant_list"
          textKey="empty.text.favorite_merchant_list"
          buttonTextKey="empty.button.favorite_merchant_list"
          onPress={() => NavigationService.navigate('Home')}
        />
      }
    />
  </Screen>
);

function Favorite({ merchant }: { readonly merchant: MerchantDoc }) {
  const dispatch = useDispatch();
  const remove = () => dispatch(requestSetFavoriteMerchant.request({ merchantId: merchant.id, isFavorite: false, canUndo: true }));
  return (
    <View style={styles.favorite}>
      <View style={styles.merchant}>
        <MerchantListItem data={merchant} />
      </View>
      <Icon
        name="FavoriteTick"
        width={22}
        height={22}
        fill={ColorPalette.RED_400}
        noPadding
        hitSlop={6}
        testID="nav_favorite"
        onPress={remove}
        containerStyle={styles.heart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  favorite: { flexDirection: 'row' },
  merchant: { flex: 1 },
  heart: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', marginTop: 10, marginRight: 10, marginLeft: -8 },
});

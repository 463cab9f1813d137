import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { CollectionItem } from '@/model/home/collectionItem';
import type { FavoriteMerchant } from '@/model/home/dynamicSection';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectIsLoggedIn } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { LongList } from '@/ui/commons/list/LongList';
import { Picture } from '@/ui/commons/Picture';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { MediumMerchantCard } from '@/ui/Home/collection/MediumMerchantCard';
import { FavoriteEmptyBanner } from './FavoriteEmptyBanner';

type Props = { readonly data: { readonly merchants?: readonly FavoriteMerchant[]; readonly separatorHidden?: boolean } };

/** The customer's favourite merchants, or an explanation of how to add one. */
export function FavoriteSection({ data: { merchants = [], separatorHidden } }: Props) {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const [isVisible, setIsVisible] = useState(true);
  if (!isLoggedIn || !isVisible) return null;
  if (merchants.length === 0) return <FavoriteEmptyBanner onClose={() => setIsVisible(false)} />;
  return (
    <View>
      {!separatorHidden && <SectionSeparator />}
      <LongList
        horizontal
        rows={['first', ...merchants, 'all'] as const}
        getKey={(row) => (typeof row === 'string' ? row : row.id)}
        getType={(row) => (typeof row === 'string' ? row : 'merchant')}
        estimateSize={(row) => sizes[typeof row === 'string' ? row : 'merchant']}
        renderRow={(row) => {
          if (row === 'first') return <FavoriteTitleTile />;
          if (row === 'all') return <FavoriteSeeAllTile />;
          // The position counts the section's title, which comes first.
          return <MediumMerchantCard data={row} onPress={(merchant) => open(merchant, merchants.indexOf(row) + 1)} />;
        }}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

const sizes = { first: 160, merchant: 156, all: 138 };

function open({ id }: CollectionItem, index: number) {
  const from = 'home_favorite_section';
  sendEvent('Select FavoriteSection', { id, from });
  NavigationService.navigate('Merchant', { merchantId: id, from_section: from, index_merchant: index });
}

const hearts = [1, 2, 3];

const FavoriteTitleTile = () => (
  <View style={styles.title}>
    <Text tormaBold GREY_950 style={styles.words}>
      {translate('title.favorite_title')}
    </Text>
    <View style={styles.hearts}>
      {hearts.map((heart) => (
        <Picture key={heart} name="img_heart" width={28} />
      ))}
    </View>
  </View>
);

const FavoriteSeeAllTile = () => (
  <Touchable GREY_100 onPress={() => NavigationService.navigate('FavoriteMerchant')} style={styles.all}>
    <Icon name="Forward" fill={ColorPalette.MINT_400} />
    <Text title4Med MINT_400 style={styles.centred}>
      {translate('main_favorite_see_all')}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { paddingBottom: 16 },
  title: { width: 160, height: 152, justifyContent: 'center', gap: 12, paddingLeft: 16 },
  words: { fontSize: 24, lineHeight: 30 },
  hearts: { flexDirection: 'row', gap: 4 },
  all: { width: 114, height: 144, alignItems: 'center', justifyContent: 'center', gap: 12, marginTop: 4, marginHorizontal: 12, borderRadius: 8 },
  centred: { textAlign: 'center' },
});

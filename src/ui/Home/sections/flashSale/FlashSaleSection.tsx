/*
 * Shows a flash sale as a pressable header above its collection of items, or nothing if the sale
 * isn't valid. The header and the collection's "see all" share one handler, which opens the full
 * list and reports the press. The header also watches the time and passes the end of a phase on to
 * the parent through onFinish.
 */
import { StyleSheet } from 'react-native';
import type { CollectionItem } from '@/model/home/collectionItem';
import { type FlashSaleData, isFlashSaleValid } from '@/model/home/flashSale';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Touchable } from '@/ui/commons/Touchable';
import { View } from '@/ui/commons/View';
import { CollectionSection } from '@/ui/Home/collection/CollectionSection';
import { FlashSaleHeader } from './FlashSaleHeader';

type Props = {
  readonly data: FlashSaleData & { readonly merchants?: readonly CollectionItem[] };
  /** The branch that sells the items. */
  readonly currentKessaMarketStoreId?: string;
  /** Called when the sale begins or ends, so that the parent can load it again. */
  readonly onFinish?: () => void;
};

/**
 * Names this section as the origin both in the event below and in the collection, so the two stay
 * the same.
 */
const FROM = 'home_flash_sale_section';

/** A flash sale of the in-house store, with its items. */
export function FlashSaleSection({ data, currentKessaMarketStoreId, onFinish }: Props) {
  const { id = '', name, link = '', merchants = [], isInPromoTime = false } = data;
  // The separator disappears too, so an invalid sale leaves no empty strip between its neighbours.
  if (!isFlashSaleValid(data)) return null;

  // Hands over the whole sale besides the link, so the list receives its data along with the path.
  function openAll() {
    NavigationService.navigate('MerchantList', { path: link, currentKessaMarketStoreId, flashSale: { data } });
    sendEvent('FlashSale View all', { id, clickPosition: 'listButton', from: FROM });
  }
  // Without an onFinish from the parent, the header loads the section again by itself.
  return (
    <View>
      <SectionSeparator />
      <View WHITE testID="flash_sale_section">
        <Touchable activeOpacity={0.8} onPress={openAll} style={styles.header}>
          <FlashSaleHeader data={data} isAvailable={isInPromoTime} onFinish={onFinish} />
        </Touchable>
        <CollectionSection
          data={merchants}
          id={id}
          name={name}
          from={FROM}
          currentKessaMarketStoreId={currentKessaMarketStoreId}
          onPressSeeAll={openAll}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingVertical: 12 },
});

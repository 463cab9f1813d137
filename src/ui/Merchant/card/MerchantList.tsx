import type { FlatListProps } from 'react-native';
import { DividerLine } from '@/ui/commons/DividerLine';
import { NcrFlatList } from '@/ui/commons/Ncr/NcrFlatList';
import type { MerchantCardData } from './MerchantListItem';

const Separator = () => <DividerLine type="separator" />;

/** Merchants below each other. At first as many cards as a phone shows, then a few at a time, so that no fling waits for them. */
export const MerchantList = <Merchant extends MerchantCardData>(properties: FlatListProps<Merchant>) => (
  <NcrFlatList
    keyExtractor={({ id }) => id}
    ItemSeparatorComponent={Separator}
    initialNumToRender={6}
    maxToRenderPerBatch={4}
    windowSize={9}
    {...properties}
  />
);

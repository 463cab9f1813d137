import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { ReorderMerchant } from '@/model/home/dynamicSection';
import { selectIsLoggedIn } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { LongList } from '@/ui/commons/list/LongList';
import { View } from '@/ui/commons/View';
import { SectionHeader } from '@/ui/Home/sections/SectionHeader';
import { CARD_CONTAINER_WIDTH, ReorderMerchantCard } from './ReorderMerchantCard';

type Props = { readonly data: { readonly merchants?: readonly ReorderMerchant[]; readonly headerHidden?: boolean } };

/** Merchants that the customer has ordered from. */
export function ReorderSection({ data: { merchants = [], headerHidden } }: Props) {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  if (!isLoggedIn || merchants.length === 0) return null;
  return (
    <View>
      {!headerHidden && <SectionHeader title={translate('reorder_section.title')} />}
      <LongList
        horizontal
        rows={merchants}
        getKey={({ id }) => id}
        getType={() => 'merchant'}
        estimateSize={() => CARD_CONTAINER_WIDTH}
        renderRow={(merchant) => <ReorderMerchantCard merchant={merchant} />}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: 16, paddingRight: 4, paddingTop: 4, paddingBottom: 16 },
});

import { useEffect, useEffectEvent, useState } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Basket } from '@/model/basket/basket';
import { NavigationService } from '@/navigation/NavigationService';
import { confirmInDialog } from '@/platform/messages/confirmInDialog';
import { sendEvent } from '@/platform/vendors/analytics';
import { pressed } from '@/store/asyncAction';
import { getLatestData, removeSelectedCarts } from '@/store/basket/actions';
import { BasketSectionListType, selectAllBasketsSectionList, selectBasketsIsLoading } from '@/store/basket/newBaskets';
import { useDispatch, useSelector } from '@/store/hooks';
import { EmptyView } from '@/ui/commons/EmptyView';
import { ListRow } from '@/ui/commons/list/ListRow';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { BasketListEditBar } from './BasketListEditBar';
import { BasketListItem } from './BasketListItem';
import { BasketListSectionHeader } from './BasketListSectionHeader';
import { GroupSectionHeader } from './GroupSectionHeader';

/** All baskets of the customer, and the group order. */
export function BasketsListScreen() {
  const dispatch = useDispatch();
  const isLoading = useSelector(selectBasketsIsLoading);
  const sections = useSelector(selectAllBasketsSectionList);
  const refresh = () => void dispatch(pressed(getLatestData()));
  // An empty list may only be shown if loading succeeds, so a failure is reported there.
  const begin = useEffectEvent(() => (sections.length > 0 ? dispatch(getLatestData()) : refresh()));
  useEffect(() => void begin(), []);

  const single = sections.find(({ type }) => type === BasketSectionListType.SINGLE_ORDER)?.data ?? [];
  const { isEditing, selected, toggleEditing, toggle, toggleAll, clear } = useClearing(single.map(({ merchantId }) => merchantId));
  const [editBarHeight, setEditBarHeight] = useState(0);

  function press({ merchantId, isGroupOrder }: Basket) {
    if (isGroupOrder) NavigationService.navigate('Merchant', { merchantId });
    else if (isEditing) toggle(merchantId);
    else NavigationService.navigate('Basket', { merchantId });
  }

  return (
    <Screen title={translate('basket_list.page_title.basket_list')} isLoading={isLoading} dim>
      <SectionList
        sections={sections.filter(({ data }) => data.length > 0)}
        keyExtractor={({ merchantId }) => merchantId}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) =>
          section.type === BasketSectionListType.GROUP_ORDER ? (
            <GroupSectionHeader basket={section.data[0]} />
          ) : (
            <BasketListSectionHeader
              title={translate('basket_list.header.single_order')}
              buttonName={translate(isEditing ? 'common.cancel' : 'common.edit')}
              buttonColor={isEditing ? ColorPalette.MINT_400 : ColorPalette.RED_400}
              onPress={toggleEditing}
            />
          )
        }
        renderItem={({ item }) => (
          <ListRow
            item={item}
            render={() => (
              <BasketListItem
                item={item}
                canRemove={isEditing && !item.isGroupOrder}
                isSelected={selected.includes(item.merchantId)}
                onPressItem={press}
              />
            )}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={isLoading ? null : <Empty />}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        contentContainerStyle={[styles.content, { paddingBottom: isEditing ? editBarHeight : 16 }]}
      />
      {isEditing && single.length > 0 && (
        <BasketListEditBar
          numberSelectedCarts={selected.length}
          isSelectedAll={selected.length === single.length}
          onSelectAll={toggleAll}
          onClear={clear}
          onHeightChanged={setEditBarHeight}
        />
      )}
    </Screen>
  );
}

/** Selects baskets and deletes them. */
function useClearing(all: readonly string[]) {
  const dispatch = useDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const [chosen, setChosen] = useState<readonly string[]>([]);
  // A selected basket may have been deleted elsewhere.
  const selected = chosen.filter((merchantId) => all.includes(merchantId));

  function toggleEditing() {
    setIsEditing(!isEditing);
    setChosen([]);
  }

  function toggle(merchantId: string) {
    const isSelected = selected.includes(merchantId);
    const selectedTotal = isSelected ? selected.filter((one) => one !== merchantId) : [...selected, merchantId];
    setChosen(selectedTotal);
    sendEvent(isSelected ? 'Unselect basket' : 'Select basket to remove', { merchantId, total: all, selectedTotal });
  }

  function toggleAll() {
    const isSelectedAll = selected.length === all.length;
    setChosen(isSelectedAll ? [] : all);
    sendEvent(isSelectedAll ? 'Unselect all' : 'Select all baskets');
  }

  async function clear() {
    if (!(await confirmClearing(selected.length))) return;
    dispatch(pressed(removeSelectedCarts.request({ merchantIds: selected })));
    setIsEditing(false);
    sendEvent('Clear baskets', { merchantIds: selected });
  }

  return { isEditing, selected, toggleEditing, toggle, toggleAll, clear };
}

const confirmClearing = (count: number) =>
  confirmInDialog({
    title: translate('basket_list.dialog_title.confirm_clear_basket', { count }),
    subtitle: translate('basket_list.dialog_description.confirm_clear_basket', { count }),
    confirm: translate('common.clear'),
    cancel: translate('common.cancel'),
    isDestructive: true,
  });

const Separator = () => <View GREY_200 style={styles.separator} />;

const Empty = () => (
  <EmptyView
    imageUri="img_cat_tear"
    titleKey="basket_list.title.nothing_here_yet"
    textKey="basket_list.description.empty_state_description"
    buttonTextKey="basket_list.button_label.start_a_basket"
    onPress={() => NavigationService.reset('Home')}
    imageStyle={styles.cat}
  />
);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  separator: { height: 1, marginHorizontal: 16 },
  cat: { width: 162, height: 162 },
});

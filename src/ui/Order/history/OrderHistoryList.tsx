import { SectionList, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteName } from '@/navigation/routes';
import { LoadMoreFooter } from '@/ui/commons/LoadMoreFooter';
import { bottomSpace } from '@/ui/commons/layout';
import { OutlinedButton } from '@/ui/commons/OutlinedButton';
import { RefreshControl } from '@/ui/commons/RefreshControl';
import { SectionSeparator } from '@/ui/commons/SectionSeparator';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';
import { CurrentOrderCard } from './CurrentOrderCard';
import { OrderHistoryCard } from './OrderHistoryCard';

type Props = {
  /** The ids of the orders. */
  readonly inProgressOrder: readonly string[];
  readonly completedOrder: readonly string[];
  readonly isLoading: boolean;
  readonly isMoreLoading: boolean;
  /** The next page didn't come. */
  readonly hasFailed: boolean;
  readonly reload: () => void;
  readonly loadMore: () => void;
};

const open = (orderId: string) => NavigationService.navigate(RouteName.OrderStatus, { orderId });

export function OrderHistoryList({ inProgressOrder, completedOrder, isLoading, isMoreLoading, hasFailed, reload, loadMore }: Props) {
  const sections = [
    { isRunning: true, title: translate('history_inProgress'), data: inProgressOrder },
    { isRunning: false, title: translate('history_completed'), data: completedOrder },
  ].filter(({ data }) => data.length > 0);
  return (
    <SectionList
      sections={sections}
      keyExtractor={(id) => id}
      renderItem={({ item, section }) => (section.isRunning ? <CurrentOrderCard id={item} onPress={open} /> : <OrderHistoryCard id={item} />)}
      renderSectionHeader={({ section }) => (
        <View GREY_100 style={styles.header}>
          <Text title4Med GREY_600 role="heading">
            {section.title}
          </Text>
        </View>
      )}
      stickySectionHeadersEnabled={false}
      ItemSeparatorComponent={SectionSeparator}
      ListFooterComponent={
        hasFailed ? (
          <OutlinedButton text={translate('retry_button')} onPress={loadMore} style={styles.retry} />
        ) : (
          <LoadMoreFooter isLoading={isMoreLoading} />
        )
      }
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={reload} />}
      onEndReachedThreshold={0.5}
      onEndReached={hasFailed ? undefined : loadMore}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: bottomSpace },
  header: { paddingTop: 24, paddingBottom: 10, paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: ColorPalette.GREY_200 },
  retry: { alignSelf: 'center', marginVertical: 16 },
});

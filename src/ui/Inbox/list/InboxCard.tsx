import { StyleSheet } from 'react-native';
import type { InboxCardItem } from '@/model/app/contentCard';
import { DataTouchable } from '@/ui/commons/DataTouchable';
import { ColorPalette } from '@/ui/commons/theme';
import { InboxInfoSummary } from '@/ui/Inbox/InboxInfoSummary';

type Props = { readonly item: InboxCardItem; readonly onPress: (id: string) => void };

export const InboxCard = ({ item, onPress }: Props) => (
  <DataTouchable data={item.id} onPress={onPress} style={styles.card}>
    <InboxInfoSummary item={item} displayType="Card" />
  </DataTouchable>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, borderRadius: 8, backgroundColor: ColorPalette.WHITE },
});

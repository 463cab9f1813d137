import type { InboxCardItem } from '@/model/app/contentCard';
import { DividerLine } from '@/ui/commons/DividerLine';
import { View } from '@/ui/commons/View';
import { InboxInfoSummary } from '@/ui/Inbox/InboxInfoSummary';

export const InboxHeader = ({ item }: { readonly item: InboxCardItem }) => (
  <View WHITE>
    <InboxInfoSummary item={item} displayType="Header" />
    <DividerLine type="hairline" />
  </View>
);

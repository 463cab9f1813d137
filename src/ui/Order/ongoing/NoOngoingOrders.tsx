import { NavigationService } from '@/navigation/NavigationService';
import { EmptyView } from '@/ui/commons/EmptyView';
import { Screen } from '@/ui/commons/Screen';

function openHistory() {
  NavigationService.navigate('Home');
  NavigationService.navigate('OrderHistory');
}

/** Shown when the customer opens the ongoing orders, but all have ended. */
export const NoOngoingOrders = () => (
  <Screen>
    <EmptyView
      imageUri="img_checkmark"
      titleKey="empty.title.ongoing_order_history"
      textKey="empty.text.ongoing_order_history"
      buttonTextKey="empty.button.ongoing_order_history"
      onPress={openHistory}
    />
  </Screen>
);

import { NavigationService } from '@/navigation/NavigationService';
import { ErrorView } from '@/ui/commons/ErrorView';
import { Screen } from '@/ui/commons/Screen';

/** A rating screen that was opened without an order to rate. */
export const NoRating = () => (
  <Screen leave="Close" isSheet={false} hasLine={false}>
    <ErrorView forceRetry={false} onPress={NavigationService.back} />
  </Screen>
);

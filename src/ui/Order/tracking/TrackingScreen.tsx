import type { ComponentProps } from 'react';
import { translate } from '@/i18n/translate';
import { Icon } from '@/ui/commons/Icon';
import { Screen } from '@/ui/commons/Screen';

type Props = Omit<ComponentProps<typeof Screen>, 'title' | 'buttons'> & { readonly onRefresh?: () => void };

/** The screen around the map with the rider. */
export function TrackingScreen({ onRefresh, ...body }: Props) {
  return (
    <Screen
      {...body}
      title={translate('title.order_tracking')}
      buttons={
        onRefresh && <Icon name="Refresh" width={24} height={24} testID="reload" accessibilityLabel={translate('reload')} onPress={onRefresh} />
      }
    />
  );
}

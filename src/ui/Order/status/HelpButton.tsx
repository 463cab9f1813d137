import { useIsFocused } from '@react-navigation/native';
import { translate } from '@/i18n/translate';
import type { Order } from '@/model/order/order';
import { useHasLasted } from '@/ui/commons/useHasLasted';
import { useCallHelp } from '@/ui/Order/useCallHelp';
import { BarButton } from './ActionBar';

/** It lies where the button that has just ordered was: the second press of a double press must not call. In milliseconds. */
const ARRIVAL = 2000;

export function HelpButton({ agent }: Pick<Order, 'agent'>) {
  const hasArrived = useHasLasted(useIsFocused(), ARRIVAL);
  return <BarButton label={translate('help_msg_button')} disabled={!hasArrived} onPress={useCallHelp({ agent })} />;
}

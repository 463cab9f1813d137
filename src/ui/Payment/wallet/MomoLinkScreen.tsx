import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch } from '@/store/hooks';
import { getLinkAccountMomo } from '@/store/payment/actions';
import { useOnOpen } from '@/ui/commons/useOnLeave';
import { WalletVeil } from './WalletVeil';

/** Covers the app while the customer links a wallet in MoMo. */
export function MomoLinkScreen() {
  const dispatch = useDispatch();
  useOnOpen(() => dispatch(getLinkAccountMomo.request()));
  return <WalletVeil logo="MomoLogo" text={translate('momo_progress_description')} onClose={NavigationService.back} />;
}

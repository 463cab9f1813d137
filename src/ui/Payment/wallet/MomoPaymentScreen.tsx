import { translate } from '@/i18n/translate';
import { WalletProgress } from './WalletProgress';

export const MomoPaymentScreen = () => <WalletProgress logo="MomoLogo" text={translate('momo_progress_description')} />;

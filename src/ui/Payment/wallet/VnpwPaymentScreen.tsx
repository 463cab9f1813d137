import { translate } from '@/i18n/translate';
import { WalletProgress } from './WalletProgress';

export const VnpwPaymentScreen = () => <WalletProgress logo="VNPW" text={translate('vnp_progress_description')} />;

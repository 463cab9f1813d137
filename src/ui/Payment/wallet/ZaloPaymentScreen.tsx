import { translate } from '@/i18n/translate';
import { WalletProgress } from './WalletProgress';

export const ZaloPaymentScreen = () => <WalletProgress logo="ZaloLogo" text={translate('zalo_progress_description')} />;

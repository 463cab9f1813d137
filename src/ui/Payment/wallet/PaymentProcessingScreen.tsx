import { translate } from '@/i18n/translate';
import { WalletProgress } from './WalletProgress';

export const PaymentProcessingScreen = () => <WalletProgress logo="APPOTA" text={translate('appota_progress_description')} isStill />;

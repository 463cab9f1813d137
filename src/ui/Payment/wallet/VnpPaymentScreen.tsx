import { translate } from '@/i18n/translate';
import { hasBackButton } from '@/platform/screen/backButton';
import { WalletProgress } from './WalletProgress';

export const VnpPaymentScreen = () => <WalletProgress logo="VnpLogo" text={translate('vnp_progress_description')} hidesClose={hasBackButton} />;

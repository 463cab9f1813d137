import { translate } from '@/i18n/translate';
import { type Failure, isGone } from '@/model/errors';
import { Screen } from '@/ui/commons/Screen';

/** Why there is no menu. */
export const MerchantError = ({ error, onRetry }: { readonly error: Failure; readonly onRetry: () => void }) => {
  const words = isGone(error) && { errorMessage: translate('merchant_error.title'), errorDetail: translate('merchant_error.message') };
  return <Screen hasLine={false} error={error} onRetry={onRetry} {...words} />;
};

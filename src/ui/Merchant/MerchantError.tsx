import { translate } from '@/i18n/translate';
import { type Failure, isGone } from '@/model/errors';
import { Screen } from '@/ui/commons/Screen';

/** Explains why the menu isn't shown. "Try again" is offered unless the merchant no longer exists. */
export const MerchantError = ({ error, onRetry }: { readonly error: Failure; readonly onRetry: () => void }) => {
  const words = isGone(error) && { errorMessage: translate('merchant_error.title'), errorDetail: translate('merchant_error.message') };
  return <Screen hasLine={false} error={error} onRetry={onRetry} {...words} />;
};

import { translate } from '@/i18n/translate';
import type { Failure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { Screen } from '@/ui/commons/Screen';

const isGone = (error: Failure) => typeof error === 'object' && String(error.code) === '404';

/** Explains why the menu isn't shown. "Try again" is offered unless the merchant no longer exists. */
export const MerchantError = ({ error, onRetry }: { readonly error: Failure; readonly onRetry: () => void }) =>
  isGone(error) ? (
    <Screen
      hasLine={false}
      error={error}
      errorMessage={translate('merchant_error.title')}
      errorDetail={translate('merchant_error.message')}
      buttonText={translate('go_back').toUpperCase()}
      forceRetry={false}
      onRetry={NavigationService.back}
    />
  ) : (
    <Screen hasLine={false} error={error} onRetry={onRetry} />
  );

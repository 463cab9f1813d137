import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { Failure } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { ErrorView } from '@/ui/commons/ErrorView';
import { Icon } from '@/ui/commons/Icon';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

const isGone = (error: Failure) => typeof error === 'object' && String(error.code) === '404';

/** Why there is no menu: a merchant that has gone stays away, anything else can be tried again. */
export const MerchantError = ({ error, onRetry }: { readonly error: Failure; readonly onRetry: () => void }) => (
  <View WHITE style={styles.screen}>
    <CustomNavigationBar leftButton={<Icon name="Back" fill={ColorPalette.BLACK} testID="button_back" onPress={NavigationService.back} />} />
    {isGone(error) ? (
      <ErrorView
        errorMessage={translate('merchant_error.title')}
        errorDetail={translate('merchant_error.message')}
        buttonText={translate('go_back').toUpperCase()}
        forceRetry={false}
        onPress={NavigationService.back}
      />
    ) : (
      <ErrorView error={error} onPress={onRetry} />
    )}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
});

import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { CommonError, type Failure, getErrorMessage, isGone, isSlow } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';
import { AlertText } from './AlertText';
import { OutlinedButton } from './OutlinedButton';
import { Picture } from './Picture';
import type { PictureName } from './pictures/scenes';
import { Text } from './Text';
import { DSTypography } from './theme';
import { useRetryOnReturn } from './useRetryOnReturn';
import { View } from './View';

export type ErrorViewProps = {
  readonly errorMessage?: string;
  readonly errorDetail?: string;
  readonly imgUri?: PictureName;
  readonly error?: Failure | null;
  /** Tries again by itself when the phone is online again, or after a sign-in. Off if `onPress` leaves the screen. */
  readonly forceRetry?: boolean;
  readonly onPress?: () => void;
  readonly buttonText?: string;
};

/**
 * Replaces the content of a screen after a failure. A lost connection and a missing sign-in have their own texts.
 * For a record that no longer exists, the button goes back instead of trying again.
 */
export function ErrorView({ onPress, ...properties }: ErrorViewProps) {
  const isLast = isGone(properties.error) && NavigationService.canGoBack();
  return isLast ? (
    <ErrorWords {...properties} forceRetry={false} onPress={NavigationService.back} buttonText={translate('go_back').toUpperCase()} />
  ) : (
    <ErrorWords {...properties} onPress={onPress} />
  );
}

function ErrorWords({ errorMessage, errorDetail, imgUri, error, forceRetry = true, onPress, buttonText }: ErrorViewProps) {
  const isConnected = useSelector(selectIsNetworkConnected);
  const isGuest = !useSelector(selectIsLoggedIn) && error === CommonError.SESSION_ENDED;
  useRetryOnReturn(onPress, forceRetry, !isGuest);

  const words = getWords({ errorMessage, errorDetail, imgUri, error, onPress }, isConnected, isGuest);
  return (
    <View WHITE style={styles.area}>
      <View style={styles.space} />
      <Picture name={words.imgUri} width={204} height={144} />
      <AlertText title2Bold BLACK text={words.errorMessage} style={styles.title} />
      <Text title4Reg GREY_500 style={styles.detail}>
        {words.errorDetail}
      </Text>
      {onPress && (
        // Called without the press event, because the function may have an optional parameter.
        <OutlinedButton
          text={isGuest ? translate('my_page.signin') : buttonText || translate('retry_button')}
          onPress={() => (isGuest ? NavigationService.navigate('Login') : onPress())}
          style={styles.button}
          textStyle={DSTypography.title5Med}
        />
      )}
    </View>
  );
}

type Words = { readonly imgUri: PictureName; readonly errorMessage: string; readonly errorDetail: string };

function getWords({ errorMessage, errorDetail, imgUri, error, onPress }: ErrorViewProps, isConnected: boolean, isGuest: boolean): Words {
  if (!isConnected || error === CommonError.NETWORK_FAILED) {
    return { imgUri: 'img_no_internet', errorMessage: translate('internet_disconnected'), errorDetail: translate('internet_disconnected_message') };
  }
  if (isSlow(error)) {
    return { imgUri: 'img_no_internet', errorMessage: translate('slow_internet'), errorDetail: translate('slow_internet_message') };
  }
  if (isGone(error) && !errorMessage) {
    const message = (error && getErrorMessage(error)) ?? translate('empty.title.dish_search');
    return { imgUri: imgUri || 'img_error_cat', errorMessage: message, errorDetail: translate('empty.text.merchant_list') };
  }
  if (isGuest) return { imgUri: 'img_onboarding_0', errorMessage: translate('referral.non_login_title'), errorDetail: '' };
  return {
    imgUri: imgUri || 'img_error_cat',
    errorMessage: errorMessage || translate('common.error_title'),
    errorDetail: errorDetail || (onPress ? translate('common.error_message') : ''),
  };
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', paddingBottom: 16 },
  space: { height: '34.8%', flexShrink: 1 },
  title: { marginTop: 16, marginHorizontal: 20, textAlign: 'center' },
  detail: { marginTop: 8, marginHorizontal: 20, textAlign: 'center' },
  button: { minHeight: 50, marginTop: 18 },
});

import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { CommonError, type Failure } from '@/model/errors';
import { useIsNetworkConnected } from '@/store/app/appScreen';
import { OutlinedButton } from './OutlinedButton';
import { Picture } from './Picture';
import type { PictureName } from './pictures/scenes';
import { Text } from './Text';
import { DSTypography } from './theme';
import { View } from './View';

export type ErrorViewProps = {
  errorMessage?: string;
  errorDetail?: string;
  imgUri?: PictureName;
  error?: Failure | null;
  /** Tries again by itself when the connection is back; off where `onPress` leaves the screen. */
  forceRetry?: boolean;
  onPress?: () => void;
  buttonText?: string;
};

/** Says what went wrong in place of a screen's content. A lost or slow connection has its own words, whatever the caller's are. */
export function ErrorView({ errorMessage, errorDetail, imgUri, error, forceRetry = true, onPress, buttonText }: ErrorViewProps) {
  const isConnected = useIsNetworkConnected();
  useRetryOnReturn(isConnected, forceRetry, onPress);

  const { picture, title, detail } = getContent();
  return (
    <View WHITE style={styles.area}>
      <View style={styles.space} />
      <Picture name={picture} width={204} height={144} />
      <Text title2Bold BLACK style={styles.title}>
        {title}
      </Text>
      <Text title4Reg GREY_500 style={styles.detail}>
        {detail}
      </Text>
      {onPress && (
        <OutlinedButton
          text={buttonText || translate('retry_button')}
          onPress={() => onPress()}
          style={styles.button}
          textStyle={DSTypography.title5Med}
        />
      )}
    </View>
  );

  function getContent(): { picture: PictureName; title: string; detail: string } {
    if (!isConnected) {
      return { picture: 'img_no_internet', title: translate('internet_disconnected'), detail: translate('internet_disconnected_message') };
    }
    if (error === CommonError.REQUEST_TIMEOUT) {
      return { picture: 'img_no_internet', title: translate('slow_internet'), detail: translate('slow_internet_message') };
    }
    return {
      picture: imgUri || 'img_error_cat',
      title: errorMessage || translate('common.error_title'),
      detail: errorDetail || (onPress ? translate('common.error_message') : ''),
    };
  }
}

/** Each return of a connection that was lost while the view stood is a new try. */
function useRetryOnReturn(isConnected: boolean, isOn: boolean, retry?: () => void) {
  const wasOffline = useRef(false);
  const follow = useEffectEvent(() => {
    if (!isOn) return;
    if (!isConnected) wasOffline.current = true;
    else if (wasOffline.current) retry?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the connection counts.
  useEffect(() => follow(), [isConnected]);
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center' },
  space: { height: '34.8%', flexShrink: 1 },
  title: { marginTop: 16, marginHorizontal: 20, textAlign: 'center' },
  detail: { marginTop: 8, marginHorizontal: 20, textAlign: 'center' },
  button: { marginTop: 18 },
});

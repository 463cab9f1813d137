import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CommonError } from '@/model/errors';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { Icon } from '@/ui/commons/Icon';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { View } from '@/ui/commons/View';
import { WebView } from '@/ui/commons/webView/WebView';
import type { WebViewProps } from '@/ui/commons/webView/webViewProps';

/** The service's own page says so, once a gateway has given the customer back to it. */
const DONE = 'ZR_EPAY_PAYMENT_RESULT';

type Props = Omit<WebViewProps, 'ref' | 'method' | 'style' | 'onMessage' | 'onLink'> & {
  readonly title: string;
  readonly leave?: 'Back' | 'Close';
  /** With none the page can't be left for now. */
  readonly onLeave?: (isLoading: boolean) => void;
  /** The gateway has given the customer back at this address. */
  readonly onDone?: (url: string) => void;
};

/** A gateway's page, on which a card is entered. */
export function CardPage({ title, leave = 'Close', onLeave, onDone, onLoadStart, onLoad, onError, ...source }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [attempt, setAttempt] = useState(1);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const hasSource = Boolean(source.uri || source.html);

  return (
    <View WHITE style={[styles.screen, { paddingBottom: bottom }]}>
      <CustomNavigationBar
        showBottomBorder
        titleText={title}
        leftButton={onLeave && <Icon name={leave} testID="close_button" onPress={() => onLeave(isLoading)} />}
      />
      <LoadingErrorContainer
        isLoading={isLoading}
        error={hasFailed ? CommonError.REQUEST_TIMEOUT : null}
        onPress={() => {
          setAttempt(attempt + 1);
          setIsLoading(true);
          setHasFailed(false);
        }}
      >
        {hasSource && (
          <WebView
            {...source}
            key={attempt}
            style={styles.page}
            onLoadStart={(url) => {
              setIsLoading(true);
              onLoadStart?.(url);
            }}
            onLoad={(page) => {
              setIsLoading(false);
              onLoad?.(page);
            }}
            onError={() => {
              setIsLoading(false);
              setHasFailed(true);
              onError?.();
            }}
            onMessage={(message, url) => message === DONE && onDone?.(url)}
          />
        )}
      </LoadingErrorContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1 },
});

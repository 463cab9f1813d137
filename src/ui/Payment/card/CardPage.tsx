import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonError } from '@/model/errors';
import { bottomSpace } from '@/ui/commons/layout';
import { Screen } from '@/ui/commons/Screen';
import { WebView } from '@/ui/commons/webView/WebView';
import type { WebViewProps } from '@/ui/commons/webView/webViewProps';

/** The messages with which the service's result pages report that the gateway is done. */
const done: readonly string[] = ['ZR_EPAY_PAYMENT_RESULT', 'ZR_VTP_LINK_ACCOUNT_RESULT'];

type Props = Omit<WebViewProps, 'ref' | 'style' | 'onMessage' | 'onLink'> & {
  readonly title: string;
  readonly leave?: 'Back' | 'Close';
  /** Null while the page must not be left. */
  readonly onLeave?: (isLoading: boolean) => void;
  /** Called with the address at which the gateway returns the customer. */
  readonly onDone?: (url: string) => void;
};

/** A gateway's page for entering a card or linking a wallet. */
export function CardPage({ title, leave = 'Close', onLeave, onDone, onLoadStart, onLoad, onError, ...source }: Props) {
  const [attempt, setAttempt] = useState(1);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const hasSource = Boolean(source.uri || source.html);

  return (
    <Screen
      title={title}
      leave={leave}
      isSheet={false}
      onLeave={onLeave ? () => onLeave(isLoading) : null}
      isLoading={isLoading}
      error={hasFailed ? CommonError.REQUEST_TIMEOUT : null}
      onRetry={() => {
        setAttempt(attempt + 1);
        setIsLoading(true);
        setHasFailed(false);
      }}
      containerStyle={styles.body}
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
          onMessage={(message, url) => done.includes(message) && onDone?.(url)}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: bottomSpace },
  page: { flex: 1 },
});

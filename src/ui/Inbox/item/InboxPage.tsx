import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonError, noSuchRecord } from '@/model/errors';
import { isPageAddress, isWithinPage } from '@/platform/addresses';
import { ErrorView } from '@/ui/commons/ErrorView';
import { LoadingErrorContainer } from '@/ui/commons/LoadingErrorContainer';
import { WebView } from '@/ui/commons/webView/WebView';

/** A message that is a web page. Only links to pages below it work. */
export function InboxPage({ uri }: { readonly uri: string }) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (!isPageAddress(uri)) return <ErrorView error={noSuchRecord} />;
  return (
    <LoadingErrorContainer
      isLoading={state === 'loading'}
      error={state === 'failed' ? CommonError.NETWORK_FAILED : null}
      onPress={() => setState('loading')}
    >
      <WebView
        uri={uri}
        mayOpen={(url) => isWithinPage(url, uri)}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
        style={styles.page}
      />
    </LoadingErrorContainer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

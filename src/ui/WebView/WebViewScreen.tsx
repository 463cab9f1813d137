import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CommonError, noSuchRecord } from '@/model/errors';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { endVisit } from '@/navigation/visitPage';
import { hasReached, isPageAddress, isServicePage } from '@/platform/addresses';
import { apiHostConfig } from '@/platform/apiHost';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { LeaveButton } from '@/ui/commons/LeaveButton';
import { Screen } from '@/ui/commons/Screen';
import { useLeave } from '@/ui/commons/useLeave';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { useStepBack } from '@/ui/commons/useStepBack';
import type { Page, WebViewHandle } from '@/ui/commons/webView/webViewProps';
import { BridgedWebView } from './BridgedWebView';

type Params = RouteParams['WebView'];

/** A web page inside the app, with a bar that shows the page's title. */
export function WebViewScreen() {
  const params = useRouteParams<'WebView'>();
  const uri = apiHostConfig.webViewUrl || params.uri;
  return <PageView key={uri} {...params} uri={uri} />;
}

function PageView({ uri, until = [], visitId, headerColor, fullscreen }: Params) {
  const isConnected = useSelector(selectIsNetworkConnected);
  const view = useRef<WebViewHandle>(null);
  const close = useLeave();
  const [page, setPage] = useState<Page>();
  const [hasFailed, setHasFailed] = useState(false);

  useOnLeave(endVisit, visitId);

  const goBack = () => {
    if (!page?.canGoBack) return false;
    view.current?.goBack();
    return true;
  };
  useStepBack(page?.canGoBack ?? false, goBack);

  const failure = hasFailed || !isConnected ? CommonError.NETWORK_FAILED : null;
  const error = isPageAddress(uri) ? failure : noSuchRecord;
  // An error takes the page's place, and its history ends.
  if (error && page) setPage(undefined);
  // With an error even a full-screen page has a bar: an iPhone has no other way back.
  const hasBar = Boolean(error) || !(fullscreen || wantsFullScreen(uri));
  return (
    <Screen
      bar={
        hasBar ? (
          <CustomNavigationBar
            showBottomBorder
            titleText={page && getTitle(page)}
            tintColor={headerColor}
            leftButton={<LeaveButton onPress={() => goBack() || close()} />}
          />
        ) : null
      }
      isLoading={!page && !error}
      error={error}
      onRetry={() => setHasFailed(false)}
    >
      <BridgedWebView
        view={view}
        uri={uri}
        style={styles.page}
        onLoadStart={(url) => hasReached(url, uri, until) && endVisit(visitId, url)}
        onLoad={setPage}
        onError={() => setHasFailed(true)}
        onLink={NavigationService.openUrl}
        onClose={close}
      />
    </Screen>
  );
}

/** Only the service's own pages can hide the app's bar, because any other page could pretend to be the app. */
const wantsFullScreen = (uri: string) => isServicePage(uri) && new URL(uri).searchParams.get('fullscreen') === 'true';

/** Other pages are shown by their host, because their title could be misleading. */
const getTitle = ({ url, title }: Page) => (isServicePage(url) ? title : new URL(url).host);

const styles = StyleSheet.create({
  page: { flex: 1 },
});

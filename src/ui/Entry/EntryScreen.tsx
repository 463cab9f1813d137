import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { AppLaunchState } from '@/model/app/appState';
import { hideSplash } from '@/platform/screen/splash';
import { retryAppReadyToLaunch } from '@/store/app/actions';
import { selectAppLaunchState, selectInitialError } from '@/store/app/appScreen';
import { useDispatch, useSelector } from '@/store/hooks';
import { HomeLoadingView } from '@/ui/commons/HomeLoadingView';
import { View } from '@/ui/commons/View';

const LONGEST_SPLASH = 3000;

/** Covers the app while it starts, and explains a start that has failed. */
export function EntryScreen() {
  const dispatch = useDispatch();
  const hasFailed = useSelector(selectAppLaunchState) === AppLaunchState.FAILED;
  const error = useSelector(selectInitialError) || translate('common.error_title');

  useEffect(() => {
    const timer = setTimeout(hideSplash, LONGEST_SPLASH);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View WHITE style={styles.screen}>
      <HomeLoadingView isLoading={!hasFailed} error={error} onErrorPress={() => dispatch(retryAppReadyToLaunch())} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingTop: 49 } });

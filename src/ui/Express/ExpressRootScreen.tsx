import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { enterExpress } from '@/store/express/actions';
import { useDispatch } from '@/store/hooks';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';

/** Covers the screen before with a loading state, until it is known which parcel screen the account may use. */
export function ExpressRootScreen() {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(enterExpress()), [dispatch]);
  return <LoadingIndicator style={styles.veil} />;
}

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});

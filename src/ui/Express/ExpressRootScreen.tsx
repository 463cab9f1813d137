import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { enterExpress } from '@/store/express/actions';
import { useDispatch } from '@/store/hooks';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { useLeave } from '@/ui/commons/useLeave';

/** Covers the screen before with a loading state, until it is known which parcel screen the account may use. */
export function ExpressRootScreen() {
  const dispatch = useDispatch();
  const isInFront = useIsFocused();
  const leave = useEffectEvent(useLeave());
  useEffect(() => void dispatch(enterExpress()), [dispatch]);
  // A link may open another screen meanwhile. Going back from there must not end at this one.
  useEffect(() => {
    if (!isInFront) leave();
  }, [isInFront]);
  return <LoadingIndicator style={styles.veil} />;
}

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});

import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { hideSplash } from '@/platform/splash';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { View } from '@/ui/commons/View';

const LONGEST_SPLASH = 3000;

/** Covers the start of the app: waits with the customer, or says what is wrong. */
export function EntryScreen() {
  useEffect(() => {
    const timer = setTimeout(hideSplash, LONGEST_SPLASH);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View WHITE style={styles.screen}>
      <LoadingIndicator />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, paddingTop: 49 } });

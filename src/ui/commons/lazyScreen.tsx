import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { CustomNavigationBar } from './CustomNavigationBar';
import { comeLater } from './comeLater';
import { ErrorView } from './ErrorView';
import { Icon } from './Icon';
import { LoadingIndicator } from './LoadingIndicator';
import { View } from './View';

type Screen = ComponentType;
type ScreenModule = Readonly<Record<string, Screen>>;

/** A screen whose code comes in a file of its own; the module exports just that screen. */
export function lazyScreen(load: () => Promise<ScreenModule>) {
  const code = comeLater(load);

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, when the module loads.
  return function LazyScreen() {
    const [Ready, setReady] = useState(() => code.get());
    const [hasFailed, setHasFailed] = useState(false);
    useEffect(() => {
      if (Ready || hasFailed) return;
      code.fetch().then(
        () => setReady(() => code.get()),
        () => setHasFailed(true),
      );
    }, [Ready, hasFailed]);

    if (Ready) return <Ready />;
    if (!hasFailed) return <LoadingIndicator />;
    return (
      <View WHITE style={styles.screen}>
        <CustomNavigationBar leftButton={<Icon name="Back" onPress={NavigationService.back} />} />
        <ErrorView onPress={() => setHasFailed(false)} />
      </View>
    );
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});

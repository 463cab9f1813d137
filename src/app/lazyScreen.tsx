import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { afterTransition } from '@/platform/afterTransition';
import { CustomNavigationBar } from '@/ui/commons/CustomNavigationBar';
import { ErrorView } from '@/ui/commons/ErrorView';
import { Icon } from '@/ui/commons/Icon';
import { LoadingIndicator } from '@/ui/commons/LoadingIndicator';
import { View } from '@/ui/commons/View';

type Screen = ComponentType;
type ScreenModule = Readonly<Record<string, Screen>>;

const fetches: (() => Promise<unknown>)[] = [];

/** What the first screen needs to show its own answers. */
const HEAD_START = 1000;

/** Fetches the screens that aren't here yet, one after another, so that the one in front stays quick. */
export async function fetchScreensAhead() {
  await new Promise((resolve) => setTimeout(resolve, HEAD_START));
  for (const fetch of fetches) {
    await new Promise<void>((resolve) => void afterTransition(resolve));
    await fetch().catch(() => undefined);
  }
}

/** A screen whose code comes in a file of its own; the module exports just that screen. */
export function lazyScreen(load: () => Promise<ScreenModule>) {
  let Loaded: Screen | undefined;
  const fetch = async () => {
    Loaded ??= Object.values(await load())[0];
  };
  fetches.push(fetch);

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, when the module loads.
  return function LazyScreen() {
    const [Ready, setReady] = useState(() => Loaded);
    const [hasFailed, setHasFailed] = useState(false);
    useEffect(() => {
      if (Ready || hasFailed) return;
      fetch().then(
        () => setReady(() => Loaded),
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

import { createNavigatorFactory, StackRouter, useNavigationBuilder, useTheme } from '@react-navigation/native';
import type { createNativeStackNavigator, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

/** The same in a browser. Screens that are covered stay as they were, unseen. */
export const createStackNavigator = createNavigatorFactory(Stack) as typeof createNativeStackNavigator;

type Properties = ComponentProps<ReturnType<typeof createNativeStackNavigator>['Navigator']>;

function Stack(properties: Properties) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, properties);
  const { colors } = useTheme();
  const screens = state.routes.flatMap(({ key }) => descriptors[key] ?? []);
  const isTransparent = ({ options }: (typeof screens)[number]) => (options as NativeStackNavigationOptions).presentation === 'transparentModal';
  const lowestSeen = screens.findLastIndex((screen) => !isTransparent(screen));

  return render(
    <View style={styles.stack}>
      {screens.map((screen, index) => (
        <View
          key={screen.route.key}
          aria-hidden={index < state.index}
          style={[StyleSheet.absoluteFill, !isTransparent(screen) && { backgroundColor: colors.background }, index < lowestSeen && styles.covered]}
        >
          {screen.render()}
        </View>
      ))}
    </View>,
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1 },
  covered: { display: 'none' },
});

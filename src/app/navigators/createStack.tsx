import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { screens } from '@/app/screens';
import type { PlacedScreen } from '@/app/screensOf';
import { type Stack, type StackName, stacks } from '@/app/stacks';
import { useLanguage } from '@/app/useLanguage';
import type { Presentation } from '@/navigation/route';
import { type RouteName, routes } from '@/navigation/routes';
import { ScreenBoundary } from '@/ui/commons/ScreenBoundary';
import { createStackNavigator } from './createStackNavigator';

const locked = { gestureEnabled: false };
const modal = { presentation: 'modal', animation: 'default' } as const;
const fading = { presentation: 'transparentModal', animation: 'fade' } as const;
const contained = { presentation: 'containedModal' } as const;

const presentations: Readonly<Record<Presentation, NativeStackNavigationOptions>> = {
  modal,
  lockedModal: { ...modal, ...locked },
  fullScreenModal: { presentation: 'fullScreenModal' },
  transparentModal: { presentation: 'transparentModal' },
  fadingModal: fading,
  lockedFadingModal: { ...fading, ...locked },
  containedModal: contained,
  lockedContainedModal: { ...contained, ...locked },
  lockedContainedFadingModal: { ...contained, animation: 'fade', ...locked },
  risingContainedModal: { ...contained, animation: 'slide_from_bottom' },
};

type Part = { readonly name: RouteName; readonly component: ComponentType; readonly presentation?: Presentation; readonly params?: object };

/** Every screen in each of its stacks, except those that this start of the app doesn't offer. */
const placedScreens = Object.entries<PlacedScreen>(screens).flatMap(([route, { screen, in: places }]) => {
  const name = route as RouteName;
  const { presentation } = routes[name];
  const differences = 'includes' in places ? Object.fromEntries(places.map((stack) => [stack, {}])) : places;
  return Object.entries(differences).flatMap(([stack, difference]): (Part & { readonly stack: string }) | [] => {
    const { screen: component, ...part } = { screen, presentation, ...difference };
    return component ? { stack, name, component: inLanguage(component), ...part } : [];
  });
});

const findStacks = (stack: StackName) =>
  Object.entries<Stack>(stacks).flatMap(([inner, { in: holders, route }]): Part | [] => {
    const name = route ?? (inner as RouteName);
    const component = holders.includes(stack) && createStack(inner as StackName);
    return component ? { name, component, presentation: routes[name].presentation } : [];
  });

/** A navigator for a stack with its screens and inner stacks; undefined if this build doesn't hold its first screen. */
export function createStack(name: StackName): ComponentType | undefined {
  const { first = name as RouteName, options }: Stack = stacks[name];
  const parts = [...placedScreens.filter(({ stack }) => stack === name), ...findStacks(name)];
  if (!parts.some((part) => part.name === first)) return undefined;

  const Stack = createStackNavigator();
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each stack, when the module loads.
  return function StackNavigator() {
    return (
      <Stack.Navigator initialRouteName={first} screenOptions={{ headerShown: false, ...options }}>
        {parts.map(({ name, component, presentation, params }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            initialParams={params}
            // The first screen opens together with its stack, which has the presentation.
            options={presentation && name !== first ? presentations[presentation] : undefined}
          />
        ))}
      </Stack.Navigator>
    );
  };
}

/** After a change of language the screen is created again, and the navigation stays. An error in a screen doesn't affect the others. */
function inLanguage(Screen: ComponentType) {
  return function InLanguage() {
    const language = useLanguage();
    return (
      <ScreenBoundary key={language}>
        <Screen />
      </ScreenBoundary>
    );
  };
}

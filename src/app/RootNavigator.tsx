import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/routes';
import { HomeScreen } from '@/ui/Home/HomeScreen';

const Stack = createNativeStackNavigator<RouteParams>();

NavigationService.register(['Home']);

export function RootNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'fade' }}>
      <Stack.Screen name="Home" component={HomeScreen} />
    </Stack.Navigator>
  );
}

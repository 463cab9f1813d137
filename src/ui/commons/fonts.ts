import { Baloo2_700Bold } from '@expo-google-fonts/baloo-2/700Bold';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { useFonts } from 'expo-font';

/** True when the app's fonts have loaded. */
export function useAppFonts() {
  const [hasFonts, error] = useFonts({
    'Roboto-Regular': Roboto_400Regular,
    'Roboto-Medium': Roboto_500Medium,
    'Roboto-Bold': Roboto_700Bold,
    'ZRTORMA-Bold': Baloo2_700Bold,
  });
  return hasFonts || error !== null;
}

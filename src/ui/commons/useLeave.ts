import { useRoute } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';

/** Takes this screen away, also when another has come to lie on it: for what slides or fades away first. */
export function useLeave() {
  const { key } = useRoute();
  return () => NavigationService.remove(key);
}

import { useRoute } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';

/** Returns a function that removes this screen, even if another one is above it. For screens that first play a closing motion. */
export function useLeave() {
  const { key } = useRoute();
  return () => NavigationService.remove(key);
}

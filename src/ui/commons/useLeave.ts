import { useRoute } from '@react-navigation/native';
import { NavigationService } from '@/navigation/NavigationService';

/** Returns a function that removes this screen, even if another one is above it. For what closes it after a wait, or after a closing motion. */
export function useLeave() {
  const { key } = useRoute();
  return () => NavigationService.remove(key);
}

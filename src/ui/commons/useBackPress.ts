import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/screen/backPress';

/** Handles the phone's back button or Escape while active and in front. Only the newest listener gets the press. */
export function useBackPress(listener: () => void, isActive = true) {
  // What lies above all screens belongs to none of them, and always listens.
  const screen = useContext(NavigationContext);
  const press = useEffectEvent(() => {
    if (screen?.isFocused() === false) return false;
    listener();
    return true;
  });
  useEffect(() => (isActive ? onBackPress(() => press()) : undefined), [isActive]);
}

import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/screen/backPress';

/** Handles the phone's back button or Escape while active. Only the newest listener gets the press. */
export function useBackPress(listener: () => void, isActive = true) {
  const press = useEffectEvent(listener);
  useEffect(() => (isActive ? onBackPress(() => press()) : undefined), [isActive]);
}

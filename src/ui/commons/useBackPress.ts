import { useEffect, useEffectEvent } from 'react';
import { onBackPress } from '@/platform/backPress';

/** Takes the phone's back button, or Escape, while active. Of several takers the one that came last gets the press. */
export function useBackPress(listener: () => void, isActive = true) {
  const press = useEffectEvent(listener);
  useEffect(() => (isActive ? onBackPress(() => press()) : undefined), [isActive]);
}

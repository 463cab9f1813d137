import { InteractionManager } from 'react-native';

/**
 * In a browser lists draw further rows only while no animation runs and the page is idle:
 * an endless animation would stop them for good, and a slow phone is never idle.
 * With this they go on in both cases.
 */
export function keepListsFree() {
  Object.assign(InteractionManager, {
    createInteractionHandle: () => 0,
    clearInteractionHandle: () => undefined,
    runAfterInteractions(work: () => void) {
      const timer = setTimeout(work);
      return { cancel: () => clearTimeout(timer) };
    },
  });
}

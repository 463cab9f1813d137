import { InteractionManager } from 'react-native';

/**
 * In a browser lists draw further rows only when nothing moves and the page has nothing else to do:
 * motion that goes round and round would stop them for good, and a slow phone never comes to rest.
 * Here they wait for nobody.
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

import { randomUUID } from 'node:crypto';
import { answerAll } from './nativeModules';

type Listener = (...details: readonly unknown[]) => void;

class EventEmitter {
  listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    this.listeners.set(event, (this.listeners.get(event) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...details: readonly unknown[]) {
    for (const listener of this.listeners.get(event) ?? []) listener(...details);
  }
  listenerCount(event: string) {
    return this.listeners.get(event)?.size ?? 0;
  }
}

class SharedObject extends EventEmitter {
  release() {}
}

/** Shows nothing, and never ends. */
class VideoPlayer extends SharedObject {
  play() {}
  pause() {}
  replay() {}
  replace() {}
  async replaceAsync() {}
}

const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
/** Where the phone is. A test can make it less accurate, in metres. */
export const coords = { latitude: 10.7668822, longitude: 106.7255514, accuracy: 5 };
/** An update over the air that has to be taken, if a test offers one, and how often the app has restarted for it. */
export const update = { isOffered: false, restarts: 0 };
const getPosition = async () => ({ coords: { ...coords }, timestamp: Date.now() });

/** Expo's modules for a phone that allows everything and is in the seed city. `manifest` contains the settings of the build. */
export function createExpo(manifest: object, more: Readonly<Record<string, object>>) {
  const safe = new Map<string, string>();
  const modules: Readonly<Record<string, object>> = {
    ExponentConstants: { manifest, executionEnvironment: 'bare', getWebViewUserAgentAsync: async () => 'Phone' },
    ExpoUpdates: {
      isEnabled: update.isOffered,
      manifest: null,
      manifestString: null,
      checkForUpdateAsync: async () => ({ isAvailable: true, manifest: { metadata: { isMandatory: 'true' } } }),
      fetchUpdateAsync: async () => ({ isNew: true }),
      reload: async () => {
        update.restarts += 1;
      },
    },
    ExpoApplication: { androidId: 'phone', getIosIdForVendorAsync: async () => 'phone' },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-US', languageCode: 'en' }],
      getCalendars: () => [{ timeZone: 'Asia/Ho_Chi_Minh' }],
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => safe.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void safe.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void safe.delete(key),
    },
    ExpoLocation: {
      getForegroundPermissionsAsync: granted,
      requestForegroundPermissionsAsync: granted,
      hasServicesEnabledAsync: async () => true,
      getLastKnownPositionAsync: getPosition,
      getCurrentPositionAsync: getPosition,
      reverseGeocodeAsync: async () => [{ name: '12', streetNumber: '12', street: 'Trần Não', district: 'Thủ Đức', city: 'Hồ Chí Minh' }],
    },
    ExpoTrackingTransparency: { getAdvertisingId: () => 'advertising-id', getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoVideo: { VideoPlayer },
    ...more,
  };

  const made = new Map<string, EventEmitter | null>();
  const getModule = (name: string) => {
    // These exist only in Expo's own app for development.
    if (name === 'ExpoGo' || name === 'NativeModulesProxy') return undefined;
    if (!made.has(name)) made.set(name, answerAll(Object.assign(new EventEmitter(), modules[name])));
    return made.get(name);
  };

  return {
    EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    NativeModule: EventEmitter,
    uuidv4: randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy<Record<string, EventEmitter>>({}, { get: (_, name) => (typeof name === 'string' ? getModule(name) : undefined) }),
  };
}

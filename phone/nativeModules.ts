import { randomUUID } from 'node:crypto';

const point = { width: 375, height: 812, scale: 2, fontScale: 1 };
const pixels = { width: 750, height: 1624, scale: 2, fontScale: 1, densityDpi: 320 };

export type Kind = 'android' | 'ios';
type Emit = (event: string, details: unknown) => void;
type Pairs = readonly (readonly [string, string])[];
type Sent = { readonly string?: string };
type Question = { readonly method: string; readonly url: string; readonly headers: object; readonly data?: Sent; readonly responseType: string };

/** React Native's own modules, as far as the app needs their answers. All others answer nothing. */
export function createNativeModules(kind: Kind, emit: Emit, report: (failure: string) => void, more: object) {
  const kept = new Map<string, string>();
  const blobs = new Map<string, Buffer>();
  const storage = {
    multiGet: (keys: readonly string[], answer: Answer) =>
      answer(
        null,
        keys.map((key) => [key, kept.get(key) ?? null]),
      ),
    multiSet: (pairs: Pairs, answer: Answer) => {
      for (const [key, value] of pairs) kept.set(key, value);
      answer(null);
    },
    multiRemove: (keys: readonly string[], answer: Answer) => {
      for (const key of keys) kept.delete(key);
      answer(null);
    },
  };

  const modules: Readonly<Record<string, object | null>> = {
    PlatformConstants: constants({
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      Version: 34,
      Release: '14',
      osVersion: '18.0',
      interfaceIdiom: 'phone',
    }),
    DeviceInfo: constants({ Dimensions: { window: point, screen: point, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } }),
    SourceCode: constants({ scriptURL: 'file:///index.js' }),
    AppState: { ...constants({ initialAppState: 'active' }), getCurrentAppState: (answer: Answer) => answer({ app_state: 'active' }) },
    I18nManager: constants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
    StatusBarManager: constants({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
    NativeMicrotasksCxx: { queueMicrotask },
    // React Native's switches. Without an answer, each has its default.
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { has: () => true }),
    NativeDOMCxx: { linkRootNode: () => ({}) },
    ExceptionsManager: { reportException: ({ message }: { readonly message: string }) => report(message) },
    PlatformLocalStorage: storage,
    RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: { ipAddress: '10.0.0.2' } }) },
    Networking: createNetworking(kind, emit, blobs),
    FileReaderModule: { readAsText: async ({ blobId }: { readonly blobId: string }) => blobs.get(blobId)?.toString() },
    ...more,
    // These exist only in development builds.
    EXDevLauncher: null,
    ExponentKernel: null,
    NativeUnimoduleProxy: null,
    ExpoGo: null,
    NativePerformanceCxx: null,
  };

  const made = new Map<string, object | null>();
  return (name: string) => {
    if (!made.has(name)) made.set(name, name in modules ? answerAll(modules[name] ?? null) : answerAll({}));
    return made.get(name);
  };
}

type Answer = (...values: readonly unknown[]) => void;
const constants = (values: object) => ({ getConstants: () => values });

/** A module that accepts every call; those that aren't given answer nothing. */
export const answerAll = <Module extends object>(module: Module | null) =>
  module &&
  new Proxy(module, {
    get: (target, name) => {
      if (name in target || typeof name === 'symbol' || name === 'then' || name === 'toJSON') return Reflect.get(target, name);
      return name === 'getConstants' ? () => ({}) : () => Promise.resolve(null);
    },
  });

/** Requests. Answers that the program reads as a whole are put into `blobs`, and it gets their names. */
function createNetworking(kind: Kind, emit: Emit, blobs: Map<string, Buffer>) {
  let last = 0;
  async function send(id: number, { method, url, headers, data, responseType }: Question) {
    const answer = await fetch(url, { method, headers: Object.fromEntries(Object.entries(headers)), body: data?.string });
    emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
    if (responseType === 'blob') {
      const content = Buffer.from(await answer.arrayBuffer());
      const blobId = randomUUID();
      blobs.set(blobId, content);
      emit('didReceiveNetworkData', [id, { blobId, offset: 0, size: content.length }]);
    } else {
      let received = '';
      for await (const part of answer.body?.pipeThrough(new TextDecoderStream()) ?? []) {
        received += part;
        emit('didReceiveNetworkIncrementalData', [id, part, received.length, -1]);
      }
    }
    emit('didCompleteNetworkResponse', [id, null, false]);
  }
  const start = (id: number, question: Question) =>
    void send(id, question).catch((error) => emit('didCompleteNetworkResponse', [id, String(error), false]));
  return {
    sendRequest: (...values: readonly unknown[]) => {
      if (kind === 'ios') {
        const [question, answer] = values as [Question, (id: number) => void];
        last += 1;
        answer(last);
        start(last, question);
      } else {
        const [method, url, id, headers, data, responseType] = values as [string, string, number, Pairs, Sent, string];
        start(id, { method, url, headers: Object.fromEntries(headers), data, responseType });
      }
    },
  };
}

import { readFile } from 'node:fs/promises';
import { createContext, runInContext } from 'node:vm';
import type config from '../app.config';
import { createAlerts } from './alerts';
import { createAnimations } from './animations';
import { limitToPhones } from './engine';
import { createExpo } from './expoModules';
import { addKeyboard } from './keyboard';
import { createNativeModules, type Kind } from './nativeModules';
import { createPushes, type PushData } from './pushes';
import { createScreenReader } from './screenReader';
import { createSockets } from './sockets';
import { createViews, ROW } from './views';

type Options = {
  readonly kind: Kind;
  /** The built program, as plain JavaScript. */
  readonly program: string;
  /** The settings of the build, such as the address of the service. */
  readonly manifest: typeof config;
  /** The push whose press starts the app. */
  readonly push?: PushData;
};

type Callable = { readonly emit: (event: string, details?: unknown) => void; readonly runApplication: (name: string, options: object) => void };

const PATIENCE = 20_000;
/** A height that nothing else in the app has. */
const KEYBOARD = 47;

/** Runs a phone's program without a phone: its logic, its modules and the views that it creates, without layout and pictures. */
export async function startPhone({ kind, program, manifest, push }: Options) {
  const views = createViews(kind, { hasMapKey: manifest.android.config.googleMaps.apiKey !== '' });
  const keyboard = addKeyboard(views.renderer);
  const { modules: readerModules, sendAccessibilityEvent, ...reader } = createScreenReader(kind, views.getDrawn);
  const alerts = createAlerts();
  const failures: string[] = [];
  const callables = new Map<string, () => Callable>();
  const emit: Callable['emit'] = (event, details) => callables.get('RCTDeviceEventEmitter')?.().emit(event, details);
  const sockets = createSockets(emit);
  const animations = createAnimations(kind, emit);
  const getModule = createNativeModules(kind, emit, (failure) => void failures.push(failure), {
    ...alerts.modules,
    ...readerModules,
    ...sockets.modules,
    ...animations.modules,
  });
  const { modules, ...pushes } = createPushes(kind, (name, ...event) => expo.modules[name]?.emit(...event), push);
  const expo = createExpo(manifest, { ...modules, ExpoSplashScreen: { hide: views.hideSplash } });
  const timers = new Set<NodeJS.Timeout>();
  const keep = (timer: NodeJS.Timeout) => {
    timers.add(timer);
    return timer;
  };

  const surroundings: Record<string, unknown> = {
    console,
    TextEncoder,
    setTimeout: (...values: Parameters<typeof setTimeout>) => keep(setTimeout(...values)),
    setInterval: (...values: Parameters<typeof setInterval>) => keep(setInterval(...values)),
    setImmediate,
    clearTimeout,
    clearInterval,
    clearImmediate,
    queueMicrotask,
    requestAnimationFrame: (draw: (now: number) => void) => keep(setTimeout(() => draw(performance.now()), 16)),
    cancelAnimationFrame: clearTimeout,
    requestIdleCallback: (work: (rest: object) => void) => keep(setTimeout(() => work({ didTimeout: false, timeRemaining: () => 50 }))),
    cancelIdleCallback: clearTimeout,
    performance: { now: () => performance.now() },
    nativePerformanceNow: () => performance.now(),
    nativeFabricUIManager: { ...keyboard.renderer, sendAccessibilityEvent },
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => getModule(String(name)) }),
    expo,
    RN$Bridgeless: true,
    // The engine has promises of its own, which React Native keeps.
    HermesInternal: { hasPromise: () => true },
    RN$registerCallableModule: (name: string, get: () => Callable) => callables.set(name, get),
    nativeLoggingHook: (text: string, level: number) => level > 2 && failures.push(text),
  };
  surroundings.global = createContext(surroundings);
  limitToPhones(runInContext('globalThis', surroundings));
  runInContext(await readFile(program, 'utf8'), surroundings as never, { filename: `${kind}.js` });
  let rootTag = 1;
  const draw = () => callables.get('AppRegistry')?.().runApplication('main', { rootTag, initialProps: {}, fabric: true });
  draw();

  const getTexts = () => [...views.getTexts(), ...alerts.getTexts()];
  /** Whether a text, in the app or in an alert, or an element with this label or test id is visible. */
  const shows = (what: string) => getTexts().some((text) => text.includes(what)) || views.find(what) !== undefined;

  async function waitFor<Found>(what: string, find: () => Found | undefined) {
    for (const end = Date.now() + PATIENCE; Date.now() < end; ) {
      const found = find();
      if (found) return found;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    throw new Error(`"${what}" never came. Last on the screen: ${getTexts().slice(-50).join(' | ')}\nFailures: ${failures.join('\n')}`);
  }

  /** Only iPhones tell in advance that the keyboard moves. */
  function moveKeyboard(way: 'Show' | 'Hide', screenY: number) {
    const event = { endCoordinates: { screenY }, duration: kind === 'ios' ? 250 : 0, easing: 'keyboard' };
    if (kind === 'ios') emit(`keyboardWill${way}`, event);
    emit(`keyboardDid${way}`, event);
  }

  return {
    ...pushes,
    reader,
    getKeyboardOwner: keyboard.getOwner,
    failures,
    shows,
    see: (what: string) => waitFor(what, () => shows(what)),
    /** Presses a button of an alert, or the element with this text, label or test id. */
    async press(what: string) {
      const answer = await waitFor(what, () => alerts.findButton(what) ?? views.find(what));
      if (typeof answer === 'function') answer();
      else await views.touch(answer);
    },
    /** Replaces the text of a field. */
    async type(field: string, text: string) {
      const found = await waitFor(field, () => [views.find(field)].find((view) => view?.name.includes('TextInput')));
      views.type(found, text);
    },
    getProperties: (what: string) => views.find(what)?.props,
    openKeyboard: () => moveKeyboard('Show', ROW - KEYBOARD),
    closeKeyboard: () => moveKeyboard('Hide', ROW),
    /** How many screens leave space for a keyboard. */
    countSpaces: () => views.countSpaces(KEYBOARD),
    /** Ends the app's root view and draws a new one, while the program goes on: Android does so when the size of its texts changes. */
    drawAnew() {
      (surroundings.RN$stopSurface as (tag: number) => void)(rootTag);
      views.clear();
      if (kind === 'android') alerts.dismiss();
      rootTag += 10;
      draw();
    },
    /** The customer looks at another app, or comes back. */
    move(toFront: boolean) {
      alerts.move(toFront);
      emit('appStateDidChange', { app_state: toFront ? 'active' : 'background' });
    },
    openLink: (url: string) => emit('url', { url }),
    loseConnection: () => emit('netInfo.networkStatusDidChange', { type: 'none', isConnected: false, isInternetReachable: false, details: null }),
    stop() {
      for (const timer of timers) clearTimeout(timer);
      sockets.close();
      animations.stop();
    },
  };
}

import { readFile } from 'node:fs/promises';
import { createContext, runInContext } from 'node:vm';
import { createAlerts } from './alerts';
import { createExpo } from './expoModules';
import { createNativeModules, type Kind } from './nativeModules';
import { createViews } from './views';

type Options = {
  readonly kind: Kind;
  /** The built program, as plain JavaScript. */
  readonly program: string;
  /** The settings of the build, such as the address of the service. */
  readonly manifest: object;
};

type Callable = { readonly emit: (event: string, details?: unknown) => void; readonly runApplication: (name: string, options: object) => void };

const PATIENCE = 20_000;

/** Runs a phone's program without a phone: its logic, its modules and the views that it creates, without layout and pictures. */
export async function startPhone({ kind, program, manifest }: Options) {
  const views = createViews();
  const alerts = createAlerts();
  const failures: string[] = [];
  const callables = new Map<string, () => Callable>();
  const emit: Callable['emit'] = (event, details) => callables.get('RCTDeviceEventEmitter')?.().emit(event, details);
  const getModule = createNativeModules(kind, emit, (failure) => void failures.push(failure), alerts.modules);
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
    nativeFabricUIManager: views.renderer,
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => getModule(String(name)) }),
    expo: createExpo(manifest),
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => Callable) => callables.set(name, get),
    nativeLoggingHook: (text: string, level: number) => level > 2 && failures.push(text),
  };
  surroundings.global = createContext(surroundings);
  runInContext(await readFile(program, 'utf8'), surroundings as never, { filename: `${kind}.js` });
  callables.get('AppRegistry')?.().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  const getTexts = () => [...views.getTexts(), ...alerts.getTexts()];

  async function waitFor<Found>(what: string, find: () => Found | undefined) {
    for (const end = Date.now() + PATIENCE; Date.now() < end; ) {
      const found = find();
      if (found) return found;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
    throw new Error(`"${what}" never came. Last on the screen: ${getTexts().slice(-50).join(' | ')}\nFailures: ${failures.join('\n')}`);
  }

  return {
    failures,
    /** Waits for a text in the app or in an alert. */
    see: (text: string) => waitFor(text, () => getTexts().some((shown) => shown.includes(text))),
    /** Presses a button of an alert, or the element with this text, label or test id. */
    async press(what: string) {
      const answer = await waitFor(what, () => alerts.findButton(what) ?? views.find(what));
      if (typeof answer === 'function') answer();
      else views.touch(answer);
    },
    stop() {
      for (const timer of timers) clearTimeout(timer);
    },
  };
}

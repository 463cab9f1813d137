import type { Kind } from './nativeModules';

type Properties = Readonly<Record<string, unknown>> & {
  readonly text?: string;
  readonly testID?: string;
  readonly accessibilityLabel?: string;
  readonly placeholder?: string;
  readonly accessibilityState?: { readonly disabled?: boolean };
  readonly onLayout?: unknown;
  readonly stackPresentation?: string;
};

export type Node = {
  readonly tag: number;
  readonly name: string;
  readonly props: Properties;
  readonly children: Node[];
  /** The object by which React Native refers to the view. */
  readonly handle: object;
};

type Tell = (handle: object, event: string, details: object) => void;

const WIDTH = 375;
const HEIGHT = 812;
/** There is no layout: views that measure themselves get this fixed height. */
export const ROW = 100;
const SHORT_PRESS = 150;
/** The map of react-native-maps, which shows its markers once it is ready. */
const MAP = 'RNMapsMapView';

/** The views that the program creates, and touches on them. Replaces the phone's side of React Native's renderer. */
export function createViews(kind: Kind, { hasMapKey }: { readonly hasMapKey: boolean }) {
  let drawn: readonly Node[] = [];
  let tell: Tell = () => undefined;
  /** The splash picture lies over everything until the app hides it. */
  let hasSplash = true;
  const measured = new WeakSet<object>();

  const change = (node: Node, changes: Partial<Node>): Node => ({ ...node, ...changes });
  const box = [0, 0, WIDTH, ROW] as const;

  const renderer = {
    registerEventHandler: (handler: Tell) => {
      tell = handler;
    },
    createNode(tag: number, name: string, _: number, props: Properties | null, handle: object): Node {
      if (name === MAP && kind === 'android' && !hasMapKey) throw new Error('A map without a key ends the app.');
      return { tag, name, props: props ?? {}, children: [], handle };
    },
    cloneNode: (node: Node) => change(node, {}),
    cloneNodeWithNewChildren: (node: Node, children: readonly Node[] = []) => change(node, { children: [...children] }),
    cloneNodeWithNewProps: (node: Node, props: Properties) => change(node, { props: { ...node.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (node: Node, ...[first, second]: readonly [Properties] | readonly [readonly Node[], Properties]) =>
      second
        ? change(node, { props: { ...node.props, ...second }, children: [...(first as readonly Node[])] })
        : change(node, { props: { ...node.props, ...(first as Properties) }, children: [] }),
    createChildSet: (): Node[] => [],
    appendChild: (parent: Node, child: Node) => void parent.children.push(child),
    appendChildToSet: (set: Node[], child: Node) => void set.push(child),
    completeRoot: (_: number, set: readonly Node[]) => {
      drawn = set;
      setTimeout(tellSizes);
    },
    measure: (_: Node, answer: (...box: readonly number[]) => void) => answer(...box, 0, 0),
    measureInWindow: (_: Node, answer: (...box: readonly number[]) => void) => answer(...box),
    measureLayout: (_: Node, __: Node, ___: unknown, answer: (...box: readonly number[]) => void) => answer(...box),
    getBoundingClientRect: () => box,
    findShadowNodeByTag_DEPRECATED: () => null,
    dispatchCommand: () => undefined,
    setIsJSResponder: () => undefined,
    configureNextLayoutAnimation: () => undefined,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => 32,
  };

  /** From the last drawn view to the first, because later ones are on top. */
  function* walk(nodes: readonly Node[], above: readonly Node[] = []): Generator<readonly [Node, ...Node[]]> {
    for (const node of nodes.toReversed()) {
      yield* walk(node.children, [node, ...above]);
      yield [node, ...above];
    }
  }

  function tellSizes() {
    for (const [{ props, handle, name }] of walk(drawn)) {
      if (measured.has(handle) || !(props.onLayout || name === MAP)) continue;
      measured.add(handle);
      if (name === MAP) openMap(handle, props);
      const layout = { x: 0, y: 0, width: WIDTH, height: name.includes('Scroll') ? HEIGHT : ROW };
      tell(handle, 'topLayout', { layout });
    }
  }

  /** Only Android reports the end of the first move, which leads to the initial region. */
  function openMap(handle: object, { initialRegion: region }: Properties) {
    tell(handle, 'topRegionChangeStart', { region });
    tell(handle, 'topMapReady', {});
    if (kind === 'android') tell(handle, 'topRegionChangeComplete', { region });
  }

  /**
   * An iPhone shows each sheet and each full-window overlay above all that was there when it opened.
   * Later views have higher tags, and a view's own is higher than those of its children.
   */
  function* walkVisible() {
    if (hasSplash) return;
    const paths = [...walk(drawn)];
    const isSheet = ({ props }: Node) => kind === 'ios' && props.stackPresentation === 'modal';
    const sheet = Math.max(0, ...paths.flatMap(([node]) => (isSheet(node) ? node.tag : [])));
    for (const path of paths) {
      if (sheet === 0 || path.some((node) => (isSheet(node) || node.name === 'RNSFullWindowOverlay') && node.tag >= sheet)) yield path;
    }
  }

  /** An enabled view with this text, label or test id. */
  function find(what: string) {
    for (const path of walkVisible()) {
      const [{ props }, parent] = path;
      if (path.some((node) => node.props.accessibilityState?.disabled)) continue;
      if (props.testID === what || props.accessibilityLabel === what || props.placeholder === what) return path[0];
      if (props.text?.includes(what)) return parent;
    }
  }

  return {
    renderer,
    getDrawn: () => drawn,
    hideSplash() {
      hasSplash = false;
    },
    /** The root view has ended. On an iPhone the next one begins with the splash again. */
    clear() {
      drawn = [];
      hasSplash ||= kind === 'ios';
    },
    find,
    /** How many views leave this space below their content. */
    countSpaces: (height: number) => [...walkVisible()].filter(([{ props }]) => props.paddingBottom === height).length,
    getTexts: () => [...walkVisible()].flatMap(([{ props }]) => props.text ?? []).reverse(),
    type: ({ handle }: Node, text: string) => tell(handle, 'topChange', { text, eventCount: 1 }),
    /** Ends when the finger has left the screen: with the next press beside it neither would count. */
    async touch({ tag, handle }: Node) {
      const at = () => ({ identifier: 0, pageX: 9, pageY: 9, locationX: 9, locationY: 9, target: tag, timestamp: Date.now() });
      const begin = at();
      tell(handle, 'topTouchStart', { ...begin, touches: [begin], changedTouches: [begin] });
      await new Promise((resolve) => setTimeout(resolve, SHORT_PRESS));
      tell(handle, 'topTouchEnd', { ...at(), touches: [], changedTouches: [at()] });
    },
  };
}

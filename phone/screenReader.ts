import type { Kind } from './nativeModules';
import { getViews } from './nativeViews';
import type { Node } from './views';

type Options = { readonly queue?: boolean; readonly priority?: 'low' | 'default' | 'high' };

/** What a customer hears who can't see. */
export function createScreenReader(kind: Kind, getDrawn: () => readonly Node[]) {
  const said: string[] = [];
  const visited: string[] = [];
  const say = (text: string) => void said.push(text);
  const sayOnIPhone = (text: string, { queue, priority }: Options = {}) => say(queue && priority === 'high' ? text : `${text.slice(0, 9)}…`);

  /** The views between which the reader can move. */
  function getReadable(nodes: readonly Node[]): readonly Node[] {
    const views = getViews(nodes);
    // Of a stack of screens, it reads the one in front.
    if (views.some(isScreen)) return views.filter(isScreen).slice(-1);
    if (kind === 'android') return views.filter(({ props }) => props.importantForAccessibility !== 'no-hide-descendants');
    const modal = views.findLast(({ props }) => props.accessibilityViewIsModal || props.accessibilityContainerViewIsModal);
    return modal ? [modal] : views.filter(({ props }) => !props.accessibilityElementsHidden);
  }

  const getElements = (nodes: readonly Node[]): readonly string[] =>
    getReadable(nodes).flatMap((view) => (isElement(view) ? getName(view) : getElements(view.children)));

  return {
    /** Each kind of phone has a module of its own. An iPhone breaks off what isn't important, to read the next element. */
    modules: {
      AccessibilityInfo: { announceForAccessibility: say },
      AccessibilityManager: { announceForAccessibility: sayOnIPhone, announceForAccessibilityWithOptions: sayOnIPhone },
    },
    /** The reader goes to the first element in the view. Android ignores views that aren't marked as important. */
    sendAccessibilityEvent(view: Node) {
      if (kind === 'ios' || view.props.importantForAccessibility === 'yes') visited.push(getElements([view])[0] ?? '');
    },
    /** The texts that the app has told the reader to say. */
    said,
    /** The names of the elements to which the app has led the reader. */
    visited,
    /** The names of all elements that the customer finds by swiping. */
    getElements: () => getElements(getDrawn()).filter(Boolean),
  };
}

const isScreen = ({ name }: Node) => name === 'RNSScreen' || name === 'RNSModalScreen';

/** What can be pressed is a single element, with all its texts. */
const isElement = ({ name, props }: Node) => props.accessible === true || name === 'RCTText' || name.includes('TextInput');

const getName = ({ props, children }: Node): string =>
  props.accessibilityLabel ?? props.placeholder ?? props.text ?? getViews(children).map(getName).filter(Boolean).join(' ');

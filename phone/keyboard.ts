import { getViews } from './nativeViews';
import type { createViews, Node } from './views';

type Renderer = ReturnType<typeof createViews>['renderer'];

/** Gives the keyboard to the field that asks for it. A view that comes or goes around the field takes it away: the phone builds the field anew. */
export function addKeyboard(renderer: Renderer) {
  let tell: Parameters<Renderer['registerEventHandler']>[0] = () => undefined;
  let drawn: readonly Node[] = [];
  let owner: { readonly field: Node; readonly place: string | undefined } | undefined;

  const give = (field?: Node) => {
    if (owner) tell(owner.field.handle, 'topBlur', {});
    owner = field && { field, place: findPlace(drawn, field) };
    if (field) tell(field.handle, 'topFocus', {});
  };

  return {
    renderer: {
      ...renderer,
      registerEventHandler(handler: typeof tell) {
        tell = handler;
        renderer.registerEventHandler(handler);
      },
      completeRoot(root: number, set: readonly Node[]) {
        drawn = set;
        renderer.completeRoot(root, set);
        if (owner && findPlace(drawn, owner.field) !== owner.place) setTimeout(give);
      },
      dispatchCommand(field: Node, command: string) {
        if (command === 'focus') setTimeout(give, 0, field);
        if (command === 'blur' && owner?.field.tag === field.tag) setTimeout(give);
      },
    },
    /** The name of the field that has the keyboard. */
    getOwner: () => owner?.field.props.accessibilityLabel,
  };
}

/** The views around a field. */
function findPlace(nodes: readonly Node[], field: Node): string | undefined {
  for (const { tag, children } of getViews(nodes)) {
    const place = tag === field.tag ? '' : findPlace(children, field);
    if (place !== undefined) return `${tag} ${place}`;
  }
}

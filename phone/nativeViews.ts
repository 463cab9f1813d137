import type { Node } from './views';

const shape =
  /^(accessib(le|ilityElementsHidden|ilityViewIsModal)|backgroundColor|border\w*Width|boxShadow|elevation|focusable|nativeID|testID|transform|zIndex)$/;
const touch = /^on(Click|Move|Pointer|Responder|Start|Touch)/;

/** Decides as React Native's `ViewShadowNode.cpp`. */
const hasView = ({ name, props }: Node) =>
  name !== 'RCTView' ||
  props.collapsable === false ||
  (props.importantForAccessibility ?? 'auto') !== 'auto' ||
  (props.opacity ?? 1) !== 1 ||
  props.overflow === 'hidden' ||
  props.pointerEvents === 'none' ||
  Object.entries(props).some(([property, value]) => value && (shape.test(property) || touch.test(property)));

/** The phone's own views. An element that only arranges others has none: its children belong to the next view above. */
export const getViews = (nodes: readonly Node[]): readonly Node[] => nodes.flatMap((node) => (hasView(node) ? node : getViews(node.children)));

import { useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';

/** The shortest move that counts as dragging; anything shorter may be a tap. */
const SLOP = 6;

type Drag = {
  readonly canStart: () => boolean;
  /** Called with the distance that the finger has moved down. */
  readonly onMove: (distance: number) => void;
  /** Called when the finger is lifted; `speed` in points per millisecond, downwards. */
  readonly onEnd: (distance: number, speed: number) => void;
};

/** Handlers for a view that can be dragged down. */
export function useDragDown(drag: Drag) {
  const latest = useRef(drag);
  useEffect(() => {
    latest.current = drag;
  });
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => dy > SLOP && dy > Math.abs(dx) && latest.current.canStart(),
      onPanResponderMove: (_, { dy }) => latest.current.onMove(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => latest.current.onEnd(dy, vy),
      onPanResponderTerminate: () => latest.current.onEnd(0, 0),
    }),
  );
  return responder.panHandlers;
}

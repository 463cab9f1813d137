import { useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';

/** A shorter move may still be a tap. */
const SLOP = 6;

type Drag = {
  readonly canStart: () => boolean;
  /** How far the finger has pulled down. */
  readonly onMove: (distance: number) => void;
  /** The finger has gone; `speed` in points per millisecond, downwards. */
  readonly onEnd: (distance: number, speed: number) => void;
};

/** Handlers for a view that a finger can pull down. */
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

import type { Kind } from './nativeModules';

type Emit = (event: string, details: object) => void;
type Value = { readonly tag: number; now: number; isHeard: boolean };
/** `frames` has a share of the way for each sixtieth of a second. Springs have none: here they arrive at once. */
type Plan = { readonly frames?: readonly number[]; readonly toValue: number; readonly iterations: number };
type Motion = Plan & { readonly value: Value; readonly from: number; readonly start: number; readonly answer: (end: object) => void };

const FRAME = 1000 / 60;

/** The animations that the phone runs by itself. It tells the program how each has ended, and the values to which that listens. */
export function createAnimations(kind: Kind, emit: Emit) {
  const values = new Map<number, Value>();
  const motions = new Map<number, Motion>();
  let clock: NodeJS.Timeout | undefined;

  function move(value: Value, now: number) {
    value.now = now;
    if (value.isHeard) emit('onAnimatedValueUpdate', { tag: value.tag, value: now });
  }

  function end(id: number, finished: boolean) {
    const motion = motions.get(id);
    if (!motion) return;
    motions.delete(id);
    if (motions.size === 0) clearInterval(clock);
    setImmediate(motion.answer, { finished, value: motion.value.now, ...(kind === 'android' && { offset: 0 }) });
  }

  function draw() {
    for (const [id, { value, from, toValue, frames = [], iterations, start }] of motions) {
      const steps = frames.length - 1;
      const step = Math.round((Date.now() - start) / FRAME);
      const isOver = iterations >= 0 && step >= steps * iterations;
      move(value, from + (toValue - from) * ((isOver ? undefined : frames[step % steps]) ?? 1));
      if (isOver) end(id, true);
    }
  }

  const module = {
    createAnimatedNode(tag: number, { type, value = 0 }: { readonly type: string; readonly value?: number }) {
      if (type === 'value') values.set(tag, { tag, now: value, isHeard: false });
    },
    dropAnimatedNode: (tag: number) => void values.delete(tag),
    getValue: (tag: number, answer: (now?: number) => void) => void setImmediate(answer, values.get(tag)?.now),
    startListeningToAnimatedNodeValue: (tag: number) => void Object.assign(values.get(tag) ?? {}, { isHeard: true }),
    stopListeningToAnimatedNodeValue: (tag: number) => void Object.assign(values.get(tag) ?? {}, { isHeard: false }),
    setAnimatedNodeValue(tag: number, now: number) {
      for (const [id, { value }] of motions) if (value.tag === tag) end(id, false);
      const value = values.get(tag);
      if (value) move(value, now);
    },
    startAnimatingNode(id: number, tag: number, plan: Plan, answer: Motion['answer']) {
      const value = values.get(tag);
      if (!value) throw new Error(`There is no animated value ${tag}.`);
      if (motions.size === 0) clock = setInterval(draw, FRAME);
      motions.set(id, { ...plan, value, from: value.now, start: Date.now(), answer });
    },
    stopAnimation: (id: number) => end(id, false),
  };

  return {
    /** Each kind of phone has another name for this module. */
    modules: { NativeAnimatedModule: module, NativeAnimatedTurboModule: module },
    stop: () => clearInterval(clock),
  };
}

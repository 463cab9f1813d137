const waiting: (() => void)[] = [];
const sendMessage = () => window.postMessage(undefined, '/');

window.addEventListener('message', ({ source }) => {
  if (source === window) waiting.shift()?.();
});
// Firefox loses the messages that are under way when another page opens, and Back then shows this one again.
window.addEventListener('pageshow', () => waiting.forEach(sendMessage));

/**
 * Does the work in the browser’s next task. Repeated timers would be delayed more and more.
 * A `MessageChannel` would be closed for good when an iPhone ends the browser’s network process in the background.
 */
function setImmediate(work: () => void) {
  waiting.push(work);
  sendMessage();
}

// React uses this one if it is there before React loads. Otherwise it would use a `MessageChannel`, and stop drawing when that is closed.
Object.assign(globalThis, { setImmediate });

/** Ends the current task, so that the browser can respond to its user between two parts of a long job. */
export const yieldToUser = () => new Promise<void>(setImmediate);

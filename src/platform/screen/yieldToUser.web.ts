const waiting: (() => void)[] = [];
const sendMessage = () => window.postMessage(undefined, '/');

window.addEventListener('message', ({ source }) => {
  if (source === window) waiting.shift()?.();
});
// Firefox loses the messages that are under way when another page opens, and Back then shows this one again.
window.addEventListener('pageshow', () => waiting.forEach(sendMessage));

/**
 * Does the work in the browser’s next task. Repeated timers would be delayed more and more, and all that a `MessageChannel` still has to deliver
 * is lost when an iPhone ends the browser’s network process in the background.
 */
function setImmediate<Given extends unknown[]>(work: (...given: Given) => void, ...given: Given) {
  waiting.push(() => work(...given));
  sendMessage();
}

// React, which loads later, uses it under this name. With a `MessageChannel` of its own it would stop drawing after a return from the background.
Object.assign(globalThis, { setImmediate });

/** Ends the current task, so that the browser can respond to its user between two parts of a long job. */
export const yieldToUser = () => new Promise<void>((resolve) => setImmediate(resolve));

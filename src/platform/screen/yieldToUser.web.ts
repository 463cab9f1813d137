/** Ends the current task, so that the browser can respond to its user between two parts of a long job. Repeated timers would be delayed more and more. */
export const yieldToUser = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(undefined);
  });

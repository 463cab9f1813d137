/** Ends the task in hand: whoever has much to do lets the browser answer its user between two pieces. A timer would make it wait longer each time. */
export const yieldToUser = () =>
  new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(undefined);
  });

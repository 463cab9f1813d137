/** Keeps who waits for what a screen was opened for, each under an id that the screen is given. */
export function createWaiters<Answer>() {
  const waiting = new Map<string, (answer?: Answer) => void>();
  let lastId = 0;

  /** Only the first answer counts; nothing is one as well. */
  function answer(id = '', given?: Answer) {
    waiting.get(id)?.(given);
    waiting.delete(id);
  }

  return {
    answer,
    /** `open` opens the screen and tells whether it stands. */
    wait: (open: (id: string) => boolean) =>
      new Promise<Answer | undefined>((resolve) => {
        lastId += 1;
        const id = String(lastId);
        waiting.set(id, resolve);
        if (!open(id)) answer(id);
      }),
  };
}

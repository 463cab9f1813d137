/** For screens that return an answer: each waiting caller has an id, which the screen gets as a parameter. */
export function createWaiters<Answer>() {
  const waiting = new Map<string, (answer?: Answer) => void>();
  let lastId = 0;

  /** Only the first answer counts; it can be undefined. */
  function answer(id = '', given?: Answer) {
    waiting.get(id)?.(given);
    waiting.delete(id);
  }

  return {
    answer,
    /** `open` opens the screen and returns whether that worked. */
    wait: (open: (id: string) => boolean) =>
      new Promise<Answer | undefined>((resolve) => {
        lastId += 1;
        const id = String(lastId);
        waiting.set(id, resolve);
        if (!open(id)) answer(id);
      }),
  };
}

type Entry<Question, Answer> = { readonly id: number; readonly question: Question; readonly answer: (answer: Answer) => void };

/** Questions to the customer, which a view shows one after another. */
export function createQueue<Question, Answer>() {
  let entries: readonly Entry<Question, Answer>[] = [];
  let asked = 0;
  const listeners = new Set<() => void>();
  const change = (next: typeof entries) => {
    entries = next;
    for (const listener of listeners) listener();
  };

  return {
    ask: (question: Question) =>
      new Promise<Answer>((resolve) => {
        const entry: Entry<Question, Answer> = {
          id: ++asked,
          question,
          answer: (answer) => {
            change(entries.filter((other) => other !== entry));
            resolve(answer);
          },
        };
        change([...entries, entry]);
      }),
    getFirst: () => entries[0],
    find: (question: Question) => entries.find((entry) => entry.question === question),
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

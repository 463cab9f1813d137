import type { Action } from '@reduxjs/toolkit';

const LONGEST_LINE = 300;

/** Writes down what happens in a round, so that a failure can be understood. */
export function createTrail() {
  const lines: string[] = [];
  const write = (...words: unknown[]) => {
    const text = words.map((word) => (typeof word === 'string' ? word : JSON.stringify(word))).join(' ');
    lines.push(`${new Date().toISOString().slice(11, 23)} ${text.slice(0, LONGEST_LINE)}`);
  };
  return {
    write,
    restart: () => void lines.splice(0),
    read: () => lines.join('\n'),

    /** Follows the actions of an app, or its steps from screen to screen. */
    follow<Followed extends Action>(actions: Followed[], listener?: (action: Followed) => void) {
      const add = actions.push.bind(actions);
      actions.push = (...added) => {
        for (const { type, ...action } of added) write(type, action);
        if (listener) added.forEach(listener);
        return add(...added);
      };
    },

    async followRequest(address: string, method = 'GET', answer: Promise<Response>) {
      const path = new URL(address).pathname;
      write('→', method, path);
      await answer.then(
        ({ status }) => write('←', status, method, path),
        () => write('←', 'nothing', method, path),
      );
    },
  };
}

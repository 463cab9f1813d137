import type { InLanguage } from './language';

/** Thrown by a route to answer with an error status, in the form that the app expects. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string | number,
    readonly text: string | InLanguage,
    readonly parameter?: string,
  ) {
    super(typeof text === 'string' ? text : text.$en);
  }

  get body() {
    const { code, text: message, parameter } = this;
    return { message, code, errors: [{ code, message, ...(parameter && { parameter }) }] };
  }
}

export function refuse(status: number, text: string | InLanguage, code: string | number = status, parameter?: string): never {
  throw new Refusal(status, code, text, parameter);
}

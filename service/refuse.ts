/** Thrown by a route to answer with an error status, in the one form that the app reads. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string | number,
    message: string,
    readonly parameter?: string,
  ) {
    super(message);
  }

  get body() {
    const { code, message, parameter } = this;
    return { message, code, errors: [{ code, message, ...(parameter && { parameter }) }] };
  }
}

export function refuse(status: number, message: string, code: string | number = status, parameter?: string): never {
  throw new Refusal(status, code, message, parameter);
}

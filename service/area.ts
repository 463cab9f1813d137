import type { FastifyInstance } from 'fastify';

type Label = { readonly label: string; readonly hint?: string };

/** What an area puts on the desk: switches over fields of its own state, and buttons. */
export type Control<Field extends string = string> =
  | (Label & { readonly kind: 'toggle' | 'number' | 'text' | 'json'; readonly field: Field })
  | (Label & { readonly kind: 'choice'; readonly field: Field; readonly options: readonly string[] })
  | (Label & { readonly kind: 'button'; readonly id: string; press(): unknown });

type Definition<State extends object> = {
  readonly name: string;
  /** The state that the area starts from; made anew at every reset. */
  seed(): State;
  /** Routes below /v3. */
  routes(api: FastifyInstance): void;
  readonly desk?: readonly Control<keyof State & string>[];
  /** Called when somebody at the desk has changed a field. */
  onDeskChange?(field: string): void;
};

/** One subject of the service. Other areas read and change it through `state`. */
export type Area<State extends object = object> = Omit<Definition<State>, 'desk'> & {
  readonly desk?: readonly Control[];
  readonly state: State;
  reset(): void;
};

export function defineArea<State extends object>(definition: Definition<State>): Area<State> {
  let state = definition.seed();
  return {
    ...definition,
    get state() {
      return state;
    },
    reset() {
      state = definition.seed();
    },
  };
}

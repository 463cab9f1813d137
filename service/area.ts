import type { FastifyInstance } from 'fastify';
import { emoji } from './pictures/pictures';

/** The groups on the desk, in the order in which they are usually needed. */
export const deskGroups = {
  start: { name: 'Start here', picture: emoji('👋') },
  orders: { name: 'Orders and riders', picture: emoji('🛵') },
  parcels: { name: 'Parcels', picture: emoji('📦') },
  friends: { name: 'Friends', picture: emoji('😻') },
  paying: { name: 'Paying', picture: emoji('💳') },
  coupons: { name: 'Coupons and coins', picture: emoji('🎁') },
  messages: { name: 'Messages', picture: emoji('💌') },
  trouble: { name: 'Something goes wrong', picture: emoji('🌩️') },
  configuration: { name: 'Configuration', picture: emoji('⚙️') },
} as const;
type DeskGroup = keyof typeof deskGroups;

type Label = { readonly label: string; readonly hint?: string };

/**
 * The controls of an area on the desk: settings for fields of its state, and buttons.
 * A choice, text or record directly before buttons is their input, and is drawn together with them.
 */
export type Control<Field extends string = string> =
  | (Label & { readonly kind: 'toggle' | 'number' | 'text' | 'json'; readonly field: Field })
  /** Options that need an explanation are a record with a text for each. */
  | (Label & { readonly kind: 'choice'; readonly field: Field; readonly options: readonly string[] | Readonly<Record<string, string>> })
  /** If `press` returns a text, it is shown beside the button instead of "Done". */
  | (Label & { readonly kind: 'button'; readonly id: string; press(): unknown });

type Definition<State extends object> = {
  readonly name: string;
  /** Creates the initial state; called again for each reset. */
  seed(): State;
  /** Routes below /v3. */
  routes(api: FastifyInstance): void;
  /** What a person at the desk can change or do here, by group. */
  readonly desk?: { readonly [Group in DeskGroup]?: readonly Control<keyof State & string>[] };
  onDeskChange?(field: string): void;
};

/** An area of the service. Other areas read and change it through `state`. */
export type Area<State extends object = object> = Omit<Definition<State>, 'desk'> & {
  readonly desk: readonly (Control & { readonly group: DeskGroup })[];
  readonly state: State;
  reset(): void;
};

export function defineArea<State extends object>(definition: Definition<State>): Area<State> {
  let state = definition.seed();
  const groups = Object.entries(definition.desk ?? {}) as [DeskGroup, readonly Control[]][];
  return {
    ...definition,
    desk: groups.flatMap(([group, controls]) => controls.map((control) => ({ ...control, group }))),
    get state() {
      return state;
    },
    reset() {
      state = definition.seed();
    },
  };
}

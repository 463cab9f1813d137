import type { FastifyInstance } from 'fastify';
import { refuse } from './refuse';

type Kind = { readonly name: string; isOne(value: unknown): boolean };

const text: Kind = { name: 'a text', isOne: (value) => typeof value === 'string' };
const number: Kind = { name: 'a number', isOne: (value) => typeof value === 'number' };
/** A query with one entry has a text, one with several a list. */
const texts: Kind = { name: 'one or more texts', isOne: (value) => [value].flat().every(text.isOne) };
const record: Kind = { name: 'a record', isOne: (value) => typeof value === 'object' && value !== null && !Array.isArray(value) };
const recordWith = (field: string): Kind => ({
  name: `a record with ${field}`,
  isOne: (value) => record.isOne(value) && field in (value as object),
});
const listOf = ({ name, isOne }: Kind): Kind => ({
  name: `a list, each entry ${name}`,
  isOne: (value) => Array.isArray(value) && value.every(isOne),
});

/** A name means the same in all requests, at any depth. Fields that the routes check themselves aren't here. */
const kinds = new Map<string, Kind>(
  Object.entries({
    phone: text,
    email: text,
    fbId: text,
    appleId: text,
    password: text,
    id: text,
    keyword: text,
    prefix: text,
    type: text,
    dishesIdsOrdered: text,
    infoSharing: record,
    payment: record,
    coupon: record,
    sender: record,
    recipient: record,
    dishes: listOf(recordWith('options')),
    options: listOf(recordWith('items')),
    items: listOf(record),
    groupUserDish: listOf(record),
    referenceIds: listOf(record),
    code: texts,
    merchantIds: texts,
    messageIds: listOf(text),
    selectedSurcharges: listOf(text),
    toLocation: listOf(number),
    location: listOf(number),
  }),
);

/** Refuses requests whose fields are of another kind than the routes expect. What vendors are told has names of its own. */
export function checkFields(api: FastifyInstance) {
  api.addHook('preHandler', async ({ routeOptions, query, body }) => {
    if (routeOptions.url?.startsWith('/v3/vendors/')) return;
    const rest = [query, body];
    for (const one of rest) {
      if (typeof one !== 'object' || one === null) continue;
      for (const [name, value] of Object.entries(one)) {
        const kind = kinds.get(name);
        if (kind && value !== undefined && !kind.isOne(value)) refuse(400, `${name} has to be ${kind.name}.`, 400, name);
        rest.push(value);
      }
    }
  });
}

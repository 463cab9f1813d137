import type { FastifyInstance } from 'fastify';
import { refuse } from './refuse';

type Check = (value: unknown) => boolean;

const isText: Check = (value) => typeof value === 'string';
const isNumber: Check = (value) => typeof value === 'number';
const isRecord: Check = (value) => typeof value === 'object' && value !== null && !Array.isArray(value);
const isRecordWith =
  (field: string): Check =>
  (value) =>
    isRecord(value) && field in (value as object);
const isListOf =
  (isOne: Check): Check =>
  (value) =>
    Array.isArray(value) && value.every(isOne);
/** A query with one entry has a text, one with several a list. */
const isOneOrMoreTexts: Check = (value) => [value].flat().every(isText);

/** A name means the same in all requests, at any depth. Fields that the routes check themselves aren't here. */
const checks = new Map<string, Check>(
  Object.entries({
    phone: isText,
    email: isText,
    fbId: isText,
    appleId: isText,
    password: isText,
    id: isText,
    keyword: isText,
    prefix: isText,
    type: isText,
    dishesIdsOrdered: isText,
    code: isOneOrMoreTexts,
    merchantIds: isOneOrMoreTexts,
    messageIds: isListOf(isText),
    selectedSurcharges: isListOf(isText),
    toLocation: isListOf(isNumber),
    location: isListOf(isNumber),
    infoSharing: isRecord,
    payment: isRecord,
    coupon: isRecord,
    sender: isRecord,
    recipient: isRecord,
    items: isListOf(isRecord),
    groupUserDish: isListOf(isRecord),
    referenceIds: isListOf(isRecord),
    dishes: isListOf(isRecordWith('options')),
    options: isListOf(isRecordWith('items')),
  }),
);

/** What vendors and advertisers are told has names of its own. */
const others = ['/v3/vendors/', '/v3/native-ads'];

/** Refuses requests whose fields are of another kind than the routes expect. */
export function checkFields(api: FastifyInstance) {
  api.addHook('preHandler', async ({ routeOptions, query, body }) => {
    if (others.some((path) => routeOptions.url?.startsWith(path))) return;
    const records = [query, body];
    // What lies in a record is checked after it.
    for (const record of records) {
      if (typeof record !== 'object' || record === null) continue;
      for (const [name, value] of Object.entries(record)) {
        if (value !== undefined && checks.get(name)?.(value) === false)
          refuse(400, `service/fieldKinds.ts expects another value for ${name}.`, 400, name);
        records.push(value);
      }
    }
  });
}

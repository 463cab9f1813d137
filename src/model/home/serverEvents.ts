import type { ServerEvents } from '@/model/home/serverView';

/** The value at a path like "properties.merchantId" or "docs.0.id". */
const read = (record: object, path: string) =>
  path
    .split('.')
    .reduce<unknown>((value, key) => (value === null || value === undefined ? undefined : (value as Record<string, unknown>)[key]), record);

/** A property may name a field of the record that carries the events. */
function fill(value: unknown, record: object) {
  const path = String(value ?? '').replace(/[{}]/g, '');
  return read(record, path) ?? (path === value ? value : null);
}

/** What the service wants to be told, with the values of the record that carries it. */
export function transformEvents(record: { readonly events?: ServerEvents }): ServerEvents | undefined {
  if (!record.events) return undefined;
  const fillAll = (properties: object) => Object.fromEntries(Object.entries(properties).map(([name, value]) => [name, fill(value, record)]));
  return Object.fromEntries(
    Object.entries(record.events).map(([trigger, events]) => [
      trigger,
      events.map((event) => (event.properties ? { ...event, properties: fillAll(event.properties) } : event)),
    ]),
  );
}

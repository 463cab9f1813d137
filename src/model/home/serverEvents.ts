import type { ServerEvents } from '@/model/home/serverView';

/** Reads the value at a path such as "properties.merchantId" or "docs.0.id". */
const read = (record: object, path: string) =>
  path
    .split('.')
    .reduce<unknown>((value, key) => (value === null || value === undefined ? undefined : (value as Record<string, unknown>)[key]), record);

/** A property can be a placeholder for a field of the record with the events. */
function fill(value: unknown, record: object) {
  const path = String(value ?? '').replace(/[{}]/g, '');
  return read(record, path) ?? (path === value ? value : null);
}

/** The events that the service wants, filled in with the values of their record. */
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

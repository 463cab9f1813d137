/** Removes fields and list entries that are null, at any depth. It changes the value itself, which must be freshly parsed. */
export function withoutNulls<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    const entries = value.filter((entry) => entry !== null);
    if (entries.length < value.length) value.splice(0, value.length, ...entries);
    for (const entry of entries) withoutNulls(entry);
  } else if (typeof value === 'object' && value !== null) {
    for (const [name, field] of Object.entries(value)) {
      if (field === null) delete (value as Record<string, unknown>)[name];
      else withoutNulls(field);
    }
  }
  return value;
}

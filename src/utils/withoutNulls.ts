/** Removes fields and list entries that are null, at any depth. It changes the value itself, which must be freshly parsed. */
export function withoutNulls<Value>(value: Value): Value {
  // Most values of a long menu are texts and numbers, so these need no call of their own.
  if (Array.isArray(value)) {
    if (value.includes(null)) value.splice(0, value.length, ...value.filter((entry) => entry !== null));
    for (const entry of value) if (typeof entry === 'object') withoutNulls(entry);
  } else if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    for (const name of Object.keys(record)) {
      const field = record[name];
      if (field === null) delete record[name];
      else if (typeof field === 'object') withoutNulls(field);
    }
  }
  return value;
}

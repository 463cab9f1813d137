/** Remembers the result for each record, as long as the record exists. */
export function perRecord<Source extends object, Result>(work: (record: Source) => Result) {
  const results = new WeakMap<Source, { readonly result: Result }>();
  return (record: Source): Result => {
    const known = results.get(record) ?? { result: work(record) };
    results.set(record, known);
    return known.result;
  };
}

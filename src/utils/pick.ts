export const pick = <Source extends object, Field extends keyof Source>(record: Source, fields: readonly Field[]) =>
  Object.fromEntries(fields.map((field) => [field, record[field]])) as Pick<Source, Field>;

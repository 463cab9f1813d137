/** What is bought costs what its customer was shown, for this long, even if prices change. In milliseconds. */
const QUOTE_LIFE = 10 * 60 * 1000;

/** The prices that customers were shown, each by a text with everything that affects it. */
export function createQuotes<Priced>() {
  const quotes = new Map<string, { readonly priced: Priced; readonly endsAt: number }>();
  return {
    keep(key: string, priced: Priced) {
      for (const [old, { endsAt }] of quotes) if (endsAt <= Date.now()) quotes.delete(old);
      quotes.set(key, { priced, endsAt: Date.now() + QUOTE_LIFE });
    },
    find(key: string) {
      const { priced, endsAt = 0 } = quotes.get(key) ?? {};
      return endsAt > Date.now() ? priced : undefined;
    },
  };
}

export type Quotes<Priced> = ReturnType<typeof createQuotes<Priced>>;

type Limits = { readonly minimum: number; readonly maximum: number };

/** Suggests amounts that the customer may have meant: the typed one with fewer or more zeros. */
export function suggestTips(amount: number, { minimum, maximum }: Limits) {
  if (amount <= 0) return [];
  const larger = [amount * 10, amount * 100, amount * 1000].filter((tip) => tip <= maximum);
  if (larger.length === 3) return larger;
  const smaller = [amount / 100, amount / 10].filter((tip) => Number.isInteger(tip) && tip >= minimum);
  return [...smaller, ...larger];
}

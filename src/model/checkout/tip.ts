type Limits = { readonly minimum: number; readonly maximum: number };

/** Amounts that the customer may have meant: with fewer or more noughts than were typed. */
export function suggestTips(amount: number, { minimum, maximum }: Limits) {
  if (amount <= 0) return [];
  const larger = [amount * 10, amount * 100, amount * 1000].filter((tip) => tip <= maximum);
  if (larger.length === 3) return larger;
  const smaller = [amount / 100, amount / 10].filter((tip) => Number.isInteger(tip) && tip >= minimum);
  return [...smaller, ...larger];
}

type Units = { readonly id: string; readonly quantity: number };
type Entry = Units & { readonly mayBeOrdered?: boolean };

const count = (units: readonly Units[], dishId: string) => units.reduce((sum, { id, quantity }) => (id === dishId ? sum + quantity : sum), 0);

/** Keeps account of what a customer has put into baskets: each dish must lie there or be ordered, and no other. */
export function createDishBook() {
  /** By merchant. What was taken out again has a negative quantity. */
  const entries = new Map<string, readonly Entry[]>();
  const doubtful = new Set<string>();

  const put = (merchantId: string, added: readonly Entry[]) => entries.set(merchantId, [...(entries.get(merchantId) ?? []), ...added]);
  return {
    put,

    /** An earlier press can still order these dishes. */
    takeOut: (merchantId: string, units: readonly Units[], mayBeOrdered: boolean) =>
      put(
        merchantId,
        units.map(({ id, quantity }) => ({ id, quantity: -quantity, mayBeOrdered })),
      ),

    /** Changes of this basket may be lost: it isn't checked next time. */
    doubt: (merchantId: string) => void doubtful.add(merchantId),

    /** Compares the basket with what was chosen and ordered since the last time. What was ordered and cancelled may lie there again. */
    check(merchantId: string, basket: readonly Units[], ordered: readonly Units[], cancelled: readonly Units[]) {
      const chosen = entries.get(merchantId) ?? [];
      entries.set(merchantId, basket);
      if (doubtful.delete(merchantId)) return [];
      const takenLate = chosen.filter(({ mayBeOrdered }) => mayBeOrdered);
      return [...new Set([...chosen, ...basket, ...ordered].map(({ id }) => id))].flatMap((id) => {
        const [wanted, held, bought] = [count(chosen, id), count(basket, id), count(ordered, id)];
        const most = wanted - count(takenLate, id);
        const isRight = held <= wanted && held + bought <= most && held + bought + count(cancelled, id) >= wanted;
        return isRight ? [] : [`${id}: ${wanted} were wanted, ${bought} are ordered, and ${held} lie in the basket`];
      });
    },
  };
}

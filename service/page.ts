/** One page of a list, counted from 1. */
export function toPage<Doc>(docs: readonly Doc[], page = 1, limit = 10) {
  const start = (Math.max(1, Math.trunc(page) || 1) - 1) * limit;
  return { docs: docs.slice(start, start + limit), page: start / limit + 1, pages: Math.ceil(docs.length / limit), total: docs.length };
}

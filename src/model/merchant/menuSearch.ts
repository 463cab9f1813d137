import Fuse from 'fuse.js';
import { getMenu, IMerchantDishTypes, type MenuGroup } from '@/model/merchant/menu';
import type { MerchantRecord } from '@/model/merchant/merchant';
import { perRecord } from '@/utils/perRecord';
import { fold } from '@/utils/text';

const THRESHOLD = 0.3;

/** Prepared once for each answer of the service, not for each typed letter. */
const getIndex = perRecord((merchant: MerchantRecord) => {
  const entries = getMenu(merchant).dishes.map(({ id, name, description }) => ({ id, name: fold(name), description: fold(description ?? '') }));
  const longest = Math.max(100, ...entries.map(({ name, description }) => Math.max(name.length, description.length)));
  return new Fuse(entries, { keys: ['name', 'description'], threshold: THRESHOLD, distance: longest / THRESHOLD });
});

/**
 * Finds dishes by a text, and returns them in their groups, best match first.
 * Accents and small typing errors are ignored: "pho bo" and "phu bo" find "Phở bò".
 */
export function searchMenu(merchant: MerchantRecord, text: string): readonly MenuGroup[] {
  const ranks = new Map(
    getIndex(merchant)
      .search(fold(text))
      .map(({ item }, rank) => [item.id, rank]),
  );
  const getRank = ({ id }: { id: string }) => ranks.get(id) ?? 0;
  return getMenu(merchant)
    .groups.filter(({ type }) => type !== IMerchantDishTypes.recommended)
    .map((group) => ({ ...group, data: group.data.filter(({ id }) => ranks.has(id)).sort((one, other) => getRank(one) - getRank(other)) }))
    .filter(({ data }) => data.length > 0);
}

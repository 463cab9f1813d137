/*
 * Gathers the sketches of all categories into one list and turns them into merchants on the first
 * call, followed by the branches of one chain. The result is kept in a module variable, so later
 * calls return the very same array. Branches are made apart from the sketches, since they differ
 * only in id, name and address and share one menu.
 */
import { bread } from './bread';
import { createMerchant, type ServiceMerchant } from './createMerchant';
import { drinks } from './drinks';
import { feasts } from './feasts';
import { kessa } from './kessa';
import { moments } from './moments';
import { noodles } from './noodles';
import { rice } from './rice';
import { branchAddresses, brand, furtherShops, shops } from './shops';
import { snacks } from './snacks';
import { thousand } from './thousand';
import { world } from './world';

/**
 * The order matters: map passes each place as the second argument of createMerchant, so a sketch
 * put in early shifts the index of all that follow. thousand is a single sketch and therefore
 * isn't spread.
 */
const sketches = [
  ...noodles,
  ...rice,
  ...bread,
  ...drinks,
  ...snacks,
  ...feasts,
  ...world,
  ...moments,
  ...shops,
  thousand,
  ...furtherShops,
  ...kessa,
];

/**
 * Undefined until the first call has succeeded. If createMerchant throws, nothing is stored, and
 * the next call starts over.
 */
let merchants: readonly ServiceMerchant[] | undefined;

/** All merchants of the city. They never change, so a reset doesn't create them again. */
export function seedMerchants() {
  // Callers share this array and its merchants, so a change made to one of them would last through
  // a reset. Branches come after every sketch.
  merchants ??= [...sketches.map(createMerchant), ...createBranches()];
  return merchants;
}

/**
 * Makes one merchant per branch address, all tied together by the brand's id as groupId.
 */
function createBranches() {
  // Serves only as the source of the shared menu and isn't returned itself. Its index is the first
  // one free after the sketches, and the branches use the same number. The empty address only
  // stands in when there are no branches, and then the result is empty too.
  const first = createMerchant({ ...brand, address: branchAddresses[0] ?? '' }, sketches.length);
  return branchAddresses.map((address, index) => {
    // The same objects go into each branch, replacing those that createMerchant made for it, so
    // dishes, sections and discounts are identical across the chain. Changing them in one branch
    // would change them in all.
    const { dishes, sections, discounts } = first;
    // Drops the house number, so that "15 Trần Bạch Đằng" would give "Trần Bạch Đằng" for the
    // branch name. A number with a letter, such as "12A", doesn't match and would stay.
    const street = address.replace(/^\d+ /, '');
    // Branch ids count from 1 in the order of the addresses, so a new address belongs at the end
    // if the existing ids are to stay the same.
    const branch = createMerchant({ ...brand, id: `${brand.id}-${index + 1}`, name: `${brand.name} - ${street}`, address }, sketches.length);
    return { ...branch, dishes, sections, discounts, groupId: brand.id };
  });
}

/** Groups of a menu that are no section of the merchant's own. */
export const IMerchantDishTypes = {
  /** The dishes without a known section. */
  others: 'Others',
  /** The featured ones. */
  recommended: 'recommended',
} as const;
export type IMerchantDishTypes = (typeof IMerchantDishTypes)[keyof typeof IMerchantDishTypes];

/** The address of a dish's picture; nothing when it has none that can be loaded. */
export const getDishImageUrl = (address = '') => (address.startsWith('http') ? address : '');

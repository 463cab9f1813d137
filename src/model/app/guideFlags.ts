/** Guides that are shown until the customer has seen them once. */
export const TooltipFlagsType = {
  favoriteMerchant: 'favoriteMerchant',
  trackingRiderLocation: 'trackingRiderLocation',
  subHomeSearch: 'subHomeSearch',
  selfPickup: 'selfPickup',
} as const;
export type TooltipFlagsType = (typeof TooltipFlagsType)[keyof typeof TooltipFlagsType];

export const HintFlagEnum = { SAVED_CART: 'SAVED_CART' } as const;
export type HintFlagEnum = (typeof HintFlagEnum)[keyof typeof HintFlagEnum];

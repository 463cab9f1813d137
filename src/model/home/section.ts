/** The kinds of sections on home and on the home of the in-house store. */
export const HomeSectionType = {
  banner: 'bannerSection',
  subbanner: 'subBannerSection',
  subservice: 'subserviceSection',
  icon: 'iconSection',
  collection: 'collectionSection',
  promotion: 'promotion',
  reorder: 'reorderSection',
  favorite: 'favoriteSection',
  merchant: 'merchantSection',
  flashSale: 'flashSaleSection',
  event: 'eventSection',
  foodfeed: 'foodFeedSection',
  eventHub: 'eventHubSection',
} as const;
export type HomeSectionType = (typeof HomeSectionType)[keyof typeof HomeSectionType];

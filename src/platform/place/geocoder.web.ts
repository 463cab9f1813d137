/** Browsers have no geocoder of their own. */
export { reverseGeocodeCoordinate as getAddress } from '@/platform/vendors/places';

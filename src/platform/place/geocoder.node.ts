/** Node has no geocoder of its own. */
export { reverseGeocodeCoordinate as getAddress } from '@/platform/vendors/places';

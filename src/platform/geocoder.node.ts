/** Node knows no places itself. */
export { reverseGeocodeCoordinate as getAddress } from '@/platform/vendors/places';

/** In a browser partners only have pages. */
export { openOutside as openPartner } from './links';

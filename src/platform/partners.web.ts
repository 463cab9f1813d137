/** A browser knows a partner by its page. */
export { openOutside as openPartner } from './links';

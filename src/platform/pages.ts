import { build } from './build';

const site = build.siteUrl || `${build.apiUrl.replace('//localhost', `//pages.${build.webDomain}`)}/pages`;

/** Pages of the service's public web site. */
export const INTRO_PAGE_URL = `${site}/about`;
export const MERCHANT_PAGE_URL = `${site}/merchants`;
export const RIDER_PAGE_URL = `${site}/riders`;

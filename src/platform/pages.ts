import { build } from './build';

const site = build.siteUrl || `${build.apiUrl.replace('//localhost', `//pages.${build.webDomain}`)}/pages`;

/** The address of a page of the service's public website. */
export const getPageUrl = (name: string) => `${site}/${name}`;

export const getHelpUrl = (language: string) => (build.helpUrl ? `${build.helpUrl}/${language}/` : getPageUrl(`help?language=${language}`));

export const INTRO_PAGE_URL = getPageUrl('about');
export const MERCHANT_PAGE_URL = getPageUrl('merchants');
export const RIDER_PAGE_URL = getPageUrl('riders');
/** Shown for a shared group order whose merchant has no picture. */
export const GROUP_ORDER_PICTURE_URL = getPageUrl('group-order.webp');

import { AnalyticsTarget, type EventProperties } from '@/model/app/analytics';
import { selectGroupOrderDeepLinkValue } from '@/model/groupOrder/deepLink';
import { build } from '@/platform/build';
import { getDeviceUniqueId } from '@/platform/device';
import { afterFirstScreen } from '@/platform/firstScreen';
import { onVendorEvent } from '@/platform/vendorEvents';
import { askVendor } from './askVendor';
import { callVendor } from './callVendor';

const { APPSFLYER } = AnalyticsTarget;

type LinkData = { readonly deep_link_value?: string; readonly af_channel?: string; readonly [parameter: string]: string | undefined };

/** A link that the attribution service has followed for the app. A deferred one led to the store first. */
type AttributionLink = { readonly isDeferred: boolean; readonly data: LinkData };

type Listeners = {
  /** How this phone came to the app. */
  readonly onConversion: (data: EventProperties) => void;
  readonly onDeepLink: (data: LinkData) => void;
  /** Opens the link that lay inside. */
  readonly openLink: (link: { readonly url: string; readonly isDeferred: boolean }) => void;
};

/** Starts the attribution service; returns what ends it. Its failures stay its own. */
export function initSdk({ onConversion, onDeepLink, openLink }: Listeners) {
  function follow({ isDeferred, data }: AttributionLink) {
    onDeepLink(data);
    const url = data.af_channel === 'groupOrder' ? selectGroupOrderDeepLinkValue(data) : data.deep_link_value;
    if (url) openLink({ url, isDeferred });
  }
  const stopConversion = onVendorEvent('installConversion', onConversion);
  const stopLinks = onVendorEvent('attributionLink', follow);
  void start(onConversion, follow);
  return () => {
    stopConversion();
    stopLinks();
  };
}

type Start = { readonly conversion: EventProperties | null; readonly link: AttributionLink | null };

async function start(onConversion: Listeners['onConversion'], follow: (link: AttributionLink) => void) {
  await afterFirstScreen;
  try {
    const { conversion, link } = await askVendor<Start>('attribution', { deviceId: await getDeviceUniqueId() });
    if (conversion) onConversion(conversion);
    if (link) follow(link);
  } catch {
    // Without an answer this start counts as one from the home screen.
  }
}

export const logEvent = (name: string, properties: EventProperties) => callVendor(APPSFLYER, 'logEvent', name, properties);
export const setCustomerUserId = (id?: string) => callVendor(APPSFLYER, 'setCustomerUserId', id);
export const setUserEmails = (email: string) => callVendor(APPSFLYER, 'setUserEmails', { emails: [email], emailsCryptType: 0 });
export const sendPushNotificationData = (data: EventProperties = {}) => callVendor(APPSFLYER, 'sendPushNotificationData', data);

/** The attribution service's own number of this phone. */
export const getUID = getDeviceUniqueId;

const hostOf = (address: string) => {
  try {
    return new URL(address).hostname;
  } catch {
    return '';
  }
};

/** Where the service's own short links begin. */
const getShortLinkBase = () => build.shortLinkUrl || `${build.apiUrl}/s/`;

/** Whether a link is the attribution service's to follow. */
export function isOneLink(url = '') {
  const host = hostOf(url);
  const domain = build.shortLinkDomain || hostOf(getShortLinkBase());
  return host === domain || host.endsWith(`.${domain}`) || /[?&]af_deeplink=true(&|#|$)/.test(url);
}

export const checkValidShortLink = (link = '') =>
  link !== '' && link.length <= 50 && link.startsWith(getShortLinkBase()) && link.includes(build.shortLinkTemplate);

type ShortLinkRequest = {
  readonly channel: string;
  readonly campaign?: string;
  readonly customerID?: string;
  /** What the link carries, and how it looks where it is shared. */
  readonly userParams: Readonly<Record<string, string>>;
};

/** A short link that leads into the app, through the store where it isn't installed. */
export async function generateReferralLink(request: ShortLinkRequest) {
  const { id } = await askVendor<{ readonly id: string }>('short-links', request);
  return `${getShortLinkBase()}${build.shortLinkTemplate}/${id}`;
}

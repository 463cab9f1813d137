import { AnalyticsTarget, type EventProperties } from '@/model/app/analytics';
import { selectGroupOrderDeepLinkValue } from '@/model/groupOrder/deepLink';
import { build } from '@/platform/build';
import { getDeviceUniqueId } from '@/platform/device/device';
import { afterFirstScreen } from '@/platform/screen/firstScreen';
import { onVendorEvent } from '@/platform/vendors/vendorEvents';
import { askVendor } from './askVendor';
import { callVendor } from './callVendor';

const { APPSFLYER } = AnalyticsTarget;

type LinkData = { readonly deep_link_value?: string; readonly af_channel?: string; readonly [parameter: string]: string | undefined };

/** A link that the attribution service has resolved. A deferred one led through the app store. */
export type AttributionLink = { readonly isDeferred: boolean; readonly data: LinkData };

type Listeners = {
  /** Reports how this phone came to the app. */
  readonly onConversion: (data: EventProperties) => void;
  readonly onDeepLink: (link: AttributionLink) => void;
  /** Opens the app's link inside it. */
  readonly openLink: (link: { readonly url: string; readonly isDeferred: boolean }) => void;
};

/** Asks how this phone came to the app. */
let ask = async () => true;
/** Whether the last question got an answer. */
let answered = ask();

/** Starts the attribution service; returns a function that stops it. Its failures are ignored. */
export function initSdk({ onConversion, onDeepLink, openLink }: Listeners) {
  function follow(link: AttributionLink) {
    const { isDeferred, data } = link;
    onDeepLink(link);
    const url = data.af_channel === 'groupOrder' ? selectGroupOrderDeepLinkValue(data) : data.deep_link_value;
    if (url) openLink({ url, isDeferred });
  }
  const stopConversion = onVendorEvent('installConversion', onConversion);
  const stopLinks = onVendorEvent('attributionLink', follow);
  ask = () => start(onConversion, follow);
  answered = ask();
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
    return true;
  } catch {
    // Without an answer this counts as a start from the home screen.
    return false;
  }
}

/** Waits until `onConversion` has heard how this phone came to the app. After a failed request this asks once more. */
export async function waitForConversion() {
  answered = answered.then((isAnswered) => isAnswered || ask());
  await answered;
}

export const logEvent = (name: string, properties: EventProperties) => callVendor(APPSFLYER, 'logEvent', name, properties);
export const setCustomerUserId = (id?: string) => callVendor(APPSFLYER, 'setCustomerUserId', id);
export const setUserEmails = (email: string) => callVendor(APPSFLYER, 'setUserEmails', { emails: [email], emailsCryptType: 0 });
export const sendPushNotificationData = (data: EventProperties = {}) => callVendor(APPSFLYER, 'sendPushNotificationData', data);

/** The attribution service's id of this phone. */
export const getUID = getDeviceUniqueId;

const hostOf = (address: string) => {
  try {
    return new URL(address).hostname;
  } catch {
    return '';
  }
};

/** The address with which the service's own short links begin. */
const getShortLinkBase = () => build.shortLinkUrl || `${build.apiUrl}/s/`;

/** Whether the attribution service has to resolve the link. */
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
  /** The data in the link, and its preview where it is shared. */
  readonly userParams: Readonly<Record<string, string>>;
};

/** Creates a short link into the app, which leads through the store if the app isn't installed. */
export async function generateReferralLink(request: ShortLinkRequest) {
  const { id } = await askVendor<{ readonly id: string }>('short-links', request);
  return `${getShortLinkBase()}${build.shortLinkTemplate}/${id}`;
}

import { AnalyticsTarget, type EventProperties } from '@/model/app/analytics';
import { selectGroupOrderDeepLinkValue } from '@/model/groupOrder/deepLink';
import { askVendor } from './askVendor';
import { build } from './build';
import { getDeviceUniqueId } from './device';
import { onOutside } from './outside';
import { callVendor } from './vendors';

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
  const stopConversion = onOutside('installConversion', onConversion);
  const stopLinks = onOutside('attributionLink', follow);
  void start(onConversion, follow);
  return () => {
    stopConversion();
    stopLinks();
  };
}

type Start = { readonly conversion: EventProperties | null; readonly link: AttributionLink | null };

async function start(onConversion: Listeners['onConversion'], follow: (link: AttributionLink) => void) {
  if (build.environment !== 'development') return;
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

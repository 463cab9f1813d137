import type { ReferenceId } from '@/model/account/session';
import { AnalyticsTarget, type EventProperties } from '@/model/app/analytics';
import type { Coordinates } from '@/model/coordinates';
import { build } from '@/platform/build';
import { getDeviceUniqueId } from '@/platform/device';
import { findInstalledApps } from '@/platform/installedApps';
import { isAndroid } from '@/utils/system';
import { withoutSecrets } from '@/utils/withoutSecrets';
import { logEvent, setCustomerUserId, setUserEmails } from './attribution';
import { callVendor } from './callVendor';
import { setSentryUser } from './sentry';

const { AMPLITUDE, APPSFLYER, BRAZE, FACEBOOK, FIREBASE } = AnalyticsTarget;

/** What analytics reads of the store; handed over once, at start-up. */
type Connection = {
  readonly getInstallConversionData: () => EventProperties | null;
  /** The apps to look for, as the service lists them. */
  readonly getCloneAppPackages: () => readonly string[];
};

let connection: Connection = { getInstallConversionData: () => null, getCloneAppPackages: () => [] };

export function connectAnalytics(to: Connection) {
  connection = to;
}

/** Facebook's kit wants to be started before it hears of anything. */
export const startFacebook = () => callVendor(FACEBOOK, 'initializeSDK');

/** What the marketing service may hear. */
export const braze = { isIgnored: true, ignoresAnonymous: true, logsNavigation: true };

export function setEnableIgnoreAnonymousBrazeEvents(isOn: boolean) {
  braze.ignoresAnonymous = isOn;
}
export function setShouldIgnoreBrazeEvents(isOn: boolean) {
  braze.isIgnored = isOn;
}
export function setShouldLogBrazeNavigationEvents(isOn: boolean) {
  braze.logsNavigation = isOn;
}
export function logoutEventLoggers() {
  if (braze.ignoresAnonymous) braze.isIgnored = true;
}

/** Whether the marketing service may hear of what this customer does. */
export const mayTellBraze = () => !braze.isIgnored;

/** Facebook takes no true, false or nothing but as words. */
export function toFacebookForm<Value>(value: Value): Value {
  if (typeof value === 'boolean' || value === null || value === undefined) return String(value) as Value;
  if (Array.isArray(value)) return value.map(toFacebookForm) as Value;
  if (typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, toFacebookForm(inner)])) as Value;
}

const toFirebaseName = (name: string) => name.replaceAll(' ', '_').toLowerCase();
const toFirebaseForm = (properties: EventProperties) =>
  Object.fromEntries(Object.entries(properties).map(([key, value]) => [toFirebaseName(key), String(value)]));

/** Tells Amplitude alone. */
export const sendAmplitudeEvent = (name: string, properties: EventProperties = {}) => callVendor(AMPLITUDE, 'logEvent', name, properties);

/** Each target's own way to write an event down. */
const log: Readonly<Record<AnalyticsTarget, (name: string, properties: EventProperties) => void>> = {
  [AMPLITUDE]: sendAmplitudeEvent,
  [FACEBOOK]: (name, properties) => callVendor(FACEBOOK, 'logEvent', name, toFacebookForm(properties)),
  [APPSFLYER]: logEvent,
  [BRAZE]: (name, properties) => callVendor(BRAZE, 'logCustomEvent', name, properties),
  [FIREBASE]: (name, properties) => callVendor(FIREBASE, 'logEvent', toFirebaseName(name), toFirebaseForm(properties)),
};
const targets = Object.values(AnalyticsTarget);

/** Tells the listed targets, without any gate. */
export function sendAllAnalyzeEvent(listed: readonly AnalyticsTarget[], name: string, properties: EventProperties = {}) {
  if (!name) return;
  // Before the forms change their names.
  const clean = withoutSecrets(properties);
  for (const target of targets) if (listed.includes(target)) log[target](name, clean);
}

/** Tells all targets; the marketing service only when asked to, and while it may hear of this customer. */
export function sendEvent(name: string, properties: EventProperties = {}, { alsoBraze = false } = {}) {
  sendAllAnalyzeEvent(alsoBraze && mayTellBraze() ? targets : targets.filter((target) => target !== BRAZE), name, properties);
}

export function sendScreen(screenName: string, properties: EventProperties = {}) {
  callVendor(FIREBASE, 'logScreenView', { screen_name: screenName });
  sendEvent(`Screen ${screenName}`, properties, { alsoBraze: braze.logsNavigation });
}

const toText = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? JSON.stringify(value) : String(value ?? '');

/** Keeps facts about the customer beside the events. */
export function setUserProperties(properties: EventProperties) {
  for (const [key, value] of Object.entries(withoutSecrets(properties))) {
    const text = toText(value);
    callVendor(BRAZE, 'setCustomUserAttribute', key, text);
    callVendor(FIREBASE, 'setUserProperty', key, text);
    callVendor(AMPLITUDE, 'identify', { [key]: text });
  }
}

export function setEmail(email?: string) {
  if (!email) return;
  callVendor(BRAZE, 'setEmail', email);
  callVendor(AMPLITUDE, 'identify', { email });
  setUserEmails(email);
}

export function setFirstName(firstName?: string) {
  if (!firstName) return;
  callVendor(BRAZE, 'setFirstName', firstName);
  callVendor(AMPLITUDE, 'identify', { firstName });
}

function setPhoneNumber(phoneNumber?: string) {
  if (!phoneNumber) return;
  callVendor(BRAZE, 'setPhoneNumber', phoneNumber);
  callVendor(AMPLITUDE, 'identify', { phoneNumber });
}

type Identity = { readonly id?: string; readonly email?: string; readonly firstName?: string; readonly phone?: string };

/** Tells everybody outside who uses the app now. */
export async function identify({ id, email, firstName, phone }: Identity) {
  braze.isIgnored = !id && braze.ignoresAnonymous;
  if (id) {
    callVendor(BRAZE, 'changeUser', id);
    callVendor(AMPLITUDE, 'setUserId', id);
    callVendor(FACEBOOK, 'setUserId', id);
    callVendor(FIREBASE, 'setUserId', id);
  }
  setEmail(email);
  setFirstName(firstName);
  setPhoneNumber(phone);
  setCustomerUserId(id);

  const origin = { ...connection.getInstallConversionData(), deviceUniqueId: await getDeviceUniqueId() };
  callVendor(FACEBOOK, 'setUserData', toFacebookForm(origin));
  setUserProperties(origin);
  if (id) setSentryUser({ id, email });
  void checkClonerApp();
}

/** Which apps on this phone run a second copy of others. Asking never fails. */
export async function getSuspectedPackageNames() {
  const listed = connection.getCloneAppPackages();
  return findInstalledApps(listed.length > 0 ? listed : build.cloneAppPackages.split(',')).catch((): readonly string[] => []);
}

/** Reports them beside the customer's events; nothing is forbidden for their sake. */
export async function checkClonerApp() {
  if (isAndroid) setUserProperties({ cloneAppPackages: await getSuspectedPackageNames() });
}

/** What the service gets to know of the phone, to tell honest customers from others. */
export async function getFraudsterLoggingParams(deviceId: string) {
  const cloners = isAndroid ? await getSuspectedPackageNames() : [];
  const references: readonly ReferenceId[] = [
    { type: 'deviceId', value: deviceId },
    { type: 'amplitudeId', value: await getDeviceUniqueId() },
    ...cloners.map((value) => ({ type: 'cloneAppPackage' as const, value })),
  ];
  return { referenceIds: references.filter(({ value }) => value) };
}

/** Where the phone was when an order was placed. */
export const sendGPSCoordinatesToFirebase = (orderId: string, { longitude, latitude }: Coordinates) =>
  callVendor(FIREBASE, 'logEvent', toFirebaseName('GPS location'), toFirebaseForm({ orderId, longitude, latitude }));

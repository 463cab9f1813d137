import type { ReferenceId } from '@/model/account/session';
import { AnalyticsTarget, type EventProperties } from '@/model/app/analytics';
import type { Coordinates } from '@/model/coordinates';
import { build } from '@/platform/build';
import { getDeviceUniqueId } from '@/platform/device/device';
import { findInstalledApps } from '@/platform/device/installedApps';
import { isAndroid } from '@/utils/system';
import { withoutSecrets } from '@/utils/withoutSecrets';
import { logEvent, setCustomerUserId, setUserEmails } from './attribution';
import { callVendor } from './callVendor';
import { setSentryUser } from './sentry';

const { AMPLITUDE, APPSFLYER, BRAZE, FACEBOOK, FIREBASE } = AnalyticsTarget;

/** The parts of the store that analytics reads; set once, at the start. */
type Connection = {
  readonly getInstallConversionData: () => EventProperties | null;
  /** The packages to look for, from the service's settings. */
  readonly getCloneAppPackages: () => readonly string[];
};

let connection: Connection = { getInstallConversionData: () => null, getCloneAppPackages: () => [] };

export function connectAnalytics(to: Connection) {
  connection = to;
}

/** Facebook's kit has to be started before its first event. */
export const startFacebook = () => callVendor(FACEBOOK, 'initializeSDK');

/** Whether the marketing service gets events. */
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

/** Whether the marketing service may get this customer's events. */
export const mayTellBraze = () => !braze.isIgnored;

/** Facebook accepts true, false and null only as texts. */
export function toFacebookForm<Value>(value: Value): Value {
  if (typeof value === 'boolean' || value === null || value === undefined) return String(value) as Value;
  if (Array.isArray(value)) return value.map(toFacebookForm) as Value;
  if (typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, toFacebookForm(inner)])) as Value;
}

const toFirebaseName = (name: string) => name.replaceAll(' ', '_').toLowerCase();
const toFirebaseForm = (properties: EventProperties) =>
  Object.fromEntries(Object.entries(properties).map(([key, value]) => [toFirebaseName(key), String(value)]));

export const sendAmplitudeEvent = (name: string, properties: EventProperties = {}) => callVendor(AMPLITUDE, 'logEvent', name, properties);

const log: Readonly<Record<AnalyticsTarget, (name: string, properties: EventProperties) => void>> = {
  [AMPLITUDE]: sendAmplitudeEvent,
  [FACEBOOK]: (name, properties) => callVendor(FACEBOOK, 'logEvent', name, toFacebookForm(properties)),
  [APPSFLYER]: logEvent,
  [BRAZE]: (name, properties) => callVendor(BRAZE, 'logCustomEvent', name, properties),
  [FIREBASE]: (name, properties) => callVendor(FIREBASE, 'logEvent', toFirebaseName(name), toFirebaseForm(properties)),
};
const targets = Object.values(AnalyticsTarget);

/** Sends an event to the listed targets, regardless of `mayTellBraze`. */
export function sendAllAnalyzeEvent(listed: readonly AnalyticsTarget[], name: string, properties: EventProperties = {}) {
  if (!name) return;
  // Removed first, because the targets' forms change the names of the properties.
  const clean = withoutSecrets(properties);
  for (const target of targets) if (listed.includes(target)) log[target](name, clean);
}

/** Sends an event to all targets; to the marketing service only with `alsoBraze`, and if it may get this customer's events. */
export function sendEvent(name: string, properties: EventProperties = {}, { alsoBraze = false } = {}) {
  sendAllAnalyzeEvent(alsoBraze && mayTellBraze() ? targets : targets.filter((target) => target !== BRAZE), name, properties);
}

export function sendScreen(screenName: string, properties: EventProperties = {}) {
  callVendor(FIREBASE, 'logScreenView', { screen_name: screenName });
  sendEvent(`Screen ${screenName}`, properties, { alsoBraze: braze.logsNavigation });
}

const toText = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? JSON.stringify(value) : String(value ?? '');

/** Stores facts about the customer at the analytics services. */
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

/** Tells all analytics services which customer uses the app now. */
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

/** The installed apps that run second copies of other apps. Never throws. */
async function getSuspectedPackageNames() {
  const listed = connection.getCloneAppPackages();
  return findInstalledApps(listed.length > 0 ? listed : build.cloneAppPackages.split(',')).catch((): readonly string[] => []);
}

/** Reports such apps to analytics; the customer can use the app as usual. */
export async function checkClonerApp() {
  if (isAndroid) setUserProperties({ cloneAppPackages: await getSuspectedPackageNames() });
}

/** The data about the phone by which the service detects fraud. */
export async function getFraudsterLoggingParams(deviceId: string) {
  const cloners = isAndroid ? await getSuspectedPackageNames() : [];
  const references: readonly ReferenceId[] = [
    { type: 'deviceId', value: deviceId },
    { type: 'amplitudeId', value: await getDeviceUniqueId() },
    ...cloners.map((value) => ({ type: 'cloneAppPackage' as const, value })),
  ];
  return { referenceIds: references.filter(({ value }) => value) };
}

/** Reports the phone's position when an order is placed. */
export const sendGPSCoordinatesToFirebase = (orderId: string, { longitude, latitude }: Coordinates) =>
  callVendor(FIREBASE, 'logEvent', toFirebaseName('GPS location'), toFirebaseForm({ orderId, longitude, latitude }));

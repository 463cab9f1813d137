/** The analytics services, by the names that our service uses for them. */
export const AnalyticsTarget = { AMPLITUDE: 'amplitude', FACEBOOK: 'fb', APPSFLYER: 'appslyer', BRAZE: 'braze', FIREBASE: 'firebase' } as const;
export type AnalyticsTarget = (typeof AnalyticsTarget)[keyof typeof AnalyticsTarget];

/** All outside services that the app calls: analytics, crash reporting, support chat, and a wallet. */
export type Vendor = AnalyticsTarget | 'sentry' | 'zendesk' | 'zalopay';

export type EventProperties = Readonly<Record<string, unknown>>;

/** An event that the service asks the app to send, to one target or to all. */
export type TrackingEvent = { readonly eventName: string; readonly platform?: AnalyticsTarget; readonly properties?: EventProperties | null };

/** The outside services that hear of what happens in the app, under the names that the service uses for them. */
export const AnalyticsTarget = { AMPLITUDE: 'amplitude', FACEBOOK: 'fb', APPSFLYER: 'appslyer', BRAZE: 'braze', FIREBASE: 'firebase' } as const;
export type AnalyticsTarget = (typeof AnalyticsTarget)[keyof typeof AnalyticsTarget];

/** Whoever outside the app calls: analytics, crash reporting, the support team's chat, and a wallet. */
export type Vendor = AnalyticsTarget | 'sentry' | 'zendesk' | 'zalopay';

export type EventProperties = Readonly<Record<string, unknown>>;

/** An event that the service asks the app to send, to one target or to all. */
export type TrackingEvent = { readonly eventName: string; readonly platform?: AnalyticsTarget; readonly properties?: EventProperties | null };

/** How far the start of the app has come. */
export const AppLaunchState = { LOADING: 'loading', SUCCESS: 'success', FAILED: 'failed' } as const;
export type AppLaunchState = (typeof AppLaunchState)[keyof typeof AppLaunchState];

/** Whether the person has the app in front of them, in the phone's own words. */
export const AppStateTypes = { active: 'active', inactive: 'inactive', background: 'background', unknown: 'unknown' } as const;
export type AppStateTypes = (typeof AppStateTypes)[keyof typeof AppStateTypes];

/** The service's answer whether it delivers at the customer's address. */
export type ServiceAvailability = { readonly availability: boolean; readonly message: string };

/** A link that waits to be opened. `isInitialized` marks the one that started the app. */
export type WaitingLink = { readonly url: string; readonly isInitialized: boolean };

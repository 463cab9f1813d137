/** How far the start of the app has come. */
export const AppLaunchState = { LOADING: 'loading', SUCCESS: 'success', FAILED: 'failed' } as const;
export type AppLaunchState = (typeof AppLaunchState)[keyof typeof AppLaunchState];

/** The phone's own names for whether the app is in front. */
export const AppStateTypes = { active: 'active', inactive: 'inactive', background: 'background', unknown: 'unknown' } as const;
export type AppStateTypes = (typeof AppStateTypes)[keyof typeof AppStateTypes];

/** Whether the service delivers to the customer's address. */
export type ServiceAvailability = { readonly availability: boolean; readonly message: string };

/** A link that waits to be opened. `isInitialized` marks the one that started the app. */
export type WaitingLink = { readonly url: string; readonly isInitialized: boolean };

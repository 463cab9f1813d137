/** For feedback on the customer's own action: `showToast(text, 2000, LOW_TOAST)` leaves the middle of the screen free. */
export const LOW_TOAST = { toastContainer: { bottom: 48 } } as const;

/** Above the main button at the foot of a screen. */
export const TOAST_ABOVE_BUTTON = { toastContainer: { bottom: 100 } } as const;

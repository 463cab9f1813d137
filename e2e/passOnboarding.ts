/** Leaves in the browser what the first steps with the app would have left there. */
export function passOnboarding() {
  const appScreen = { hiddenOnboarding: true, hiddenOnboardingLocationPermission: true, hiddenOnboardingNotificationPermission: true };
  if (window === window.top && !localStorage.getItem('root')) localStorage.setItem('root', JSON.stringify({ version: 1, slices: { appScreen } }));
}

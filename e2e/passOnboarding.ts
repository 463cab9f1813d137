/** Stores what the finished onboarding would have stored in the browser. */
export function passOnboarding() {
  const appScreen = { hiddenOnboarding: true, hiddenOnboardingLocationPermission: true, hiddenOnboardingNotificationPermission: true };
  if (window === window.top && !localStorage.getItem('root')) localStorage.setItem('root', JSON.stringify({ version: 1, slices: { appScreen } }));
}

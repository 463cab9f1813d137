import Constants from 'expo-constants';
import type { buildSettings } from '../../app.config';

type Build = typeof buildSettings;

/** In a browser the service is at the page's own origin. */
export const build: Build = { ...(Constants.expoConfig?.extra as Build), apiUrl: location.origin };

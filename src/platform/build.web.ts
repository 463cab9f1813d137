import Constants from 'expo-constants';
import type { buildSettings } from '../../app.config';

type Build = typeof buildSettings;

/** In the browser the service stands where the page came from. */
export const build: Build = { ...(Constants.expoConfig?.extra as Build), apiUrl: location.origin };

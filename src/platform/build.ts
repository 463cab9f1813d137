import Constants from 'expo-constants';
import type { buildSettings } from '../../app.config';

type Build = typeof buildSettings;

const settings = Constants.expoConfig?.extra as Build;

/**
 * The settings of this build, from `app.config.ts`.
 * The local service has its pages on sub-domains of "localhost", which phones may not find. By this address it has all on one host.
 */
export const build: Build = { ...settings, apiUrl: settings.apiUrl.replace('//localhost', '//127.0.0.1') };

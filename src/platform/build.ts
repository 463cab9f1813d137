import Constants from 'expo-constants';
import type { buildSettings } from '../../app.config';

type Build = typeof buildSettings;

/** The settings of this build, from `app.config.ts`. */
export const build = Constants.expoConfig?.extra as Build;

import Constants from 'expo-constants';
import type { buildSettings } from '../../app.config';

type Build = typeof buildSettings;

/** The settings of this build; `app.config.ts` is where they come from. */
export const build = Constants.expoConfig?.extra as Build;

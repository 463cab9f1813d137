import { createQueue } from '@/utils/queue';
import type { AlertOptions } from './alertOptions';

/** A browser has no alert with buttons of its own: `AlertHost` of the kit draws these, one after another. */
export const alerts = createQueue<AlertOptions, number>();

export const alert = (options: AlertOptions) => alerts.ask(options);

import { createQueue } from '@/utils/queue';

export type AlertButton = { readonly text: string; readonly style?: 'cancel' | 'destructive' };

export type AlertOptions = {
  readonly title?: string;
  readonly message?: string;
  readonly buttons?: readonly AlertButton[];
};

/** A browser has no alert with buttons of its own: `AlertHost` of the kit draws these, one after another. */
export const alerts = createQueue<AlertOptions, number>();

export const alert = (options: AlertOptions) => alerts.ask(options);

type AlertButton = { readonly text: string; readonly style?: 'cancel' | 'destructive' };

export type AlertOptions = {
  readonly title?: string;
  readonly message?: string;
  /** One button "Ok" when there are none. */
  readonly buttons?: readonly AlertButton[];
};

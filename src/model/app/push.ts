/** The data of a push notification. Each sender has its own form. */
export type PushData = {
  /** The chat service: a message in a conversation. */
  readonly sendbird?: {
    readonly channel?: { readonly channel_url?: string };
    readonly sender?: { readonly name?: string };
    readonly message?: string;
  };
  /** "FUGU" for pushes of the customer service. */
  readonly push_source?: string;
  readonly chat_transaction_id?: string;
  /** The members of the conversation; riders begin with "driver". */
  readonly user_unique_key?: readonly string[];
  /** For marketing: a link for iPhones and one for other phones, and their data. */
  readonly ab_uri?: string;
  readonly uri?: string;
  readonly extra?: string;
  /** The text that a browser shows; phones show the notification themselves. */
  readonly text?: string;
  readonly [name: string]: unknown;
};

export type Push = {
  /** It has arrived while the app was in front. */
  readonly foreground: boolean;
  /** The customer has opened it. */
  readonly userInteraction: boolean;
  readonly data: PushData;
};

export type PushListeners = {
  readonly onNotification: (push: Push) => void;
  /** Called when the customer has pressed a button of the notification. */
  readonly onAction: (push: Push) => void;
};

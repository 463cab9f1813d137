/** What a push carries. Each of its senders has a form of its own. */
export type PushData = {
  /** The chat service: a message in a conversation. */
  readonly sendbird?: {
    readonly channel?: { readonly channel_url?: string };
    readonly sender?: { readonly name?: string };
    readonly message?: string;
  };
  /** Customer service marks its pushes with "FUGU". */
  readonly push_source?: string;
  readonly chat_transaction_id?: string;
  /** Who takes part; riders begin with "driver". */
  readonly user_unique_key?: readonly string[];
  /** Marketing: a link, for iPhones and for others, and what comes with it. */
  readonly ab_uri?: string;
  readonly uri?: string;
  readonly extra?: string;
  /** What it says, for a browser: phones show that by themselves. */
  readonly text?: string;
  readonly [name: string]: unknown;
};

export type Push = {
  /** It came while the customer had the app in front. */
  readonly foreground: boolean;
  /** The customer has opened it. */
  readonly userInteraction: boolean;
  readonly data: PushData;
};

export type PushListeners = {
  readonly onNotification: (push: Push) => void;
  /** The customer has pressed a button of the push. */
  readonly onAction: (push: Push) => void;
};

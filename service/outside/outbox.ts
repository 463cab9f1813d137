import { type Area, defineArea } from '../area';

type Message = {
  readonly to: string;
  readonly kind: 'sms' | 'mail';
  readonly text: string;
  readonly code?: string;
  readonly link?: string;
  readonly at: string;
};

/** The text messages and mails that a real service would send; the desk shows them instead. */
export const outbox: Area<{ messages: readonly Message[] }> = defineArea({
  name: 'outbox',
  seed: () => ({ messages: [] }),
  routes: () => undefined,
});

export function sendMessage(message: Omit<Message, 'at'>) {
  outbox.state.messages = [{ ...message, at: new Date().toISOString() }, ...outbox.state.messages];
}

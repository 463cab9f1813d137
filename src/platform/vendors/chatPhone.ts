import { askVendor } from './askVendor';

/** A phone that gets the chat service's notifications, and the session with which it was registered. */
export type RegisteredPhone = { readonly token: string; readonly deviceToken: string };

/** Unregisters the phone. That works without a signed-in customer or an open connection. Returns whether it has succeeded. */
export const forgetPhone = (phone: RegisteredPhone) =>
  askVendor('chat-phones/forget', phone).then(
    () => true,
    () => false,
  );

import { askVendor } from './askVendor';

/** A phone that the chat service reaches by pushes, and the session with which it was made known. */
export type RegisteredPhone = { readonly token: string; readonly deviceToken: string };

/** Tells the chat service to send nothing there any more. It takes no customer, and no open line. Answers whether it has heard. */
export const forgetPhone = (phone: RegisteredPhone) =>
  askVendor('chat-phones/forget', phone).then(
    () => true,
    () => false,
  );

import type { User } from '@/model/account/user';
import { identify, setShouldIgnoreBrazeEvents } from '@/platform/vendors/analytics';

let lastUserId: string | null | undefined = null;

/** Tells analytics about each customer once, not after every change of the user record. */
export function tellWhoUsesTheApp(user: User | null) {
  if (lastUserId === user?.id) return;
  lastUserId = user?.id;
  setShouldIgnoreBrazeEvents(!user?.id);
  if (user) void identify({ id: user.id, email: user.email, phone: user.phone, firstName: user.name });
}

import type { User } from '@/model/account/user';
import { identify, setShouldIgnoreBrazeEvents } from '@/platform/vendors/analytics';

let told: string | null | undefined = null;

/** Tells analytics about each customer once: a change of the record is no change of the customer. */
export function tellWhoUsesTheApp(user: User | null) {
  if (told === user?.id) return;
  told = user?.id;
  setShouldIgnoreBrazeEvents(!user?.id);
  if (user) void identify({ id: user.id, email: user.email, phone: user.phone, firstName: user.name });
}

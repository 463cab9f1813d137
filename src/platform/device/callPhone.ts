import { toDialable } from '@/utils/phoneNumber';
import { openOutside } from './links';

/** Opens the phone's dialler with a number. Does nothing for one that can't be dialled. */
export function callPhone(number?: string) {
  const dialable = toDialable(number);
  if (dialable) void openOutside(`tel:${dialable}`);
}

import { toDialable } from '@/utils/phoneNumber';
import { openOutside } from './links';

/** Hands a number to the phone's dialler. One that can't be dialled does nothing. */
export function callPhone(number?: string) {
  const dialable = toDialable(number);
  if (dialable) void openOutside(`tel:${dialable}`);
}

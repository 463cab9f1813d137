import type { ChatMessage } from '@/model/chat/message';

/** A part of a message's text. Links and phone numbers can be pressed, mentioned names are highlighted. */
export type TextPart = { readonly kind: 'plain' | 'link' | 'phone' | 'mention'; readonly text: string; readonly userId?: string };

/** Finds names, addresses and phone numbers. The first match wins, so that digits inside an address aren't a phone number. */
const special = /@\{([^}]+)\}|(https?:\/\/[^\s<>"]*[^\s<>"'.,;:!?)\]}])|[+]?[(]?[0-9]{3}[)]?[-\s.]?[0-9]{3}[-\s.]?[0-9]{4,7}/g;

export function splitText({ text = '', mentionTemplate, mentionedUsers = [] }: ChatMessage): readonly TextPart[] {
  const whole = mentionTemplate || text;
  const parts: TextPart[] = [];
  let end = 0;
  for (const match of whole.matchAll(special)) {
    const [found, userId, link] = match;
    const user = mentionedUsers.find((one) => one.userId === userId);
    // An unknown user id stays in the text as it was written.
    if (userId && !(mentionTemplate && user)) continue;
    if (match.index > end) parts.push({ kind: 'plain', text: whole.slice(end, match.index) });
    if (user) parts.push({ kind: 'mention', text: `@${user.nickname ?? ''}`, userId });
    else parts.push({ kind: link ? 'link' : 'phone', text: found });
    end = match.index + found.length;
  }
  if (end < whole.length) parts.push({ kind: 'plain', text: whole.slice(end) });
  return parts;
}

import type { ChatMessage } from '@/model/chat/message';

/** A piece of a text. All but the plain ones can be pressed, or stand out. */
export type TextPart = { readonly kind: 'plain' | 'link' | 'phone' | 'mention'; readonly text: string; readonly userId?: string };

/** Names, addresses and phone numbers. What comes first wins: digits inside an address belong to it. */
const special =
  /@\{(?<userId>[^}]+)\}|(?<link>https?:\/\/[^\s<>"]*[^\s<>"'.,;:!?)\]}])|(?<phone>[+]?[(]?[0-9]{3}[)]?[-\s.]?[0-9]{3}[-\s.]?[0-9]{4,7})/g;

export function splitText({ text = '', mentionTemplate, mentionedUsers = [] }: ChatMessage): readonly TextPart[] {
  const whole = mentionTemplate || text;
  const parts: TextPart[] = [];
  let end = 0;
  for (const match of whole.matchAll(special)) {
    const { userId, link } = match.groups ?? {};
    const user = mentionedUsers.find((one) => one.userId === userId);
    // A name that belongs to nobody stays as it was written.
    if (userId && !(mentionTemplate && user)) continue;
    if (match.index > end) parts.push({ kind: 'plain', text: whole.slice(end, match.index) });
    if (user) parts.push({ kind: 'mention', text: `@${user.nickname ?? ''}`, userId });
    else parts.push({ kind: link ? 'link' : 'phone', text: match[0] });
    end = match.index + match[0].length;
  }
  if (end < whole.length) parts.push({ kind: 'plain', text: whole.slice(end) });
  return parts;
}

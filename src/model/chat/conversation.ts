import { translate } from '@/i18n/translate';
import { getDifference, getFormattedDateString } from '@/utils/date';

/** An archived conversation can only be read. */
export const ChatStatus = { ACTIVE: 'active', ARCHIVED: 'archived' } as const;
export type ChatStatus = (typeof ChatStatus)[keyof typeof ChatStatus];

/** When the last message came: the time today, else how many days ago. */
export function getMessagePreviewTime(date: string | number | Date | null | undefined, now = new Date()) {
  if (!date) return null;
  const days = getDifference(new Date(date).setHours(0, 0, 0, 0), new Date(now).setHours(12, 0, 0, 0));
  if (days <= 0) return getFormattedDateString(date, 'HH:mm');
  return translate('inbox.day_ago', { days: `${days} ${translate(days > 1 ? 'inbox.days' : 'inbox.day')}` });
}

/** The channel that a push of the chat service is about; nothing for any other push. */
export function getSendBirdChannelId(push: { readonly sendbird?: { readonly channel?: { readonly channel_url?: string } } } | null | undefined) {
  return push?.sendbird?.channel?.channel_url ?? null;
}

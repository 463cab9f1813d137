import { translate } from '@/i18n/translate';
import { getDifference, getFormattedDateString } from '@/utils/date';

/** An archived conversation can only be read. */
export const ChatStatus = { ACTIVE: 'active', ARCHIVED: 'archived' } as const;
export type ChatStatus = (typeof ChatStatus)[keyof typeof ChatStatus];

/** Our service's data about a conversation with a rider. The messages and current events come from the chat service. */
export type Conversation = {
  /** The same as the id of its channel. */
  readonly id: string;
  readonly status: ChatStatus;
  readonly rider?: { readonly name?: string; readonly phone?: string };
  readonly merchant?: { readonly name?: string };
  readonly order?: { readonly id: string; readonly grandTotalPrice: number };
  /** `type` is "FILE" for a photo or video, `updatedAt` an ISO date. */
  readonly lastMessage?: { readonly message?: string; readonly type?: string; readonly updatedAt?: string };
};

/** When the last message came: the time today, else how many days ago. */
export function getMessagePreviewTime(date: string | number | Date | null | undefined, now = new Date()) {
  const time = getFormattedDateString(date, 'HH:mm');
  if (!date || !time) return '';
  const days = getDifference(new Date(date).setHours(0, 0, 0, 0), new Date(now).setHours(12, 0, 0, 0));
  if (days <= 0) return time;
  return translate('inbox.day_ago', { days: `${days} ${translate(days > 1 ? 'inbox.days' : 'inbox.day')}` });
}

/** The channel of a push from the chat service; null for other pushes. */
export function getSendBirdChannelId(push: { readonly sendbird?: { readonly channel?: { readonly channel_url?: string } } } | null | undefined) {
  return push?.sendbird?.channel?.channel_url ?? null;
}

/*
 * Turns a point transaction into three texts for display. The reason selects a story from a table,
 * and the story decides which text precedes the date, which metadata names the subject and how the
 * number is labelled. Translation happens while a transaction is being described, not when the
 * module loads, so the texts follow the language in use at that moment.
 */
import { type PlainTextKey, translate } from '@/i18n/translate';
import type { PointTransaction } from '@/model/loyalty/loyalty';
import { POINT_TRANSACTION_REASON as Reason } from '@/model/loyalty/points';
import { getFormattedDateString } from '@/utils/date';

type Metadata = NonNullable<PointTransaction['metadata']>;
type Story = {
  readonly before?: PlainTextKey;
  readonly about: (metadata: Metadata) => string | undefined;
  /** The label of its number, if it has one. */
  readonly number?: PlainTextKey;
};

const byMerchant = { about: ({ merchantName }: Metadata) => merchantName, number: 'loyalty.order_number' } as const;
/**
 * Has no number label, so a claimed gift shows no number even with a csId; the rollback story adds
 * its own.
 */
const byGift = { about: ({ name }: Metadata) => name };

const stories: Readonly<Record<string, Story | undefined>> = {
  [Reason.COMPLETE_ORDER]: { ...byMerchant, before: 'loyalty.reason.order_delivered' },
  [Reason.DEDUCT_POINTS]: { ...byMerchant, before: 'loyalty.reason.order_discount' },
  [Reason.ROLLBACK_DEDUCTED_POINTS]: { ...byMerchant, before: 'loyalty.reason.order_cancelled' },
  [Reason.EXPIRE_POINTS]: { about: () => translate('loyalty.reason.coins_expired') },
  [Reason.CLAIM_REWARD]: { ...byGift, before: 'loyalty.reason.redeemed_gift' },
  [Reason.ROLLBACK_CLAIM_REWARD]: { ...byGift, before: 'loyalty.reason.failed_redeem_gift', number: 'loyalty.order_transaction' },
  [Reason.COMPLETE_EVENT]: { before: 'loyalty.reason.game_center', about: ({ attributes }) => attributes?.name },
  [Reason.CHALLENGE_COMPLETED]: { before: 'loyalty.reason.challenge_complete', about: ({ challengeName }) => challengeName },
};

/** Describes a change of coins: date, reason and the number for customer service. Undefined for an unknown reason. */
export function getTransactionWords({ reason, createdAt, metadata }: PointTransaction) {
  const story = stories[reason];
  // An unknown reason gives three empty strings, so callers can read the fields without a check.
  if (!story) return { when: '', what: '', number: '' };
  const { csId } = metadata ?? {};
  // The translated text brings its own " • ", since the date is appended directly; the replace
  // below cuts it when no date follows.
  const before = story.before ? translate(story.before) : '';
  return {
    when: (before + getFormattedDateString(createdAt, 'DD/MM/YYYY')).replace(/ • $/, ''),
    what: story.about(metadata ?? {}) ?? '',
    number: story.number && csId ? `${translate(story.number)} #${csId}` : '',
  };
}

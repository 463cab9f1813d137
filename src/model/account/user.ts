import type { LanguageTag } from '@/i18n/translate';
import type { UsersAddress } from '@/model/address/address';
import type { ReviewRequestMessage } from '@/model/review/reviewRequest';

export const GenderType = { MALE: 'MALE', FEMALE: 'FEMALE', OTHER: 'OTHER' } as const;
export type GenderType = (typeof GenderType)[keyof typeof GenderType];

export const ExpressStatus = { ACTIVE: 'ACTIVE', BLOCK: 'BLOCK' } as const;
export type ExpressStatus = (typeof ExpressStatus)[keyof typeof ExpressStatus];

export type ExpressFormRequestType = 'INDIVIDUAL' | 'BUSINESS';

/** For each purpose whether the customer's data may be shared, and the purpose's name in each language. */
type InfoSharing = Readonly<Record<string, { readonly value: boolean } & Readonly<Partial<Record<LanguageTag, string>>>>>;

/** Whether the data may be shared, for each purpose. */
export type SharingChoices = Readonly<Record<string, boolean>>;

export type UserSettings = {
  readonly language?: LanguageTag;
  readonly appsFlyerId?: string;
  readonly advertisingId?: string;
  readonly idfa?: string;
  readonly infoSharing?: InfoSharing;
};

/** A customer's record at the service. */
export type User = {
  readonly id: string;
  readonly name?: string;
  readonly email?: string;
  readonly phone?: string;
  readonly emailVerified?: boolean;
  readonly gender?: GenderType;
  /** An ISO date and time. */
  readonly birthday?: string;
  readonly occupation?: string;
  readonly blocked?: boolean;
  readonly settings?: UserSettings;
  readonly savedAddresses?: readonly UsersAddress[];
  readonly supportedServices?: {
    readonly express?: {
      readonly enabled?: boolean;
      readonly allowedPostPaid?: boolean;
      readonly formRequestType?: ExpressFormRequestType | null;
      readonly status?: ExpressStatus;
    };
  };
  readonly canFilterCoupon?: boolean;
  readonly segment?: unknown;
};

/** The customer's ongoing orders and parcels, and requests for a review. */
export type UserState = {
  readonly orders: { readonly count: number };
  readonly bookings?: { readonly count: number };
  readonly messages: { readonly docs: readonly ReviewRequestMessage[] };
};

/** Changes to the customer's own record; fields that are left out stay. */
export type UserChanges = Partial<Pick<User, 'name' | 'phone' | 'email' | 'gender' | 'birthday' | 'occupation'>> & {
  readonly password?: string;
  readonly formRequestType?: ExpressFormRequestType;
};

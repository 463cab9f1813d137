import type { Localised } from '@/i18n/ownText';
import type { Rider } from '@/model/order/order';
import type { Payable } from '@/model/payment/params';

export const ExpressBookingStatus = {
  /** It waits for its money. */
  PROCESSING: 'PROCESSING',
  READY: 'READY',
  ASSIGNED: 'ASSIGNED',
  PICKED: 'PICKED',
  DELIVERED: 'DELIVERED',
  CANCELED: 'CANCELED',
  FAILED: 'FAILED',
  /** Its payment was given up. */
  DELETED: 'DELETED',
} as const;
export type ExpressBookingStatus = (typeof ExpressBookingStatus)[keyof typeof ExpressBookingStatus];

/** Who hands a parcel over or receives it, and where. */
export type ExpressContact = {
  readonly name?: string;
  readonly phone?: string;
  /** For the rider, about the address. */
  readonly notes?: string;
  readonly address?: string;
  /** What the address is called. */
  readonly addressName?: string;
  readonly location?: readonly [longitude: number, latitude: number];
};

/** One way of bringing a parcel, priced for its route. */
export type ExpressDeliveryOption = {
  readonly id: string;
  readonly name?: Localised;
  readonly description?: Localised;
  readonly weightDescription?: Localised;
  readonly icon?: string;
  readonly deliveryFee?: number;
  /** It reaches that far. */
  readonly available?: boolean;
  /** The service proposes it. */
  readonly autoSelected?: boolean;
  /** Ids of the weights that it carries. */
  readonly supportedWeightOptions?: readonly string[];
};

/** How the price of a parcel is made up, before its booking and after it. Amounts in đồng. */
export type ExpressPrices = {
  /** Before and after discounts. */
  readonly totalPrice?: number;
  readonly grandTotalPrice?: number;
  readonly originalDeliveryFee?: number;
  readonly deliveryFee?: number;
  /** Metres. */
  readonly deliveryDistance?: number;
  readonly surcharges?: readonly { readonly type: string; readonly amount?: number }[];
  readonly discounts?: {
    readonly items?: readonly { readonly name?: string | null; readonly targetValues?: readonly { readonly discountedAmount?: number }[] }[];
  };
};

/** What the parcel in the form would cost. */
export type ExpressEstimate = ExpressPrices & {
  readonly deliveryOptions?: readonly ExpressDeliveryOption[];
  readonly coupon?: { readonly code?: readonly string[] };
};

/** A parcel that was sent off, as the service keeps it. Times are ISO dates. */
export type ExpressBooking = ExpressPrices &
  Payable & {
    /** The number that customer service goes by. */
    readonly csId?: string;
    readonly status: ExpressBookingStatus;
    readonly createdAt?: string;
    readonly updatedAt?: string;
    readonly statusUpdatedAt?: string;
    readonly readyAt?: string;
    readonly assignedAt?: string;
    readonly pickedAt?: string;
    readonly deliveredAt?: string;
    readonly sender?: ExpressContact;
    readonly recipient?: ExpressContact;
    readonly serviceTypeName?: Localised;
    /** Ids of the configured weights and kinds; the note stands for the kind "OTHERS". */
    readonly packageWeight?: string;
    readonly packageType?: string;
    readonly packageTypeNote?: string;
    /** What the rider collects from the recipient. */
    readonly codAmount?: number;
    /** Shown struck through where it differs from what is paid. */
    readonly originalTotalPrice?: number;
    readonly rider?: Rider | null;
    readonly deliveryType?: string;
    /** Whom the customer calls about this parcel. */
    readonly agentPhone?: string;
    /** Ids of the configured reasons, or the customer's own words. */
    readonly cancelReason?: string;
    readonly failedReason?: string;
  };

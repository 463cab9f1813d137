import type { Localised } from '@/i18n/ownText';
import type { Rider } from '@/model/order/order';
import type { Payable } from '@/model/payment/params';

export const ExpressBookingStatus = {
  /** Waiting for its payment. */
  PROCESSING: 'PROCESSING',
  READY: 'READY',
  ASSIGNED: 'ASSIGNED',
  PICKED: 'PICKED',
  DELIVERED: 'DELIVERED',
  CANCELED: 'CANCELED',
  FAILED: 'FAILED',
  /** Deleted after its payment was cancelled. */
  DELETED: 'DELETED',
} as const;
export type ExpressBookingStatus = (typeof ExpressBookingStatus)[keyof typeof ExpressBookingStatus];

/** The sender or receiver of a parcel, with the address. */
export type ExpressContact = {
  readonly name?: string;
  readonly phone?: string;
  /** A note to the rider about the address. */
  readonly notes?: string;
  readonly address?: string;
  /** What the address is called. */
  readonly addressName?: string;
  readonly location?: readonly [longitude: number, latitude: number];
};

/** A delivery type, with its price for the route. */
export type ExpressDeliveryOption = {
  readonly id: string;
  readonly name?: Localised;
  readonly description?: Localised;
  readonly weightDescription?: Localised;
  readonly icon?: string;
  readonly deliveryFee?: number;
  /** It is available for this distance. */
  readonly available?: boolean;
  /** The service proposes it. */
  readonly autoSelected?: boolean;
  /** The ids of the weights that it can carry. */
  readonly supportedWeightOptions?: readonly string[];
};

/** The parts of a parcel's price, before and after the booking. Amounts in đồng. */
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
    /** The number that customer service uses. */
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
    /** The ids of the configured weight and kind; the note describes the kind "OTHERS". */
    readonly packageWeight?: string;
    readonly packageType?: string;
    readonly packageTypeNote?: string;
    /** The amount that the rider collects from the receiver. */
    readonly codAmount?: number;
    /** Shown struck through if it differs from the paid price. */
    readonly originalTotalPrice?: number;
    readonly rider?: Rider | null;
    readonly deliveryType?: string;
    /** The phone number for questions about this parcel. */
    readonly agentPhone?: string;
    /** The id of a configured reason, or a text. */
    readonly cancelReason?: string;
    readonly failedReason?: string;
  };

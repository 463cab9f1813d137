import type { BasketPrices } from '@/model/checkout/prices';
import type { DishErrorReason, DishLine, DishRecord } from '@/model/merchant/dish';
import type { DeliveryType } from '@/model/merchant/merchant';

type Position = readonly [longitude: number, latitude: number];

/** A basket as the service has checked and priced it. */
export type ValidatedOrder = BasketPrices & {
  readonly merchantId: string;
  /** Only for a group cart. */
  readonly groupCartId?: string;
  readonly dishes: readonly DishLine[];
  readonly deliveryType?: DeliveryType;
  readonly isPartner: boolean;
  /** The customer has an unfinished order at this merchant. */
  readonly hasDuplicateOrder: boolean;
  readonly showSurchargeIcon: boolean;
  readonly fromName: string;
  readonly fromAddress: string;
  readonly fromLocation: Position;
  readonly toAddress: string;
  readonly toLocation: Position;
};

/** What is wrong with single lines, and the basket as far as it can be priced. */
export type ItemCheck = {
  readonly order: ValidatedOrder;
  readonly errors: readonly { readonly uniqueId: string; readonly reason: DishErrorReason }[];
};

export type Recommendation = {
  readonly dishes: readonly DishRecord[];
  readonly discounts?: {
    readonly items?: readonly {
      readonly methodType: 'PERCENT' | 'AMOUNT';
      readonly methodValue: number;
      readonly targetValues?: readonly { readonly targetValue?: string }[];
    }[];
  };
};

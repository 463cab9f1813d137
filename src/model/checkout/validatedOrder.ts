import type { SurchargeFeeTypes } from '@/model/checkout/fees';
import type { DishErrorReason, DishLine } from '@/model/merchant/dish';
import type { DeliveryType, MerchantRecord } from '@/model/merchant/merchant';
import type { OrderPrices } from '@/model/order/prices';

type Position = readonly [longitude: number, latitude: number];

/** A basket as the service has checked and priced it. */
export type ValidatedOrder = OrderPrices & {
  readonly merchantId: string;
  /** Only for a group cart. */
  readonly groupCartId?: string;
  readonly dishes: readonly DishLine[];
  readonly deliveryType: DeliveryType;
  readonly dishTotalPrice: number;
  /** Before the dishes' own discounts. */
  readonly originalDishTotalPrice: number;
  /** Fees, by what they are for; they are part of the delivery fee. */
  readonly surcharges: readonly { readonly type: SurchargeFeeTypes; readonly amount: number }[];
  readonly isPartner: boolean;
  /** The customer has an unfinished order at this merchant. */
  readonly hasDuplicateOrder: boolean;
  /** Deliveries cost more than usual at the moment. */
  readonly showSurchargeIcon: boolean;
  readonly fromName: string;
  readonly fromAddress: string;
  readonly fromLocation: Position;
  readonly toAddress: string;
  readonly toLocation: Position;
};

/** The reasons why single lines were refused, and the basket as far as it can be priced. */
export type ItemCheck = {
  readonly order: ValidatedOrder;
  readonly errors: readonly { readonly uniqueId: string; readonly reason: DishErrorReason }[];
};

/** Dishes that go with a basket, and the discounts on them. */
export type Recommendation = Pick<MerchantRecord, 'dishes' | 'discounts'>;

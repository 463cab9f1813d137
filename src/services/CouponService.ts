import { atPlace, type Coordinates } from '@/model/coordinates';
import type { CouponList } from '@/model/coupon/coupon';
import type { ThirdPartyVoucher } from '@/model/coupon/voucher';
import type { OrderDish } from '@/model/merchant/dish';
import type { DeliveryType } from '@/model/merchant/merchant';
import type { PaymentMethodTypes } from '@/model/payment/method';
import { API } from '@/services/API';
import { path } from '@/services/path';

type Position = Coordinates | undefined;

/** `applicationId` 2 stands for parcels. */
type CouponQuery = { readonly deliveryType: DeliveryType; readonly merchantId?: string; readonly applicationId?: 2 };

/** The order for which a code is checked. */
type CouponCheck = {
  readonly merchantId: string;
  readonly userId?: string;
  readonly dishes: readonly OrderDish[];
  readonly paymentProvider: PaymentMethodTypes;
  /** The id of the saved card that pays. */
  readonly cardId?: string;
  readonly deliveryType: DeliveryType;
  readonly groupCartId?: string;
};

class CouponService extends API {
  getCoupons = (position: Position, query: CouponQuery) => this.get<CouponList>(path`coupons`, { ...query, ...atPlace(position) });
  checkCoupon = (code: string, check: CouponCheck) => this.post<unknown>(path`coupons/${code}/validate`, check);
  getCouponBox = (position: Position) => this.get<Partial<CouponList> | null>(path`coupon-wallets`, atPlace(position));
  getUserThirdPartyVouchers = (position: Position) =>
    this.get<{ readonly docs?: readonly ThirdPartyVoucher[] } | null>(path`promotion/external-vouchers`, {
      limit: 100,
      page: 1,
      ...atPlace(position),
    });
}

export const couponService = new CouponService();

import type { ExpressPrices } from '@/model/express/booking';
import { DEFAULT_EXPRESS_SURCHARGE_FEE, EXPRESS_SURCHARGES, type ExpressSurchargeId, getCODFee } from '@/model/express/surcharges';
import type { RootState } from '@/store';
import { selectExpressSurcharge } from '@/store/app/configs';

/** The price of the parcel in the form. Null when the newest one couldn't be loaded, because an older one may be wrong. */
export const selectExpressPrices = ({ express }: RootState) => (express.error ? null : express.estimatedBooking);
/** What the customer pays. */
export const selectExpressSubtotal = (state: RootState) => selectExpressPrices(state)?.grandTotalPrice;
/** Before discounts. */
export const selectExpressOriginalPrice = (state: RootState) => selectExpressPrices(state)?.totalPrice;

/** The rider's fee for collecting an amount; nothing without an amount. */
export const selectExpressCODFee = (state: RootState, cod?: number) => getCODFee(selectExpressSurcharge(state, EXPRESS_SURCHARGES.EXPRESS_COD), cod);

/** What one of the other extras costs. */
export const selectAddOnFee = (state: RootState, id: ExpressSurchargeId) =>
  selectExpressSurcharge(state, id)?.amount ?? DEFAULT_EXPRESS_SURCHARGE_FEE;

const addOns: readonly string[] = Object.values(EXPRESS_SURCHARGES);

/** What all extras of a parcel come to. */
export const getAddOnsFee = ({ surcharges }: ExpressPrices) =>
  (surcharges ?? []).reduce((sum, { type, amount = 0 }) => (addOns.includes(type) ? sum + amount : sum), 0);

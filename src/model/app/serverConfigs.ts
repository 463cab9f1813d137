import type { Localised } from '@/i18n/ownText';
import type { RatingReason } from '@/model/merchant/merchant';
import type { PaymentTypes } from '@/model/payment/method';
import type { CountryCode } from '@/utils/phoneNumber';

type StoreLinks = { readonly iOS: string; readonly android: string };

/** A choice that the service offers: why an order is cancelled, what a rider did well. */
export type Choice<Message = string> = { readonly id: string; readonly message: Message; readonly imgUrl?: string };

export type PaymentMethodConfig = {
  readonly name?: PaymentTypes;
  readonly isVisible?: boolean;
  readonly isActive?: boolean;
  readonly isAddable?: boolean;
  readonly userWhitelist?: readonly string[];
};

/** A fee for collecting money: a fixed amount, or a percentage with an upper limit. */
export type SurchargeRange = {
  readonly min: number;
  readonly max?: number;
  readonly type: 'AMOUNT' | 'PERCENT';
  readonly amount: number;
  readonly maxFee?: number;
};

export type ExpressSurcharge = {
  readonly id: string;
  readonly enabled?: boolean;
  readonly amount?: number;
  readonly minAmount?: number;
  readonly maxAmount?: number;
  readonly ranges?: readonly SurchargeRange[];
};

export type ExpressConfigs = {
  readonly payment?: { readonly method?: readonly PaymentMethodConfig[]; readonly description?: string };
  readonly surcharges?: readonly ExpressSurcharge[];
  readonly onGoingLimit?: number;
  readonly requestFormUrl?: string;
  readonly packageTypes?: readonly Choice[];
  readonly packageWeightOptions?: readonly Choice[];
  readonly userCancelReasons?: readonly Choice<Localised>[];
  readonly riderCancelReasons?: readonly Choice<Localised>[];
  readonly cancelBookingReasons?: readonly Choice<Localised>[];
  readonly failedBookingReasons?: readonly Choice<Localised>[];
  readonly systemCancelReasons?: readonly Choice<Localised>[];
};

export type GroupOrderConfigs = {
  readonly enable: boolean;
  readonly userWhitelist: readonly string[];
  readonly limitUsers: number;
  readonly merchantType: readonly string[];
  readonly applicableDeliveryType: readonly string[];
  /** Minutes after the last change before a guest may leave a cart that is being processed. */
  readonly timeToLeaveGroup?: number;
};

export type DeliveryValues = { readonly minimumOrderAmount?: number };
/** The general values, and under a merchant type's name the ones for that type. */
type DeliveryConfigs = DeliveryValues & { readonly [merchantType: string]: DeliveryValues | number | undefined };

/** The service's settings for the app. Each group can be missing; the selectors in `store/app/configs` add the defaults. */
export type ServerConfigs = {
  readonly app?: {
    readonly minVersion?: string;
    readonly appLink?: StoreLinks;
    readonly termsLink?: Localised;
    readonly privacyLink?: Localised;
    readonly helpCenterLink?: Localised;
    readonly claimLink?: string;
    readonly minimumSearchLength?: number;
  };
  readonly payment?: {
    readonly method?: readonly PaymentMethodConfig[];
    readonly description?: string;
    readonly storedCardLimit?: number;
    readonly linkedAppLimit?: number;
    readonly linkCardManual?: { readonly enable: boolean; readonly userWhitelist: readonly string[] };
  };
  readonly express?: ExpressConfigs;
  readonly service?: {
    readonly doorToDoor?: { readonly active: boolean; readonly amount: number };
    readonly heavyItemSurcharge?: { readonly active: boolean; readonly limit?: number };
    readonly coupon?: { readonly active: boolean };
    readonly delivery?: DeliveryConfigs;
  };
  readonly delivery?: DeliveryConfigs;
  readonly basket?: {
    readonly enabled?: boolean;
    readonly userWhitelist?: readonly string[];
    readonly countLimit?: number;
    readonly showBasketIcon?: { readonly screens?: readonly string[] };
    readonly showOngoingOrders?: { readonly screens?: readonly string[] };
  };
  readonly order?: {
    readonly ongoingLimit?: number;
    readonly groupOrder?: GroupOrderConfigs;
    readonly showDisclaimer?: Localised & { readonly status?: readonly string[] };
    readonly transitionScreenDelayInSecond?: number;
  };
  readonly otp?: { readonly provider?: string; readonly delay?: number };
  readonly chat?: {
    readonly enabled: boolean;
    readonly deliveryType: readonly string[];
    readonly sendBird: { readonly appId: string };
    readonly user?: { readonly whitelist?: readonly string[] };
  };
  readonly hippoChat?: { readonly applicableDeliveryType: readonly string[] };
  readonly riderTip?: {
    readonly newTooltip?: boolean;
    readonly applicableDeliveryType?: readonly string[];
    readonly limitedAmount?: { readonly min?: number; readonly max?: number };
  };
  readonly riderTracking?: { readonly applicableDeliveryType?: readonly string[] };
  readonly loyalty?: {
    readonly enabled: boolean;
    readonly userWhitelist: Readonly<Record<string, boolean>>;
    readonly disabledForNonPartner: boolean;
  };
  /** "common" for places outside the service's cities. */
  readonly city?: string;
  readonly search?: { readonly autoComplete?: boolean; readonly drowsel?: { readonly suggestedKeywords?: readonly string[] } };
  readonly help?: { readonly phone?: string };
  readonly merchant?: { readonly rating?: boolean };
  readonly merchantRateReasons?: { readonly like?: readonly RatingReason[]; readonly dislike?: readonly RatingReason[] };
  readonly riderRateReasonsByRate?: Readonly<Record<string, readonly Choice[]>>;
  readonly cancelReason?: readonly Choice[];
  readonly pickupCancelReason?: readonly Choice[];
  readonly enabledCountryCodes?: readonly CountryCode[];
  readonly occupations?: readonly (Choice & { readonly icon?: string })[];
  readonly limitForSavedAddresses?: number;
  readonly serviceAvailability?: { readonly title: string; readonly body: string; readonly imgUrl: string } | null;
  readonly cloneAppPackages?: readonly string[];
};

/** Keywords to search for, by sub-home. */
export type SearchSuggestions = Readonly<Record<string, readonly string[] | undefined>>;

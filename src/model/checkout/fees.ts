export const DeliveryFeeTypes = { minimumOrder: 'minimum_order', delivery: 'delivery', service: 'service_fee', dateTime: 'date_time' } as const;
export type DeliveryFeeTypes = (typeof DeliveryFeeTypes)[keyof typeof DeliveryFeeTypes];

/** The lines of an order's service surcharge. */
export const ServiceSurchargeTypes = { doorToDoor: 'door_to_door' } as const;

/** What a validated basket costs beside its dishes and their delivery. */
export const SurchargeFeeTypes = { unknown: 'UNKNOWN', minimumOrder: 'MINIMUM_ORDER', nonPartner: 'NON_PARTNER_SERVICE_FEE' } as const;
export type SurchargeFeeTypes = (typeof SurchargeFeeTypes)[keyof typeof SurchargeFeeTypes];

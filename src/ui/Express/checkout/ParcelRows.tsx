import { getOwnText } from '@/i18n/ownText';
import { type PlainTextKey, translate } from '@/i18n/translate';
import { EXPRESS_SURCHARGES } from '@/model/express/surcharges';
import { getPriceText } from '@/model/price';
import { selectDeliveryType, selectExpressAddOns, selectExpressPackageWeight, selectPackageText } from '@/store/express/express';
import { selectAddOnFee, selectExpressCODFee } from '@/store/express/prices';
import { useSelector } from '@/store/hooks';
import { DividerLine } from '@/ui/commons/DividerLine';
import { FittedText } from '@/ui/commons/FittedText';
import { Text } from '@/ui/commons/Text';
import { ExpressRow } from '@/ui/Express/ExpressRow';

const { EXPRESS_DOOR_TO_DOOR, EXPRESS_FRAGILE, EXPRESS_INSURANCE } = EXPRESS_SURCHARGES;

/** How heavy the parcel is, and what is in it. */
export function PackageView() {
  const weight = useSelector(selectExpressPackageWeight)?.message;
  const type = useSelector(selectPackageText);
  return (
    <ExpressRow icon="PackageOutlined" title={translate('express.item')}>
      <FittedText captionReg GREY_600 text={[weight, type].filter(Boolean).join(' • ')} />
    </ExpressRow>
  );
}

export function DeliveryTypeView() {
  const { name, description } = useSelector(selectDeliveryType) ?? {};
  return (
    <ExpressRow icon="Scooter" title={translate('express.delivery_type')}>
      <Text captionReg GREY_600 numberOfLines={1}>
        {`${getOwnText(name)} (${getOwnText(description)})`.replace(' ()', '')}
      </Text>
    </ExpressRow>
  );
}

/** The extras of the parcel, each with its fee. */
export function AddOnsView() {
  const { cod, isDoorToDoor, isFragileGoods, isInsurance } = useSelector(selectExpressAddOns);
  const codFee = useSelector((state) => selectExpressCODFee(state, cod));
  const doorToDoorFee = useSelector((state) => selectAddOnFee(state, EXPRESS_DOOR_TO_DOOR));
  const fragileFee = useSelector((state) => selectAddOnFee(state, EXPRESS_FRAGILE));
  const insuranceFee = useSelector((state) => selectAddOnFee(state, EXPRESS_INSURANCE));
  if (!cod && !isDoorToDoor && !isFragileGoods && !isInsurance) return null;
  return (
    <>
      <DividerLine type="inset" />
      <ExpressRow icon="SquarePlusOutlined" title={translate('express.add_ons')}>
        {cod ? <Extra name="express.cash_on_deliver_cod" fee={codFee} amount={cod} /> : null}
        {isDoorToDoor && <Extra name="express.door_to_door" fee={doorToDoorFee} />}
        {isFragileGoods && <Extra name="express.fragile_good_delivery" fee={fragileFee} />}
        {isInsurance && <Extra name="express.delivery_insurance" fee={insuranceFee} />}
      </ExpressRow>
    </>
  );
}

type ExtraProps = {
  readonly name: PlainTextKey;
  readonly fee?: number;
  /** The amount that the rider collects. */
  readonly amount?: number;
};

const Extra = ({ name, fee, amount }: ExtraProps) => (
  <Text captionReg GREY_700>
    {translate(name)}
    {fee ? ` (+${getPriceText(fee)})` : ''}
    {amount ? <Text captionReg GREY_500>{` • ${getPriceText(amount)}`}</Text> : null}
  </Text>
);

import type { ReactElement } from 'react';
import { type PlainTextKey, translate } from '@/i18n/translate';
import { EXPRESS_SURCHARGES, type ExpressSurchargeId } from '@/model/express/surcharges';
import { showModal } from '@/platform/messages/actionSheet';
import { useExpressSurcharges } from '@/store/app/configs';
import { updateDoorToDoor, updateFragileGoods, updateInsurance } from '@/store/express/actions';
import { selectExpressAddOns } from '@/store/express/express';
import { selectAddOnFee } from '@/store/express/prices';
import { useDispatch, useSelector } from '@/store/hooks';
import { DividerLine } from '@/ui/commons/DividerLine';
import { View } from '@/ui/commons/View';
import { AddOnRow } from './AddOnRow';
import { CODView } from './CODView';
import { FragileGoodsInfoSheet, InsuranceInfoSheet } from './InfoSheets';

const { EXPRESS_DOOR_TO_DOOR, EXPRESS_FRAGILE, EXPRESS_INSURANCE } = EXPRESS_SURCHARGES;

/** The extras for a parcel. */
export function AddOns() {
  const { isDoorToDoor, isFragileGoods, isInsurance } = useSelector(selectExpressAddOns);
  return (
    <View WHITE>
      <CODView />
      <Switch
        id={EXPRESS_DOOR_TO_DOOR}
        title="express.door_to_door"
        testID="door_to_door_update_button"
        isOn={isDoorToDoor}
        update={updateDoorToDoor}
      />
      <Switch
        id={EXPRESS_FRAGILE}
        title="express.fragile_good_delivery"
        testID="fragile_goods_update_button"
        isOn={isFragileGoods}
        update={updateFragileGoods}
        explanation={<FragileGoodsInfoSheet />}
      />
      <Switch
        id={EXPRESS_INSURANCE}
        title="express.delivery_insurance"
        testID="insurance_button"
        isOn={isInsurance}
        update={updateInsurance}
        explanation={<InsuranceInfoSheet />}
      />
    </View>
  );
}

type SwitchProps = {
  readonly id: ExpressSurchargeId;
  readonly title: PlainTextKey;
  readonly testID: string;
  readonly isOn: boolean;
  readonly update: typeof updateInsurance;
  readonly explanation?: ReactElement;
};

/** An extra with a fixed fee. The service may not offer it, or offer it for free. */
function Switch({ id, title: titleKey, testID, isOn, update, explanation }: SwitchProps) {
  const dispatch = useDispatch();
  const surcharge = useExpressSurcharges(id);
  const fee = useSelector((state) => selectAddOnFee(state, id));
  if (!surcharge?.enabled || !fee || surcharge.amount === null) return null;
  const title = translate(titleKey);
  return (
    <>
      <DividerLine type="inset" />
      <AddOnRow
        title={title}
        fee={fee}
        isOn={isOn}
        testID={testID}
        onToggle={() => void dispatch(update(!isOn))}
        onExplain={explanation && (() => showModal(explanation, { title, hiddenBottomSafeArea: true }))}
      />
    </>
  );
}

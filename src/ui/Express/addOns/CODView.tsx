import { translate } from '@/i18n/translate';
import { getPriceText } from '@/model/price';
import { showModal } from '@/platform/messages/actionSheet';
import { updateCOD } from '@/store/express/actions';
import { selectExpressAddOns } from '@/store/express/express';
import { selectExpressCODFee } from '@/store/express/prices';
import { useDispatch, useSelector } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { AddOnRow } from './AddOnRow';
import { CODAmountSheet } from './CODAmountSheet';
import { CODInfoSheet } from './CODInfoSheet';

/** The amount that the rider collects from the receiver for the sender. */
export function CODView() {
  const dispatch = useDispatch();
  const { cod } = useSelector(selectExpressAddOns);
  const fee = useSelector((state) => selectExpressCODFee(state, cod));
  const title = translate('express.cash_on_deliver_cod');
  const edit = () => showModal(<CODAmountSheet initialValue={cod} />, { title });
  return (
    <AddOnRow
      title={title}
      fee={fee}
      isOn={Boolean(cod)}
      testID={cod ? 'remove_cod_button' : 'cod_actionsheet'}
      onToggle={cod ? () => void dispatch(updateCOD(undefined)) : edit}
      onExplain={() => showModal(<CODInfoSheet />, { title, hiddenBottomSafeArea: true })}
      onPress={edit}
    >
      {cod ? (
        <Text title4Reg GREY_700 testID="cod_amount">
          {getPriceText(cod)}
        </Text>
      ) : null}
    </AddOnRow>
  );
}

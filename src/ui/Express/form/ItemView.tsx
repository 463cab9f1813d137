import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectExpressPackageWeight, selectPackageText } from '@/store/express/express';
import { useSelector } from '@/store/hooks';
import { DividerLine } from '@/ui/commons/DividerLine';
import { FittedText } from '@/ui/commons/FittedText';
import { Text } from '@/ui/commons/Text';
import { ExpressRow } from '@/ui/Express/ExpressRow';

const open = () => NavigationService.navigate('InputExpressDeliveryInfo', { showSender: false, showRecipient: false });

/** The content of the parcel, once it is entered. */
export function ItemView() {
  const weight = useSelector(selectExpressPackageWeight)?.message;
  const type = useSelector(selectPackageText);
  if (!type) return null;
  return (
    <>
      <DividerLine type="inset" />
      <ExpressRow icon="PackageOutlined" title={translate('express.item')} testID="express_item" onPress={open}>
        {weight ? (
          <FittedText captionReg GREY_600 text={`${weight} • ${type}`} />
        ) : (
          <Text captionReg GREY_600 numberOfLines={1}>
            <Text captionReg MINT_500>
              {translate('express.select_weight')}
            </Text>
            {` • ${type}`}
          </Text>
        )}
      </ExpressRow>
    </>
  );
}

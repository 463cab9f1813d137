import type { MerchantItemData } from '@/model/home/dynamicSection';
import { ColorPalette } from '@/ui/commons/theme';
import { IconText } from './IconText';

/** The merchant's name in at most two lines, with a mark for partners. */
export const MerchantName = ({ data: { isPartner, merchantName } }: { readonly data: MerchantItemData }) => (
  <IconText
    title3Reg
    GREY_950
    numberOfLines={2}
    iconName={isPartner ? 'Bookmark' : undefined}
    iconColor={ColorPalette.MINT_400}
    iconBaselineOffset={-2}
  >
    {merchantName}
  </IconText>
);

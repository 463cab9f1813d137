import { StyleSheet } from 'react-native';
import { Image } from '@/ui/commons/Image';
import { LogoPlaceholder } from '@/ui/commons/LogoPlaceholder';
import { ColorPalette } from '@/ui/commons/theme';
import { SoldOutVeil } from '@/ui/Merchant/dish/SoldOutVeil';
import { StockImageFlag } from './StockImageFlag';

type Props = {
  readonly uri: string;
  /** The small picture from the list, shown until the large one has loaded. */
  readonly thumbnailUri?: string;
  readonly isSoldOut?: boolean;
  readonly isStockImage?: boolean;
};

export const DishImage = ({ uri, thumbnailUri, isSoldOut, isStockImage }: Props) => (
  <LogoPlaceholder containerStyle={styles.frame}>
    <Image source={uri} placeholder={thumbnailUri} contentFit="cover" style={StyleSheet.absoluteFill} />
    {isSoldOut && <SoldOutVeil />}
    {isStockImage && <StockImageFlag />}
  </LogoPlaceholder>
);

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: ColorPalette.GREY_100 },
});

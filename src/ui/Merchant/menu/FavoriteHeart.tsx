import type { MerchantRecord } from '@/model/merchant/merchant';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn } from '@/store/account/auth';
import { useDispatch, useSelector } from '@/store/hooks';
import { requestSetFavoriteMerchant } from '@/store/merchant/actions';
import { useMerchantVisit } from '@/store/merchant/merchantScreen';
import { Icon, type IconProps } from '@/ui/commons/Icon';
import { ColorPalette } from '@/ui/commons/theme';
import { trackFavorite } from '@/ui/Merchant/trackMerchant';

type Props = IconProps & {
  readonly merchant: MerchantRecord;
  /** The icon for a favourite; `name` and `fill` are for other merchants. */
  readonly favoriteName: IconProps['name'];
};

/** Adds the merchant to the favourites, or removes it. The heart is pale until the service has confirmed the change, and ignores presses. */
export function FavoriteHeart({ merchant, favoriteName, name, fill, ...icon }: Props) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const { isFavorite, isFavoriteChanging } = useMerchantVisit(merchant.id);

  function press() {
    if (isFavoriteChanging) return;
    if (!isLoggedIn) return NavigationService.navigate('Login');
    dispatch(requestSetFavoriteMerchant.request({ merchantId: merchant.id, isFavorite: !isFavorite }));
    trackFavorite(merchant, !isFavorite);
  }

  return (
    <Icon
      {...icon}
      name={isFavorite ? favoriteName : name}
      width={24}
      height={24}
      fill={isFavorite ? ColorPalette.RED_400 : fill}
      opacity={isFavoriteChanging ? 0.4 : 1}
      testID="nav_favorite"
      onPress={press}
    />
  );
}

import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { selectIsLoggedIn, selectUserInfoSharing } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { Group } from './Group';
import { ListCard } from './ListCard';

/** Links to coupons, payment methods and data sharing. */
export function GeneralInfo() {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const infoSharing = useSelector(selectUserInfoSharing) ?? {};
  const hasSharing = !isLoggedIn || Object.keys(infoSharing).length > 0;
  return (
    <Group>
      <ListCard
        testID="coupon_box"
        icon="TicketOutlined"
        title={translate('title.couponBox')}
        onPress={() => NavigationService.navigate('CouponBox')}
      />
      <ListCard
        testID="payment_management"
        icon="WalletOutlined"
        title={translate('title.payment_management')}
        hasDivider={hasSharing}
        onPress={() => NavigationService.navigate(isLoggedIn ? 'PaymentManagement' : 'Login')}
      />
      {hasSharing && (
        <ListCard
          testID="information_sharing"
          icon="LockOutlined"
          title={translate('information_sharing_title')}
          hasDivider={false}
          onPress={() => NavigationService.navigate(isLoggedIn ? 'InfoSharingScreen' : 'Login')}
        />
      )}
    </Group>
  );
}

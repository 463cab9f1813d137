import type { RefObject } from 'react';
import type { View as NativeView } from 'react-native';
import { translate } from '@/i18n/translate';
import { TooltipFlagsType } from '@/model/app/guideFlags';
import { setTooltipStatus } from '@/store/app/actions';
import { useNeedShowTooltip } from '@/store/app/guideStatus';
import { useDispatch } from '@/store/hooks';
import { Text } from '@/ui/commons/Text';
import { ZRTooltip } from '@/ui/commons/tooltip/ZRTooltip';

/** Explains the heart button, once. */
export function FavoriteGuide({ heart }: { readonly heart: RefObject<NativeView | null> }) {
  const dispatch = useDispatch();
  const isNew = useNeedShowTooltip(TooltipFlagsType.favoriteMerchant);
  return (
    <ZRTooltip
      target={heart}
      isVisible={isNew}
      contentType="tooltip"
      alignment="trailing"
      duration={5000}
      onClose={() => dispatch(setTooltipStatus({ key: TooltipFlagsType.favoriteMerchant, status: true }))}
      content={
        <Text title4Reg WHITE>
          {translate('tooltip.favorite_merchant_guide')}
        </Text>
      }
    />
  );
}

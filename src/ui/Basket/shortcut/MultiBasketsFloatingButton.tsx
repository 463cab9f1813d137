import { useRef } from 'react';
import { type View as NativeView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { selectBasketsHomeDisplayNumber } from '@/store/basket/newBaskets';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { bottomSpace } from '@/ui/commons/layout';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette, Shadows } from '@/ui/commons/theme';
import { ZRTooltip } from '@/ui/commons/tooltip/ZRTooltip';
import { View } from '@/ui/commons/View';
import { MultiBasketsTooltipContent } from './MultiBasketsTooltipContent';
import { useIntroduction } from './useIntroduction';

type Props = {
  readonly showBasket: boolean;
  /** The button moves up to make room for a view at the lower edge. */
  readonly hasBottomView: boolean;
  readonly from: string;
};

/** The floating button to the list of baskets, with their number. The first few times it explains itself. */
export function MultiBasketsFloatingButton({ showBasket, hasBottomView, from }: Props) {
  const count = useSelector(selectBasketsHomeDisplayNumber);
  const isShown = showBasket && count > 0;
  const button = useRef<NativeView>(null);
  const introduction = useIntroduction(isShown);
  if (!isShown) return null;

  function open() {
    sendEvent('Select Multi Baskets Shortcut', { totalBasketsCount: count, from });
    NavigationService.navigate('BasketsListScreen');
  }

  return (
    <>
      <View ref={button} style={[styles.place, { bottom: hasBottomView ? RAISED : 50 }]}>
        <Touchable
          WHITE
          testID="cart_button"
          accessibilityLabel={`${translate('basket_list.page_title.basket_list')}, ${count}`}
          onPress={open}
          style={styles.button}
        >
          <Icon name="MultiBaskets" width={29} height={29} fill={ColorPalette.MINT_500} />
          <View RED_400 style={styles.badge}>
            <Text testID="cart_badge" captionMed WHITE>
              {count}
            </Text>
          </View>
        </Touchable>
      </View>
      <ZRTooltip
        target={button}
        isVisible={introduction.isVisible}
        isAbove
        alignment="leading"
        contentType="tooltip"
        duration={5000}
        content={<MultiBasketsTooltipContent onClose={introduction.close} />}
      />
    </>
  );
}

/** On phones with a home indicator, the view below is higher. */
const RAISED = bottomSpace > 0 ? 144 : 100;

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 24, width: 64, height: 64 },
  button: { ...Shadows.black04, width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    right: -2,
    top: -2,
    minWidth: 24,
    height: 24,
    paddingHorizontal: 4,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

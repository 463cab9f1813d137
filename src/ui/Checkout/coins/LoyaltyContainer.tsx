import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import type { LoyaltyConversionOption } from '@/model/loyalty/loyalty';
import { NavigationService } from '@/navigation/NavigationService';
import { useDispatch } from '@/store/hooks';
import { getLoyaltyConversion, selectLoyaltyOption } from '@/store/loyalty/actions';
import { useForLoyaltyContainer } from '@/store/loyalty/loyalty';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Picture } from '@/ui/commons/Picture';
import { Screen } from '@/ui/commons/Screen';
import { useLoadOnOpen } from '@/ui/commons/useLoadOnOpen';
import { View } from '@/ui/commons/View';
import { LoyaltyOptionRow } from './LoyaltyOptionRow';
import { LoyaltyTierBalanceHeader } from './LoyaltyTierBalanceHeader';

/** The discounts that the customer can get for coins on this order. */
export function LoyaltyContainer() {
  const dispatch = useDispatch();
  const { isLoading, error, loyaltyOptions = [] } = useForLoyaltyContainer();
  const [chosen, setChosen] = useState<LoyaltyConversionOption>();
  const load = useLoadOnOpen(() => dispatch(getLoyaltyConversion.request()));

  function apply() {
    if (!chosen) return;
    NavigationService.back();
    dispatch(selectLoyaltyOption(chosen));
  }

  return (
    <Screen
      title={translate('loyalty.order_payment.loyalty_container.nav_header')}
      dim
      isLoading={isLoading}
      error={loyaltyOptions.length === 0 ? error : null}
      onRetry={load}
    >
      <LoyaltyTierBalanceHeader />
      <ScrollView contentContainerStyle={styles.body}>
        <View role="radiogroup" style={styles.options}>
          {loyaltyOptions.map((option) => (
            <LoyaltyOptionRow key={option.name} item={option} isSelected={option.name === chosen?.name} onPress={setChosen} />
          ))}
        </View>
        <Picture name={chosen ? 'meow_reward' : 'meow_reward_disabled'} width={180} height={243} style={styles.cat} />
      </ScrollView>
      <ButtonArea>
        <AnimatedButton
          testID="apply_coins"
          text={translate('loyalty.order_payment.loyalty_container.btn_apply')}
          disabled={!chosen}
          onPress={apply}
        />
      </ButtonArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1 },
  options: { flexGrow: 1, gap: 12, padding: 16 },
  // The upper part of the picture is empty, so it moves up.
  cat: { alignSelf: 'flex-end', marginTop: -72, pointerEvents: 'none' },
});

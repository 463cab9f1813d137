import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { ask } from '@/platform/messages/ask';
import { AnimatedButton } from '@/ui/commons/AnimatedButton';
import { ButtonArea } from '@/ui/commons/ButtonArea';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useBackPress } from '@/ui/commons/useBackPress';
import { useLeave } from '@/ui/commons/useLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { ContactFields } from './ContactFields';
import { ItemInfoView } from './ItemInfoView';
import { useDeliveryInfo } from './useDeliveryInfo';

/** The form for sender, receiver and content. The changes apply only when it is confirmed. */
export function InputExpressDeliveryInfo() {
  const { showSender = true, showRecipient = true, showPackage = true } = useRouteParams<'InputExpressDeliveryInfo'>();
  const { info, isDirty, isOther, isComplete, change, save } = useDeliveryInfo();
  const close = useLeave();
  const body = useRef<ScrollView>(null);
  const scrollToEnd = () => void setTimeout(() => body.current?.scrollToEnd(), 0);
  // The field for describing the content is the last one.
  const showLastField = useEffectEvent(scrollToEnd);
  useEffect(() => {
    if (isOther) showLastField();
  }, [isOther]);

  async function leave() {
    const isSure =
      !isDirty ||
      (await ask({
        message: translate('express.your_information_is_not_saved'),
        confirm: translate('common.leave'),
        cancel: translate('common.stay'),
        isDestructive: true,
      }));
    if (isSure) close();
  }
  useBackPress(() => void leave(), isDirty);
  function confirm() {
    save();
    close();
  }

  return (
    <Screen title={translate('express.enter_delivery_information')} leave="Close" isSheet={false} onLeave={() => void leave()}>
      <ScrollView ref={body} keyboardShouldPersistTaps="handled" style={styles.ground} contentContainerStyle={styles.content}>
        <ContactFields whose="sender" side={info.sender} isOpenAtFirst={showSender} onChange={(sender) => change({ sender })} />
        <ContactFields whose="recipient" side={info.recipient} isOpenAtFirst={showRecipient} onChange={(recipient) => change({ recipient })} />
        <ItemInfoView info={info} isOther={isOther} isOpenAtFirst={showPackage} onChange={change} onOpen={scrollToEnd} />
      </ScrollView>
      <ButtonArea>
        <AnimatedButton testID="confirm_delivery_info" text={translate('common.confirm')} disabled={!isComplete} onPress={confirm} />
      </ButtonArea>
    </Screen>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ColorPalette.GREY_100 },
  content: { gap: 8, paddingBottom: 24 },
});

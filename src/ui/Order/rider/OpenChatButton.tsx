import { useEffect, useRef } from 'react';
import { translate } from '@/i18n/translate';
import type { Ride } from '@/model/order/order';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/platform/vendors/analytics';
import { lazyView } from '@/ui/commons/lazyView';
import { View } from '@/ui/commons/View';
import { RoundButton } from './RoundButton';

/** Opens the conversation with the rider, if there is one. */
export function OpenChatButton({ order: { id: orderId, status, chat } }: { readonly order: Ride }) {
  const hasStarted = chat?.started === true;
  const hadStarted = useRef(hasStarted);
  useEffect(() => {
    if (hasStarted && !hadStarted.current) sendEvent('Start chat in OTP');
    hadStarted.current = hasStarted;
  }, [hasStarted]);

  const channelId = chat?.channelId;
  if (!channelId) return null;
  const open = () => {
    if (status !== 'ASSIGNED' && status !== 'PICKED') return;
    NavigationService.navigate('ChatScreen', { channelId });
    sendEvent('Open Chat', { orderId, fromScreen: 'OrderTracking' });
  };
  return (
    <View>
      <RoundButton name="Chat" width={36} height={36} label={translate('icon.chat_rider')} testID="rider_chat" onPress={open} />
      {hasStarted && <UnreadBadge channelId={channelId} />}
    </View>
  );
}

const UnreadBadge = lazyView(() => import('@/ui/Chat/UnreadBadge'), { area: 'chat' });

import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { noSuchRecord } from '@/model/errors';
import { isVipIn } from '@/model/loyalty/promotionEvent';
import { selectIsLoggedIn } from '@/store/account/auth';
import { selectShownEventId } from '@/store/home/homeScreen';
import { useSelector } from '@/store/hooks';
import { usePromotionEvent } from '@/store/loyalty/usePromotionEvent';
import { ErrorView } from '@/ui/commons/ErrorView';
import { follow } from '@/ui/commons/motion';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { Screen } from '@/ui/commons/Screen';
import { ColorPalette } from '@/ui/commons/theme';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { View } from '@/ui/commons/View';
import { getContentPlace } from './layout';
import { useVipWelcome } from './useVipWelcome';
import { VizaRirHeader } from './VizaRirHeader';
import { VizaRirHubContent } from './VizaRirHubContent';
import { VizaRirWelcomeOverlay } from './VizaRirWelcomeOverlay';

/** The VIP programme. A link without an event opens the one that home shows. */
export function VizaRirScreen() {
  const shown = useSelector(selectShownEventId);
  const { eventId = shown } = useRouteParams<'VizaRir'>();
  return eventId ? <Programme eventId={eventId} /> : <Screen error={noSuchRecord} />;
}

/** Its explanation, and the deals for VIPs. */
function Programme({ eventId }: { readonly eventId: string }) {
  const { data: found, isLoading, error, reload } = usePromotionEvent(eventId);
  const event = found?.type === 'LOYALTY' ? found : null;
  const isVip = useSelector(selectIsLoggedIn) && isVipIn(event);
  const hasFailed = !event && Boolean(error || found);
  const [scrollY] = useState(() => new Animated.Value(0));
  const welcome = useVipWelcome(event, isVip);

  return (
    <Screen bar={null} containerStyle={styles.ground}>
      <Background uri={event?.assets?.backgroundUrl} isVip={isVip} scrollY={scrollY} />
      <VizaRirHeader event={event} isVip={isVip} scrollY={scrollY} hasFailed={hasFailed} />
      {event ? (
        <VizaRirHubContent event={event} isVip={isVip} scrollY={scrollY} isLoading={isLoading} error={error} reload={reload} />
      ) : (
        <EmptySheet>{hasFailed && <ErrorView error={found ? noSuchRecord : error} onPress={reload} />}</EmptySheet>
      )}
      {event && welcome.isShown && <VizaRirWelcomeOverlay event={event} onHide={welcome.hide} />}
    </Screen>
  );
}

type BackgroundProps = { readonly uri?: string; readonly isVip: boolean; readonly scrollY: Animated.Value };

/** The background, which grows when the content is pulled down. */
function Background({ uri, isVip, scrollY }: BackgroundProps) {
  const scale = follow(scrollY, [-220, 0], isVip ? [2.2, 2] : [1.6, 1.2]);
  const transform = [{ scale }, { translateX: isVip ? 20 : 0 }, { translateY: isVip ? -30 : 16 }];
  return <NetworkImage uri={uri} default={{ image: 'best_kiv_background' }} style={[styles.background, { transform }]} />;
}

/** Replaces the content while there is none. */
function EmptySheet({ children }: { readonly children: React.ReactNode }) {
  const { top, sheetTop } = getContentPlace(false);
  return (
    <View WHITE style={[styles.sheet, { marginTop: top + sheetTop }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { overflow: 'hidden', backgroundColor: ColorPalette.GREY_100 },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: 250 },
  sheet: { flex: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' },
});

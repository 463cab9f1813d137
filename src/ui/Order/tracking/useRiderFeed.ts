import { useEffect, useEffectEvent, useState } from 'react';
import type { Coordinates } from '@/model/coordinates';
import { readFeedMessage, TookanJobType, TookanTaskStatus, type TrackingSession } from '@/model/order/tracking';
import { sendEvent } from '@/platform/vendors/analytics';
import { followRider } from '@/platform/vendors/riderFeed';

type Rider = { readonly at: Coordinates; readonly heading: number; readonly jobType: number };

const EAST = 90;
const SILENCE = 60_000;

const report = (from: string, message: string) => sendEvent('OrderTracking error', { from, message });

/** The current position of the rider in a tracking session. Without a session it keeps the last position. */
export function useRiderFeed(session: TrackingSession | null, onJobDone: () => void) {
  const [rider, setRider] = useState<Rider>();

  const begin = useEffectEvent(({ riderLocation: at, jobType }: TrackingSession) => setRider({ at, jobType, heading: rider?.heading ?? EAST }));
  const take = useEffectEvent((text: string) => {
    const message = readFeedMessage(text);
    if (message?.kind === 'position') {
      setRider((last) => ({ at: message.coordinates, heading: message.heading, jobType: last?.jobType ?? TookanJobType.NONE }));
    }
    if (message?.kind !== 'job') return;
    setRider((last) => last && { ...last, jobType: message.type });
    if (message.status === TookanTaskStatus.Successful) onJobDone();
  });

  useEffect(() => {
    if (!session) return;
    begin(session);
    let watchdog: ReturnType<typeof setTimeout> | undefined;
    const watch = () => {
      clearTimeout(watchdog);
      if (session.jobType !== TookanJobType.DELIVERY) return;
      watchdog = setTimeout(() => report('timeOut', 'User have a no messages for 1 minute'), SILENCE);
    };
    const stop = followRider(session.sessionId, {
      onOpen: watch,
      onMessage(text) {
        watch();
        try {
          take(text);
        } catch (error) {
          report('onMessageReceived', error instanceof Error ? error.message : String(error));
        }
      },
      onError: report,
    });
    return () => {
      clearTimeout(watchdog);
      stop();
    };
  }, [session]);

  return rider;
}

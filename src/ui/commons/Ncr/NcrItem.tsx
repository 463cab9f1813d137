import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { clickAd, impressAd } from '@/store/app/actions';
import { selectIsClickCounted, selectIsImpressionCounted } from '@/store/app/adManagement';
import { selectNcrImpressionThrottleTimeMs, selectNcrVisibleThreshold } from '@/store/app/remoteConfigs';
import { useStore } from '@/store/hooks';
import { Touchable, type TouchableProps } from '@/ui/commons/Touchable';
import { NcrUserInteractionManager } from './NcrUserInteractionManager';

type Props<Data> = Omit<TouchableProps, 'onPress' | 'disabled'> & {
  /** What an advertiser wants to be called when the content was seen, and when it was pressed. */
  readonly impressionUrl?: string;
  readonly clickUrl?: string;
  readonly data?: Data;
  readonly onPress?: (data: Data | undefined) => void;
  /** Counts nothing; presses still arrive. */
  readonly disabled?: boolean;
};

/** Sponsored content: counts that it was seen and pressed. Reads the store only at those moments, so that lists scroll freely. */
export function NcrItem<Data>({ impressionUrl = '', clickUrl = '', data, onPress, disabled = false, ...properties }: Props<Data>) {
  const view = useRef<View>(null);
  const lastReport = useRef(0);
  const { getState, dispatch } = useStore();
  const isCounting = !disabled && impressionUrl !== '';

  const see = useEffectEvent((share: number) => {
    const state = getState();
    if (share < selectNcrVisibleThreshold(state) || selectIsImpressionCounted(state, impressionUrl)) return;
    if (Date.now() - lastReport.current < selectNcrImpressionThrottleTimeMs(state)) return;
    lastReport.current = Date.now();
    dispatch(impressAd.request(impressionUrl));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a recycled row shows another ad, which is measured anew.
  useEffect(() => (isCounting ? NcrUserInteractionManager.addNcrListener(view, (share) => see(share)) : undefined), [isCounting, impressionUrl]);

  const press = () => {
    if (!disabled && clickUrl && !selectIsClickCounted(getState(), clickUrl)) dispatch(clickAd.request(clickUrl));
    onPress?.(data);
  };
  return <Touchable ref={view} {...properties} onPress={press} />;
}

import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { clickAd, impressAd } from '@/store/app/actions';
import { selectIsClickCounted, selectIsImpressionCounted } from '@/store/app/adManagement';
import { selectNcrImpressionThrottleTimeMs, selectNcrVisibleThreshold } from '@/store/app/remoteConfigs';
import { useStore } from '@/store/hooks';
import { Touchable, type TouchableProps } from '@/ui/commons/Touchable';
import { NcrUserInteractionManager } from './NcrUserInteractionManager';

type Props<Data> = Omit<TouchableProps, 'onPress' | 'disabled'> & {
  /** The advertiser's addresses that count when the content is seen and pressed. */
  readonly impressionUrl?: string;
  readonly clickUrl?: string;
  readonly data?: Data;
  readonly onPress?: (data: Data | undefined) => void;
  /** Presses still work, but nothing is counted. */
  readonly disabled?: boolean;
};

/** An advertisement that counts when it is seen and pressed. It reads the store only at these moments, so that lists scroll smoothly. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reused row shows another advertisement, which is measured again.
  useEffect(() => (isCounting ? NcrUserInteractionManager.addNcrListener(view, (share) => see(share)) : undefined), [isCounting, impressionUrl]);

  const press = () => {
    if (!disabled && clickUrl && !selectIsClickCounted(getState(), clickUrl)) dispatch(clickAd.request(clickUrl));
    onPress?.(data);
  };
  return <Touchable ref={view} {...properties} onPress={press} />;
}

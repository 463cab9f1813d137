import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { FrameSequence } from '@/ui/commons/FrameSequence';
import { DeviceInitialWidth } from '@/ui/commons/layout';

type Props = { readonly frames?: ComponentProps<typeof FrameSequence>['frames']; readonly onPress?: () => void };

const size = { width: DeviceInitialWidth, height: Math.round(DeviceInitialWidth / 1.875) };

/** An animation for a customer who is waiting. */
export const StatusAnimation = ({ frames, onPress }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} testID="status_animation" style={styles.area}>
    {frames && <FrameSequence key={frames[0]} name="StatusSprite" {...size} frames={frames} rate={3} />}
  </Pressable>
);

const styles = StyleSheet.create({
  area: { ...size, alignSelf: 'center', marginTop: 16 },
});

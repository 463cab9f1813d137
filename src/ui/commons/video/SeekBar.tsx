import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { formatTime } from '@/utils/date';

type Props = { readonly currentTime: number; readonly duration: number; readonly onSeek: (seconds: number) => void };

export function SeekBar({ currentTime, duration, onSeek }: Props) {
  const [width, setWidth] = useState(0);
  const played = duration > 0 ? currentTime / duration : 0;
  return (
    <View style={styles.bar}>
      <Text overline1Reg WHITE>
        {formatTime(currentTime, duration)}
      </Text>
      <View
        role="slider"
        accessibilityLabel={translate('video.position')}
        aria-valuemin={0}
        aria-valuemax={Math.round(duration)}
        aria-valuenow={Math.round(currentTime)}
        style={styles.area}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={({ nativeEvent }) => width > 0 && onSeek((nativeEvent.locationX / width) * duration)}
      >
        <View style={styles.track}>
          <View WHITE style={[styles.played, { width: `${played * 100}%` }]} />
        </View>
      </View>
      <Text overline1Reg WHITE>
        {formatTime(duration, duration)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 22,
    height: 29,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  area: { flex: 1, height: '100%', justifyContent: 'center' },
  track: { height: 5, borderRadius: 16, overflow: 'hidden', backgroundColor: 'rgba(170, 170, 170, 0.32)', pointerEvents: 'none' },
  played: { height: '100%' },
});

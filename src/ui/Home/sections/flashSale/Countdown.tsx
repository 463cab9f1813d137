/*
 * Shows the time left until a given moment and draws it anew every second while mounted.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/ui/commons/Text';
import { View } from '@/ui/commons/View';
import { TIME_SEC_IN_MS } from '@/utils/time';

/**
 * Turns 3725 seconds into 01, 02 and 05. Hours aren't wrapped at a day, so 90000 seconds begin
 * with 25.
 */
const toDigits = (seconds: number) => [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => String(Math.floor(part)).padStart(2, '0'));

/** Hours, minutes and seconds, each on a box of its own. */
export function Countdown({ end }: { readonly end: number }) {
  const seconds = useSecondsUntil(end);
  return (
    <View role="timer" style={styles.row}>
      {toDigits(seconds).map((digits, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds always have the same position.
        <View key={place} style={styles.row}>
          {place > 0 && (
            <Text ORANGE_900 style={styles.digits}>
              :
            </Text>
          )}
          <View ORANGE_900 style={styles.box}>
            <Text WHITE style={styles.digits}>
              {digits}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Reads the clock at each tick instead of counting down, so late or skipped ticks don't add up to
 * an error.
 */
function useSecondsUntil(end: number) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), TIME_SEC_IN_MS);
    // Without this the timer would go on after the countdown has left the screen.
    return () => clearInterval(timer);
  }, []);
  // Rounds up, so 1.2 seconds left show as 2 and zero appears only at the end. After the end it
  // stays at zero.
  return Math.max(0, Math.ceil((end - now) / TIME_SEC_IN_MS));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  box: { minWidth: 24, alignItems: 'center', paddingHorizontal: 2, borderRadius: 4 },
  digits: { fontFamily: 'Roboto-Bold', fontSize: 16, lineHeight: 22, fontVariant: ['tabular-nums'] },
});

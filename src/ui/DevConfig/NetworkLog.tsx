import { useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { getLoggedRequests, type LoggedRequest, onLoggedRequest } from '@/platform/network/networkLogger';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

/** The app's requests since its start, the newest first; a press opens one. */
export function NetworkLog() {
  const requests = useSyncExternalStore(onLoggedRequest, getLoggedRequests);
  return (
    <View GREY_950 style={styles.list}>
      {requests.map((request) => (
        <Entry key={request.id} {...request} />
      ))}
    </View>
  );
}

function Entry({ method, address, status, milliseconds, sent, received }: LoggedRequest) {
  const [isOpen, setIsOpen] = useState(false);
  const isGood = typeof status === 'number' && status < 400;
  return (
    <Touchable style={styles.entry} onPress={() => setIsOpen(!isOpen)}>
      <Text body1Med WHITE>{`${method} ${address}`}</Text>
      <Text captionReg GREEN_400={isGood} RED_300={!isGood}>{`${status} · ${milliseconds} ms`}</Text>
      {isOpen && (
        <Text captionReg GREY_300 selectable>
          {JSON.stringify({ sent, received }, null, 2)}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  list: { minHeight: 320 },
  entry: { gap: 4, padding: 16, borderBottomWidth: 1, borderBottomColor: ColorPalette.GREY_800 },
});

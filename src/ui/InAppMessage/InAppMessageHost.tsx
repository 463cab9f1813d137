import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { countMessageAction, type InAppMessage, type InAppMessageButton, inAppMessages } from '@/platform/vendors/inAppMessages';
import { selectUser } from '@/store/account/auth';
import { useSelector } from '@/store/hooks';
import { AboveSheets } from '@/ui/commons/AboveSheets';
import { Backdrop } from '@/ui/commons/Backdrop';
import { Image } from '@/ui/commons/Image';
import { glide } from '@/ui/commons/motion';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { useBackPress } from '@/ui/commons/useBackPress';
import { useModalLayer } from '@/ui/commons/useModalLayer';
import { View } from '@/ui/commons/View';

/** Shows the marketing service's messages above all screens, one after another. */
export function InAppMessageHost() {
  const message = useSyncExternalStore(inAppMessages.subscribe, inAppMessages.getFirst);
  if (!message) return null;
  return (
    <AboveSheets opening={message.id} isModal>
      <MessageCard key={message.id} {...message.question} onClose={message.answer} />
    </AboveSheets>
  );
}

function MessageCard({ title, message, image, buttons = [], onClose }: InAppMessage & { readonly onClose: () => void }) {
  const user = useSelector(selectUser);
  const [presence] = useState(() => new Animated.Value(0));

  const press = ({ clickAction, uri }: InAppMessageButton) => {
    onClose();
    if (clickAction !== 'uri' || !uri) return;
    NavigationService.openUrl(uri);
    countMessageAction(uri, user?.id);
  };

  const layer = useModalLayer(title || message);
  useBackPress(onClose);
  useEffect(() => {
    glide(presence, 1, 240).start();
  }, [presence]);

  return (
    <Animated.View {...layer} style={[styles.backdrop, { opacity: presence }]}>
      <Backdrop onPress={onClose} />
      <Animated.View style={[styles.card, { transform: [{ translateY: presence.interpolate({ inputRange: [0, 1], outputRange: [40, 0] }) }] }]}>
        {image ? (
          <View MINT_50 style={styles.picture}>
            <Image source={image} contentFit="contain" style={styles.image} />
          </View>
        ) : null}
        <View style={styles.texts}>
          {title ? (
            <Text title2Bold GREY_950 role="heading" style={styles.text}>
              {title}
            </Text>
          ) : null}
          {message ? (
            <Text body1Reg GREY_700 style={styles.text}>
              {message}
            </Text>
          ) : null}
        </View>
        {buttons.length > 0 ? (
          <View style={styles.buttons}>
            {buttons.map((button) => {
              const isMain = button.clickAction === 'uri';
              return (
                <Touchable key={button.text} GREY_100 MINT_400={isMain} style={styles.button} onPress={() => press(button)}>
                  <Text title3Med GREY_700 WHITE={isMain} style={styles.text}>
                    {button.text}
                  </Text>
                </Touchable>
              );
            })}
          </View>
        ) : null}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: ColorPalette.BLACK_BACKGROUND_RGB,
  },
  card: { width: '100%', maxWidth: 360, borderRadius: 20, overflow: 'hidden', backgroundColor: ColorPalette.WHITE },
  picture: { height: 168, alignItems: 'center', justifyContent: 'center' },
  image: { width: 128, height: 128 },
  texts: { gap: 8, paddingHorizontal: 24, paddingTop: 20, paddingBottom: 24 },
  text: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  button: { flex: 1, minHeight: 48, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 12 },
});

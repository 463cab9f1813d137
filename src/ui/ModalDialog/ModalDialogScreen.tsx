import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import type { RouteParams } from '@/navigation/routes';
import { answerDialog, getSubtitleView } from '@/platform/messages/dialog';
import type { DialogAnswer } from '@/platform/messages/dialogParams';
import { Backdrop } from '@/ui/commons/Backdrop';
import { Image } from '@/ui/commons/Image';
import { glide } from '@/ui/commons/motion';
import { Picture } from '@/ui/commons/Picture';
import { isPictureName } from '@/ui/commons/pictures/scenes';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { useBackPress } from '@/ui/commons/useBackPress';
import { useLeave } from '@/ui/commons/useLeave';
import { useModalLayer } from '@/ui/commons/useModalLayer';
import { useOnLeave } from '@/ui/commons/useOnLeave';
import { useRouteParams } from '@/ui/commons/useRouteParams';
import { DialogButtons } from './DialogButtons';

/** The screen for the app's dialogs, opened by `openDialog`. A new dialog replaces the last one. */
export function ModalDialogScreen() {
  const params = useRouteParams<'ModalDialog'>();
  return <ModalDialog key={params.id} {...params} />;
}

function ModalDialog(dialog: RouteParams['ModalDialog']) {
  const { id, image, title, subtitle } = dialog;
  const subtitleView = getSubtitleView(id);
  const answer = useRef<DialogAnswer>(undefined);
  const [presence] = useState(() => new Animated.Value(0));

  const leave = useLeave();
  const fade = (toValue: number) => glide(presence, toValue, 160);

  // Only the first press counts. Further ones are ignored here, so that they don't reach the screen below.
  const close = (pressed: DialogAnswer) => {
    if (answer.current) return;
    answer.current = pressed;
    fade(0).start(({ finished }) => finished && leave());
  };

  const layer = useModalLayer(title);
  useBackPress(() => close('closed'));
  useOnLeave(() => answerDialog(id, answer.current ?? 'closed'), id);
  useEffect(() => () => presence.stopAnimation(), [presence]);
  const appear = useEffectEvent(() => fade(1).start());
  useEffect(() => appear(), []);

  return (
    <Animated.View {...layer} style={[styles.backdrop, dialog.containerStyle, { opacity: presence }]}>
      <Backdrop disabled={!dialog.dismissWhenTouchOutside} onPress={() => close('cancel')} />
      <Animated.View
        style={[
          styles.card,
          dialog.contentContainerStyle,
          { transform: [{ scale: presence.interpolate({ inputRange: [0, 1], outputRange: [0.95, 1] }) }] },
        ]}
      >
        <ScrollView bounces={false} style={styles.content}>
          {image ? <DialogImage image={image} /> : null}
          {title ? (
            <Text title2Bold GREY_950 role="heading" style={[styles.text, dialog.titleStyle]}>
              {title}
            </Text>
          ) : null}
          {subtitleView ??
            (subtitle ? (
              <Text title3Reg GREY_950 style={[styles.text, dialog.subtitleStyle]}>
                {subtitle}
              </Text>
            ) : null)}
        </ScrollView>
        <DialogButtons {...dialog} onPress={close} />
      </Animated.View>
    </Animated.View>
  );
}

const IMAGE_SIZE = 174;

const DialogImage = ({ image }: { readonly image: string }) =>
  isPictureName(image) ? (
    <Picture name={image} width={IMAGE_SIZE} height={IMAGE_SIZE} style={styles.image} />
  ) : (
    <Image source={image} contentFit="contain" style={[styles.image, { width: IMAGE_SIZE, height: IMAGE_SIZE }]} />
  );

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16, backgroundColor: ColorPalette.BLACK_BACKGROUND_RGB },
  card: { width: '100%', maxWidth: 420, maxHeight: '100%', padding: 16, borderRadius: 8, overflow: 'hidden', backgroundColor: ColorPalette.WHITE },
  content: { flexGrow: 0 },
  image: { alignSelf: 'center' },
  text: { marginTop: 4, textAlign: 'center' },
});

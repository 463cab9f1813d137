import { useEffect, useRef, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { alerts } from '@/platform/messages/alert';
import type { AlertOptions } from '@/platform/messages/alertOptions';
import { Text } from './Text';
import { ColorPalette } from './theme';
import { useBackPress } from './useBackPress';
import { View } from './View';

/** Shows the browser's alerts above everything else, one after another. */
export function AlertHost() {
  const alert = useSyncExternalStore(alerts.subscribe, alerts.getFirst);
  // An alert stays open at Back. At home, too, the browser needs a step for that: otherwise Back would leave the app.
  useBackPress(() => undefined, alert !== undefined);
  return alert ? <AlertDialog key={alert.id} {...alert.question} onAnswer={alert.answer} /> : null;
}

const FADE = 160;

function AlertDialog({
  title,
  message,
  buttons = [{ text: translate('alert.button.ok') }],
  onAnswer,
}: AlertOptions & { readonly onAnswer: (position: number) => void }) {
  const dialog = useRef<HTMLDialogElement>(null);
  const isAnswered = useRef(false);

  useEffect(() => {
    const opener = document.activeElement;
    dialog.current?.showModal();
    // Otherwise the browser would draw a focus ring around the first button.
    dialog.current?.focus();
    // The alert ignores presses while it appears, so that a double tap can't answer two alerts.
    dialog.current?.animate([{ opacity: 0, pointerEvents: 'none' }, { pointerEvents: 'none' }], { duration: FADE, easing: 'ease-out' });
    dialog.current?.firstElementChild?.animate([{ transform: 'scale(1.12)' }, {}], { duration: FADE, easing: 'ease-out' });
    return () => (opener as HTMLElement | null)?.focus?.({ preventScroll: true });
  }, []);

  // Only the first press counts. Further ones are ignored here, so that they don't reach the screen below.
  const answer = (position: number) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    dialog.current?.animate({ opacity: 0 }, { duration: FADE, fill: 'forwards' });
    setTimeout(onAnswer, FADE, position);
  };

  // The browser closes a dialog at the second Escape, even if the first one was prevented: then it is opened again.
  const pressEscape = () => {
    const way = buttons.length === 1 ? 0 : buttons.findIndex(({ style }) => style === 'cancel');
    if (way >= 0) answer(way);
  };

  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      tabIndex={-1}
      aria-label={title || message}
      aria-describedby="alert-message"
      style={backdrop}
      onCancel={(event) => {
        event.preventDefault();
        pressEscape();
      }}
      onClose={() => dialog.current?.showModal()}
    >
      <View WHITE style={styles.card}>
        <ScrollView contentContainerStyle={styles.texts}>
          {title ? (
            <Text title3Med GREY_950 style={styles.text}>
              {title}
            </Text>
          ) : null}
          {message ? (
            <Text body1Reg GREY_700 style={styles.text} nativeID="alert-message">
              {message}
            </Text>
          ) : null}
        </ScrollView>
        <View GREY_200 style={styles.buttons}>
          {buttons.map(({ text, style }, position) => (
            <Pressable
              key={text}
              role="button"
              style={({ pressed }) => [styles.button, buttons.length > 2 && styles.wide, pressed && styles.pressed]}
              onPress={() => answer(position)}
            >
              <Text title3Med MINT_600 GREY_600={style === 'cancel'} RED_500={style === 'destructive'} style={styles.text}>
                {text}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </dialog>
  );
}

const backdrop = {
  position: 'fixed',
  inset: 0,
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 24,
  border: 0,
  outline: 'none',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  background: ColorPalette.BLACK_BACKGROUND_RGB,
} as const;

const styles = StyleSheet.create({
  card: { width: 288, maxHeight: '100%', borderRadius: 14, overflow: 'hidden', boxShadow: '0px 12px 32px rgba(0, 0, 0, 0.2)' },
  texts: { paddingHorizontal: 20, paddingVertical: 22, gap: 6 },
  text: { textAlign: 'center' },
  // The gaps are visible as thin lines, whether the buttons are side by side or in a column.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 1, paddingTop: 1 },
  button: {
    flexGrow: 1,
    minWidth: '49%',
    minHeight: 48,
    justifyContent: 'center',
    padding: 12,
    backgroundColor: ColorPalette.WHITE,
    outlineColor: ColorPalette.MINT_400,
    outlineOffset: -3,
  },
  wide: { minWidth: '100%' },
  pressed: { backgroundColor: ColorPalette.GREY_100 },
});

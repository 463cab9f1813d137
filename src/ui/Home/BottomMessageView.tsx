import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { selectServiceAvailableMessage } from '@/store/app/configs';
import { MarkdownText } from '@/ui/commons/MarkdownText';
import { NetworkImage } from '@/ui/commons/NetworkImage';
import { ColorPalette } from '@/ui/commons/theme';

type Props = {
  readonly message?: ReturnType<typeof selectServiceAvailableMessage>;
  /** Shows only the headline. */
  readonly isFold: boolean;
};

const PICTURE = 80;
const DURATION = 100;

/** A message at the lower edge that there is no delivery to the address. It doesn't catch touches. */
export function BottomMessageView({ message, isFold }: Props) {
  const [shown] = useState(() => new Animated.Value(0));
  const [open] = useState(() => new Animated.Value(isFold ? 0 : 1));
  const hasMessage = Boolean(message?.title);
  useEffect(() => {
    const move = (value: Animated.Value, toValue: number) => Animated.timing(value, { toValue, duration: DURATION, useNativeDriver: false });
    Animated.parallel([move(shown, hasMessage ? 1 : 0), move(open, hasMessage && !isFold ? 1 : 0)]).start();
  }, [shown, open, hasMessage, isFold]);
  if (!message || !hasMessage) return null;

  const { title, body, imgUrl } = message;
  const bottom = shown.interpolate({ inputRange: [0, 1], outputRange: [-70, 0] });
  const marginRight = open.interpolate({ inputRange: [0, 1], outputRange: [10, imgUrl ? PICTURE + 10 : 10] });
  return (
    <Animated.View style={[styles.strip, { opacity: shown, bottom }]}>
      <Animated.View style={[styles.text, { marginRight }]}>
        <MarkdownText text={body && !isFold ? `${title}  \n${body}` : title} styles={textStyles} />
      </Animated.View>
      {imgUrl && !isFold ? (
        <Animated.View style={[styles.picture, { opacity: open }]}>
          <NetworkImage uri={imgUrl} style={styles.image} />
        </Animated.View>
      ) : null}
    </Animated.View>
  );
}

const textStyles = {
  paragraph: { color: ColorPalette.WHITE, fontSize: 13, lineHeight: 20 },
  strong: { color: ColorPalette.ORANGE_900 },
};

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    minHeight: 40,
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
    pointerEvents: 'none',
  },
  text: { marginLeft: 10, paddingVertical: 10 },
  picture: { position: 'absolute', right: 0, bottom: 0 },
  image: { width: PICTURE, height: PICTURE },
});

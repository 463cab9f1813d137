/*
 * Shows a search field whose text moves through the placeholder and the suggested keywords, and
 * reports the keyword in view when pressed. `Rotation` shifts a column of texts behind a window
 * one line high, driven by one animated `position` that counts texts. A listener passes the
 * current index up to the `shown` ref, which the press handler reads, so the moving texts cause no
 * renders.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '@/i18n/translate';
import { selectDrowselSuggestedKeywords } from '@/store/app/configs';
import { useSelector } from '@/store/hooks';
import { Icon } from '@/ui/commons/Icon';
import { follow, isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { Text } from '@/ui/commons/Text';
import { Touchable } from '@/ui/commons/Touchable';
import { ColorPalette } from '@/ui/commons/theme';
import { View } from '@/ui/commons/View';

type Props = { readonly style?: StyleProp<ViewStyle>; readonly onPress: (keyword: string) => void };

/**
 * The height of a text, the height of the window and the shift for each step. They must stay
 * equal, or the texts come to rest partly out of view.
 */
const LINE = 25;

/** Shows popular keywords, one after another. */
export function RotatingKeywordSearchBox({ style, onPress }: Props) {
  const keywords = useSelector(selectDrowselSuggestedKeywords);
  const placeholder = translate('placeholder.find_merchant_or_product');
  // The first text is repeated at the end, so that the animation starts again without a jump.
  const texts = keywords.length > 0 ? [placeholder, ...keywords, placeholder] : [placeholder];
  // An index into `texts`, where 0 is the placeholder, so a keyword is found one place lower. With
  // keywords a and b the texts are placeholder, a, b, placeholder: index 2 gives b, while 0 and 3
  // find nothing and report an empty string.
  const shown = useRef(0);
  // The key is made of the texts, so a changed keyword list mounts a new `Rotation` with its
  // position at 0.
  return (
    <Touchable
      activeOpacity={0.8}
      accessibilityLabel={placeholder}
      hitSlop={2}
      onPress={() => onPress(keywords[shown.current - 1] ?? '')}
      style={[style, styles.box]}
    >
      <Icon name="Search" width={20} height={20} fill={ColorPalette.GREY_600} />
      <Rotation
        key={texts.join()}
        texts={texts}
        onShow={(index) => {
          shown.current = index;
        }}
      />
    </Touchable>
  );
}

function Rotation({ texts, onShow }: { readonly texts: readonly string[]; readonly onShow: (index: number) => void }) {
  const isFocused = useIsFocused();
  const [position] = useState(() => new Animated.Value(0));
  const count = texts.length;

  // biome-ignore lint/correctness/useExhaustiveDependencies: `onShow` only stores the index, so any version of it will do.
  useEffect(() => {
    // A lone placeholder has nothing to rotate. When the screen loses focus, the cleanup stops the
    // loop, and a new one starts when the focus returns.
    if (count === 1 || !isFocused) return;
    // During a step `Math.floor` still gives the text that is leaving; the index changes once the
    // next one has arrived.
    const listener = position.addListener(({ value }) => onShow(Math.floor(value)));
    const rotation = rotate(position, count);
    rotation.start();
    return () => {
      rotation.stop();
      position.removeListener(listener);
    };
  }, [count, isFocused, position]);

  return (
    <View style={styles.window}>
      <Animated.View style={[styles.texts, { transform: [{ translateY: toShift(position, count) }] }]}>
        {texts.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the first text is in the list twice.
          <Text key={index} body1Reg GREY_600 numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * Builds an endless loop over whole positions. With four texts it waits 2 s and moves for 0.3 s to
 * reach 1, then likewise 2 and 3, then runs on to 4 in 0.5 s before the value returns to 0.
 * Unwanted motion cuts the moves to no time but keeps the waits.
 */
function rotate(position: Animated.Value, count: number) {
  const moveTo = (toValue: number, duration: number) =>
    Animated.timing(position, { toValue, duration: isMotionUnwanted() ? 0 : duration, easing: Easing.inOut(Easing.ease), useNativeDriver });
  const steps = Array.from({ length: count - 1 }, (_, index) => [Animated.delay(2000), moveTo(index + 1, 300)]);
  return Animated.loop(Animated.sequence([...steps.flat(), moveTo(count, 500)]));
}

/** Each text stays for a while before the next one moves up. */
function toShift(position: Animated.Value, count: number): Animated.AnimatedInterpolation<number> | number {
  // One text would give a single point, with nothing to interpolate between.
  if (count === 1) return 0;
  // From n to n + 0.3 the shift stays at -25 * n, and the rest of the step moves to the next line.
  // Four texts give the points 0, 1, 1.3, 2, 2.3, 3, 3.3 and the shifts 0, -25, -25, -50, -50,
  // -75, -75. The flat end holds the repeated placeholder still until the loop returns to 0, where
  // the same words stand.
  const rests = Array.from({ length: count - 1 }, (_, index) => index + 1);
  return follow(position, [0, ...rests.flatMap((index) => [index, index + 0.3])], [0, ...rests.flatMap((index) => [-LINE * index, -LINE * index])]);
}

const styles = StyleSheet.create({
  box: { gap: 8 },
  /** Hides the texts before and after. */
  window: { flex: 1, height: LINE, overflow: 'hidden' },
  texts: { alignSelf: 'flex-start' },
  text: { height: LINE, paddingTop: 2 },
});

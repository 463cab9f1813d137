import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, useWindowDimensions } from 'react-native';
import { translate } from '@/i18n/translate';
import { type AnimationName, type Campaign, planFlight } from '@/model/loyalty/flyingCampaign';
import { isPageAddress } from '@/platform/addresses';
import { playSound } from '@/platform/device/sound';
import { captureException } from '@/platform/vendors/crashReports';
import { Image } from '@/ui/commons/Image';
import { StatusBarHeight } from '@/ui/commons/layout';
import { isMotionUnwanted, useNativeDriver } from '@/ui/commons/motion';
import { View } from '@/ui/commons/View';
import { isIOS } from '@/utils/system';
import { Sprite } from './Sprite';

type Props = {
  readonly campaign: Campaign;
  /** Called once, with true if the customer has caught the object. */
  readonly onComplete: (hasCaught: boolean) => void;
};

/** The speed of each animation, as a factor of the campaign's frame rate. */
const paces = { appear: 1, walk: 1.2, catched: 0.5, end: 1, disappear: 1 };
/** The game doesn't wait longer than this for its sound, in milliseconds. */
const PATIENCE = 3000;

/** A game: an object flies over the screen until the customer catches it or the time is up. */
export function FlyingCampaign({ campaign, onComplete }: Props) {
  const { width, height } = useWindowDimensions();
  const [flight] = useState(() => planFlight(campaign, { width, height, top: StatusBarHeight }));
  const { path, rise, fly, halt } = useFlight(campaign.speed);
  const [animation, setAnimation] = useState<AnimationName>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  const isGone = useRef(false);
  const canDrag = isIOS && !campaign.isPressed;

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      clearTimeout(timer.current);
    };
  }, []);

  async function begin() {
    await Promise.race([play(campaign.soundStart), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
    if (isGone.current) return;
    setAnimation('appear');
    timer.current = setTimeout(runOut, campaign.duration * 1000);
  }

  const runOut = () => setAnimation((current) => (current === 'end' ? current : isHeld.current ? 'end' : 'disappear'));

  function touch() {
    if (animation === 'end') return;
    if (canDrag) clearTimeout(timer.current);
    isHeld.current = canDrag;
    halt();
    setAnimation('catched');
  }

  function letGo() {
    if (animation === 'end') return;
    isHeld.current = false;
    clearTimeout(timer.current);
    void play(campaign.soundEnd);
    setAnimation('end');
  }

  function goOn() {
    if (animation === 'appear') {
      fly();
      setAnimation('walk');
    } else if (animation !== 'walk') onComplete(animation === 'end');
  }

  // A caught object still takes touches: the browser's click comes after the finger has left, and would press what lies below.
  const isVisible = animation !== undefined && animation !== 'appear';
  const { offset, handlers } = useCatch({ canDrag, touch, letGo });
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      {campaign.backgroundImage && isPageAddress(campaign.backgroundImage) ? (
        <Image source={campaign.backgroundImage} style={[StyleSheet.absoluteFill, styles.backdrop]} />
      ) : null}
      <Animated.View style={[styles.holder, { transform: offset.getTranslateTransform() }]}>
        <Animated.View
          {...handlers}
          testID="flying_object"
          role="button"
          aria-label={translate('gifthub.loyalty_challenge_play')}
          style={[
            styles.object,
            { pointerEvents: isVisible ? 'auto' : 'none' },
            {
              opacity: path.interpolate({ inputRange: [0, 0.01, 0.25, 0.5, 0.75, 1], outputRange: [0, 1, campaign.opacity, 1, campaign.opacity, 1] }),
              transform: [
                { translateX: path.interpolate(flight.x) },
                { translateY: rise.interpolate(flight.y) },
                { scale: path.interpolate({ inputRange: [0, 0.02, 0.03, 1], outputRange: [0.7, 1.1, 1, 1] }) },
              ],
            },
          ]}
        >
          <Sprite
            sheet={campaign.sheet}
            columns={campaign.columns}
            rows={campaign.rows}
            width={campaign.imageWidth}
            frames={animation && campaign.animations[animation]}
            fps={campaign.fps * (animation ? paces[animation] : 1)}
            isLoop={animation === 'walk' || animation === 'catched'}
            onReady={begin}
            onEnd={goOn}
          />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const play = (sound?: string) => (sound && isPageAddress(sound) ? playSound(sound).catch(captureException) : undefined);

/** Two values that repeatedly go from 0 to 1: one moves the object sideways, one up and down. */
function useFlight(speed: number) {
  const [path] = useState(() => new Animated.Value(0));
  const [rise] = useState(() => new Animated.Value(0));
  const halt = () => {
    path.stopAnimation();
    rise.stopAnimation();
  };
  const loop = (value: Animated.Value, seconds: number, easing: (part: number) => number) =>
    Animated.loop(Animated.timing(value, { toValue: 1, duration: seconds * 1000, easing, useNativeDriver })).start();
  function fly() {
    if (isMotionUnwanted()) {
      path.setValue(0.5);
      rise.setValue(0.5);
      return;
    }
    loop(path, speed, Easing.bounce);
    loop(rise, speed / 2, Easing.sin);
  }
  return { path, rise, fly, halt };
}

type Catch = { readonly canDrag: boolean; readonly touch: () => void; readonly letGo: () => void };

/** Touching the object catches it, and the finger can drag it. */
function useCatch(now: Catch) {
  const latest = useRef(now);
  useEffect(() => {
    latest.current = now;
  });
  const [offset] = useState(() => new Animated.ValueXY());
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => latest.current.touch(),
      onPanResponderMove: (_, { dx, dy }) => latest.current.canDrag && offset.setValue({ x: dx, y: dy }),
      onPanResponderRelease: () => latest.current.letGo(),
      onPanResponderTerminate: () => latest.current.letGo(),
    }),
  );
  return { offset, handlers: responder.panHandlers };
}

const styles = StyleSheet.create({
  // Beyond the edge, the object would make a browser's page larger than its window.
  layer: { overflow: 'hidden', pointerEvents: 'box-none' },
  backdrop: { pointerEvents: 'none' } as object,
  holder: { position: 'absolute', top: 1, left: 1, width: 1, height: 1, pointerEvents: 'box-none' },
  object: { position: 'absolute', top: 0, left: 0 },
});

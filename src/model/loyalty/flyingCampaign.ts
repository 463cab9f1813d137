/** Text that a marketing message carries besides its words. */
type Extras = Readonly<Record<string, string | undefined>>;

export type Animations = Readonly<Record<AnimationName, readonly number[]>>;
export type AnimationName = 'appear' | 'walk' | 'end' | 'catched' | 'disappear';

/** Frames of a sheet with 5 columns and 4 rows. */
const usualAnimations: Animations = {
  appear: [0, 1, 2, 3, 4],
  walk: [5, 6, 7, 8, 9],
  end: [10, 11, 12, 13, 14],
  catched: [10, 11],
  disappear: [15, 16, 17, 18, 19],
};

const usual = {
  opacity: 0.7,
  duration: 12,
  fps: 5,
  columns: 5,
  rows: 4,
  imageWidth: 130,
  speed: 25,
  startY: 350,
  offsetX: 110,
  flyingZoneMin: 50,
  flyingZoneMax: 250,
};
type NumberName = keyof typeof usual;

function readAnimations(text?: string): Animations {
  try {
    return text ? (JSON.parse(text) ?? usualAnimations) : usualAnimations;
  } catch {
    return usualAnimations;
  }
}

/** The game that a message brings. The service has drawn the reward: without one there is nothing to catch. */
export function readFlyingCampaign(extras: Extras) {
  const { eventId, eventKey, rewardType } = extras;
  if (!eventId || !eventKey || !rewardType) return undefined;
  const numbers = Object.entries(usual).map(([name, value]) => [name, Number(extras[name]) || value]);
  const rewardId = `${eventKey}_${rewardType}`;
  return {
    ...(Object.fromEntries(numbers) as Readonly<Record<NumberName, number>>),
    eventId,
    rewardId,
    sheet: extras[`objectImage${rewardType}`] || extras.sprite,
    animations: readAnimations(extras.spriteConfigs),
    backgroundImage: extras.backgroundImage,
    soundStart: extras.soundStart,
    soundEnd: extras.soundEnd,
    isPressed: Boolean(extras.disablePan),
    winningTitle: extras.winningTitle,
    winningButton: extras.winningButton,
    showsToast: Boolean(extras.showToast),
    /** Tells of the reward. */
    page: extras.navigate && extras.uri ? `${extras.uri}?rewardId=${rewardId}` : undefined,
    isPageFullScreen: Boolean(extras.navigateWebViewFullScreen),
  };
}

export type Campaign = NonNullable<ReturnType<typeof readFlyingCampaign>>;

type Window = { readonly width: number; readonly height: number; readonly top: number };
type Track = { readonly inputRange: number[]; readonly outputRange: number[] };

/** Where the object flies: sideways by one value that goes from 0 to 1, up and down by another. */
export function planFlight(campaign: Campaign, { width, height, top }: Window, random = Math.random): Readonly<Record<'x' | 'y', Track>> {
  const { imageWidth, startY, offsetX, flyingZoneMin, flyingZoneMax } = campaign;
  const between = (least: number, most: number) => least + Math.floor(random() * (Math.max(0, most - least) + 1));
  const right = width - imageWidth;
  const x =
    random() >= 0.5
      ? { inputRange: [0, 0.5, 1], outputRange: [0, right, 0] }
      : { inputRange: [0, 0.02, 0.5, 1], outputRange: [width + imageWidth - offsetX - 5, width / 2, 0, right] };
  const bottom = height - imageWidth - 20;
  const low = between(Math.min(top + startY, bottom), bottom);
  const high = low - between(flyingZoneMin, flyingZoneMax);
  const turn = high < 0 ? startY : Math.min(high, bottom);
  return { x, y: { inputRange: [0, 0.5, 1], outputRange: [turn, low, turn] } };
}

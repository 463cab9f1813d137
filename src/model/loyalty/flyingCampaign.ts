/** The extra data of a marketing message. */
type Extras = Readonly<Record<string, string | undefined>>;

type Animations = Readonly<Record<AnimationName, readonly number[]>>;
export type AnimationName = 'appear' | 'walk' | 'end' | 'catched' | 'disappear';

/** Pictures on a sheet with 5 columns and 4 rows. */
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

/** The game in a marketing message. The service has drawn the reward already: without one there is no game. */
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
    page: extras.navigate && extras.uri ? `${extras.uri}?rewardId=${rewardId}` : undefined,
    isPageFullScreen: Boolean(extras.navigateWebViewFullScreen),
  };
}

export type Campaign = NonNullable<ReturnType<typeof readFlyingCampaign>>;

type Window = { readonly width: number; readonly height: number; readonly top: number };
type Track = { readonly inputRange: number[]; readonly outputRange: number[] };

/** The path of the flying object: one value from 0 to 1 moves it sideways, another one up and down. */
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

import ArrowLeftBold from '@phosphor-icons/core/bold/arrow-left-bold.svg';
import ArrowRightBold from '@phosphor-icons/core/bold/arrow-right-bold.svg';
import BellBold from '@phosphor-icons/core/bold/bell-bold.svg';
import CaretRightBold from '@phosphor-icons/core/bold/caret-right-bold.svg';
import CheckBold from '@phosphor-icons/core/bold/check-bold.svg';
import ClockBold from '@phosphor-icons/core/bold/clock-bold.svg';
import ListBold from '@phosphor-icons/core/bold/list-bold.svg';
import MagnifyingGlassBold from '@phosphor-icons/core/bold/magnifying-glass-bold.svg';
import UserBold from '@phosphor-icons/core/bold/user-bold.svg';
import XBold from '@phosphor-icons/core/bold/x-bold.svg';
import AppleLogoFill from '@phosphor-icons/core/fill/apple-logo-fill.svg';
import BasketFill from '@phosphor-icons/core/fill/basket-fill.svg';
import BriefcaseFill from '@phosphor-icons/core/fill/briefcase-fill.svg';
import CaretDownFill from '@phosphor-icons/core/fill/caret-down-fill.svg';
import FacebookLogoFill from '@phosphor-icons/core/fill/facebook-logo-fill.svg';
import FlagFill from '@phosphor-icons/core/fill/flag-fill.svg';
import HouseFill from '@phosphor-icons/core/fill/house-fill.svg';
import MapPinFill from '@phosphor-icons/core/fill/map-pin-fill.svg';
import SealCheckFill from '@phosphor-icons/core/fill/seal-check-fill.svg';
import StarFill from '@phosphor-icons/core/fill/star-fill.svg';
import StorefrontFill from '@phosphor-icons/core/fill/storefront-fill.svg';
import TagFill from '@phosphor-icons/core/fill/tag-fill.svg';
import XCircleFill from '@phosphor-icons/core/fill/x-circle-fill.svg';
import ArrowClockwiseRegular from '@phosphor-icons/core/regular/arrow-clockwise.svg';
import MapTrifoldRegular from '@phosphor-icons/core/regular/map-trifold.svg';
import NotePencilRegular from '@phosphor-icons/core/regular/note-pencil.svg';
import PencilSimpleRegular from '@phosphor-icons/core/regular/pencil-simple.svg';
import TrashRegular from '@phosphor-icons/core/regular/trash.svg';
import { createDrawings } from '@/ui/commons/createDrawings';
import { Circle, G, Path } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { box, type Drawing, draw, type Shape } from './draw';
import type { lazyIcons } from './lazyIcons';
import { lettering } from './lettering';

const { GREY_300, GREY_950, MINT_400, MINT_500, ORANGE_900, RATING_STAR, WHITE } = ColorPalette;

const bell = <Path d={BellBold} transform="translate(4 6) scale(.0859)" />;
const menu = <Path d={ListBold} transform="translate(4 5) scale(.0859)" />;

/** Adds the orange dot. */
const withBadge = (shape: Shape) =>
  box(
    30,
    30,
    <G>
      {shape}
      <Circle cx={21.5} cy={9.2} r={5} fill={WHITE} />
      <Circle cx={21.5} cy={9.2} r={3.8} fill={ORANGE_900} />
    </G>,
  );

/** `fill` replaces the colour of the outer element; colours inside the shape stay. */
const firstIcons = {
  Back: draw(ArrowLeftBold, 16),
  Forward: draw(ArrowRightBold, 16),
  Arrow: draw(CaretRightBold),
  ArrowDown: draw(CaretDownFill, 16),
  Chevron: box(11, 7, <Path d="M1.05 0.65a1 1 0 0 1 1.4 0L5.5 3.7 8.55 0.65a1 1 0 0 1 1.4 1.4L6.2 5.8a1 1 0 0 1-1.4 0L1.05 2.05a1 1 0 0 1 0-1.4z" />),
  chevronRight: draw(CaretRightBold, 16),
  TooltipDownArrow: box(13, 6, <Path d="M0 0h13L8.3 5.1a2.4 2.4 0 0 1-3.6 0z" />),
  Refresh: draw(ArrowClockwiseRegular, 24, GREY_950),

  Close: draw(XBold, 16),
  Clear: draw(XCircleFill, 16, GREY_300),
  Delete: box(24, 24, <Path d={XCircleFill} fill={GREY_300} transform="translate(4 4) scale(.0769) translate(-24 -24)" />),
  Trash: draw(TrashRegular),
  Pencil: draw(PencilSimpleRegular),
  Check: draw(CheckBold, [18, 13], MINT_500),
  Clock: draw(ClockBold, 16),
  Star: draw(StarFill, 14, RATING_STAR),
  Search: draw(MagnifyingGlassBold, 18),
  hamburger: box(30, 30, menu),
  hamburgerBadge: withBadge(menu),
  inbox: box(30, 30, bell),
  inboxBadge: withBadge(bell),
  MyPage: draw(UserBold, 18),

  Home: draw(HouseFill),
  Work: draw(BriefcaseFill),
  Flag: draw(FlagFill),
  Map: draw(MapTrifoldRegular),
  Location: draw(MapPinFill, [14, 18], MINT_400),
  locationPin: draw(MapPinFill, [14, 18], MINT_400),
  Merchant: draw(StorefrontFill, 16),
  Basket: draw(BasketFill),
  Memo: draw(NotePencilRegular),
  Bookmark: box(
    16,
    16,
    <G fill={MINT_500}>
      <Circle cx={8} cy={8} r={4.5} fill={WHITE} />
      <Path d={SealCheckFill} transform="scale(.0714) translate(-16 -16)" />
    </G>,
  ),

  PromoIcon: draw(TagFill),
  LoginApple: draw(AppleLogoFill),
  LoginFacebook: draw(FacebookLogoFill),

  ...lettering,
} satisfies Record<string, Drawing>;

export type IconName = keyof typeof firstIcons | keyof typeof lazyIcons;

export const {
  all: IconSet,
  loadLazy: loadLazyIcons,
  useDrawing: useIcon,
} = createDrawings<IconName, Drawing>(firstIcons, async () => (await import('./lazyIcons')).lazyIcons);

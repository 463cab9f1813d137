import ArrowClockwiseBold from '@phosphor-icons/core/bold/arrow-clockwise-bold.svg';
import ArrowLeftBold from '@phosphor-icons/core/bold/arrow-left-bold.svg';
import ArrowRightBold from '@phosphor-icons/core/bold/arrow-right-bold.svg';
import ArrowUpLeftBold from '@phosphor-icons/core/bold/arrow-up-left-bold.svg';
import ArrowsDownUpBold from '@phosphor-icons/core/bold/arrows-down-up-bold.svg';
import BasketBold from '@phosphor-icons/core/bold/basket-bold.svg';
import BellBold from '@phosphor-icons/core/bold/bell-bold.svg';
import CaretDownBold from '@phosphor-icons/core/bold/caret-down-bold.svg';
import CaretRightBold from '@phosphor-icons/core/bold/caret-right-bold.svg';
import CaretUpBold from '@phosphor-icons/core/bold/caret-up-bold.svg';
import CheckBold from '@phosphor-icons/core/bold/check-bold.svg';
import CheckCircleBold from '@phosphor-icons/core/bold/check-circle-bold.svg';
import ClockBold from '@phosphor-icons/core/bold/clock-bold.svg';
import CopyBold from '@phosphor-icons/core/bold/copy-bold.svg';
import CrosshairBold from '@phosphor-icons/core/bold/crosshair-bold.svg';
import EnvelopeSimpleBold from '@phosphor-icons/core/bold/envelope-simple-bold.svg';
import HeartBold from '@phosphor-icons/core/bold/heart-bold.svg';
import InfoBold from '@phosphor-icons/core/bold/info-bold.svg';
import LineVerticalBold from '@phosphor-icons/core/bold/line-vertical-bold.svg';
import LinkSimpleBold from '@phosphor-icons/core/bold/link-simple-bold.svg';
import ListBold from '@phosphor-icons/core/bold/list-bold.svg';
import MagnifyingGlassBold from '@phosphor-icons/core/bold/magnifying-glass-bold.svg';
import MinusBold from '@phosphor-icons/core/bold/minus-bold.svg';
import PhoneBold from '@phosphor-icons/core/bold/phone-bold.svg';
import PlusBold from '@phosphor-icons/core/bold/plus-bold.svg';
import QuestionBold from '@phosphor-icons/core/bold/question-bold.svg';
import ShareFatBold from '@phosphor-icons/core/bold/share-fat-bold.svg';
import SortAscendingBold from '@phosphor-icons/core/bold/sort-ascending-bold.svg';
import TrendUpBold from '@phosphor-icons/core/bold/trend-up-bold.svg';
import UserBold from '@phosphor-icons/core/bold/user-bold.svg';
import WarningCircleBold from '@phosphor-icons/core/bold/warning-circle-bold.svg';
import XBold from '@phosphor-icons/core/bold/x-bold.svg';
import AppleLogoFill from '@phosphor-icons/core/fill/apple-logo-fill.svg';
import BankFill from '@phosphor-icons/core/fill/bank-fill.svg';
import BasketFill from '@phosphor-icons/core/fill/basket-fill.svg';
import BicycleFill from '@phosphor-icons/core/fill/bicycle-fill.svg';
import BriefcaseFill from '@phosphor-icons/core/fill/briefcase-fill.svg';
import CaretCircleRightFill from '@phosphor-icons/core/fill/caret-circle-right-fill.svg';
import CaretDownFill from '@phosphor-icons/core/fill/caret-down-fill.svg';
import CaretUpFill from '@phosphor-icons/core/fill/caret-up-fill.svg';
import ChatCircleDotsFill from '@phosphor-icons/core/fill/chat-circle-dots-fill.svg';
import CheckCircleFill from '@phosphor-icons/core/fill/check-circle-fill.svg';
import CheckSquareFill from '@phosphor-icons/core/fill/check-square-fill.svg';
import CircleFill from '@phosphor-icons/core/fill/circle-fill.svg';
import ContactlessPaymentFill from '@phosphor-icons/core/fill/contactless-payment-fill.svg';
import CreditCardFill from '@phosphor-icons/core/fill/credit-card-fill.svg';
import FacebookLogoFill from '@phosphor-icons/core/fill/facebook-logo-fill.svg';
import FileTextFill from '@phosphor-icons/core/fill/file-text-fill.svg';
import FlagFill from '@phosphor-icons/core/fill/flag-fill.svg';
import GiftFill from '@phosphor-icons/core/fill/gift-fill.svg';
import HeadsetFill from '@phosphor-icons/core/fill/headset-fill.svg';
import HeartFill from '@phosphor-icons/core/fill/heart-fill.svg';
import HourglassFill from '@phosphor-icons/core/fill/hourglass-fill.svg';
import HouseFill from '@phosphor-icons/core/fill/house-fill.svg';
import InvoiceFill from '@phosphor-icons/core/fill/invoice-fill.svg';
import LockFill from '@phosphor-icons/core/fill/lock-fill.svg';
import MapPinFill from '@phosphor-icons/core/fill/map-pin-fill.svg';
import MoneyFill from '@phosphor-icons/core/fill/money-fill.svg';
import MopedFill from '@phosphor-icons/core/fill/moped-fill.svg';
import NavigationArrowFill from '@phosphor-icons/core/fill/navigation-arrow-fill.svg';
import NoteFill from '@phosphor-icons/core/fill/note-fill.svg';
import PackageFill from '@phosphor-icons/core/fill/package-fill.svg';
import PaperPlaneRightFill from '@phosphor-icons/core/fill/paper-plane-right-fill.svg';
import PauseFill from '@phosphor-icons/core/fill/pause-fill.svg';
import PhoneFill from '@phosphor-icons/core/fill/phone-fill.svg';
import PlayCircleFill from '@phosphor-icons/core/fill/play-circle-fill.svg';
import PlayFill from '@phosphor-icons/core/fill/play-fill.svg';
import PlusCircleFill from '@phosphor-icons/core/fill/plus-circle-fill.svg';
import RadioButtonFill from '@phosphor-icons/core/fill/radio-button-fill.svg';
import SealCheckFill from '@phosphor-icons/core/fill/seal-check-fill.svg';
import SealPercentFill from '@phosphor-icons/core/fill/seal-percent-fill.svg';
import ShareFatFill from '@phosphor-icons/core/fill/share-fat-fill.svg';
import SmileySadFill from '@phosphor-icons/core/fill/smiley-sad-fill.svg';
import SparkleFill from '@phosphor-icons/core/fill/sparkle-fill.svg';
import SpeakerHighFill from '@phosphor-icons/core/fill/speaker-high-fill.svg';
import SpeakerSlashFill from '@phosphor-icons/core/fill/speaker-slash-fill.svg';
import StarFill from '@phosphor-icons/core/fill/star-fill.svg';
import StorefrontFill from '@phosphor-icons/core/fill/storefront-fill.svg';
import TagFill from '@phosphor-icons/core/fill/tag-fill.svg';
import TicketFill from '@phosphor-icons/core/fill/ticket-fill.svg';
import UsersThreeFill from '@phosphor-icons/core/fill/users-three-fill.svg';
import WalletFill from '@phosphor-icons/core/fill/wallet-fill.svg';
import WarningCircleFill from '@phosphor-icons/core/fill/warning-circle-fill.svg';
import WarningFill from '@phosphor-icons/core/fill/warning-fill.svg';
import XCircleFill from '@phosphor-icons/core/fill/x-circle-fill.svg';
import Basket from '@phosphor-icons/core/regular/basket.svg';
import Camera from '@phosphor-icons/core/regular/camera.svg';
import Circle from '@phosphor-icons/core/regular/circle.svg';
import ClipboardText from '@phosphor-icons/core/regular/clipboard-text.svg';
import Headset from '@phosphor-icons/core/regular/headset.svg';
import MapPin from '@phosphor-icons/core/regular/map-pin.svg';
import MapTrifold from '@phosphor-icons/core/regular/map-trifold.svg';
import Minus from '@phosphor-icons/core/regular/minus.svg';
import NotePencil from '@phosphor-icons/core/regular/note-pencil.svg';
import Package from '@phosphor-icons/core/regular/package.svg';
import PencilSimple from '@phosphor-icons/core/regular/pencil-simple.svg';
import Plus from '@phosphor-icons/core/regular/plus.svg';
import PlusCircle from '@phosphor-icons/core/regular/plus-circle.svg';
import PlusSquare from '@phosphor-icons/core/regular/plus-square.svg';
import Square from '@phosphor-icons/core/regular/square.svg';
import Trash from '@phosphor-icons/core/regular/trash.svg';
import type { ReactElement } from 'react';
import { Path } from 'react-native-svg';

type Drawing = { readonly viewBox: string; readonly shape: ReactElement<{ fill?: string }> };

/** An outline of the icon package, brought to a drawing of this many units. */
const draw = (outline: string, side = 24, fill?: string): Drawing => ({
  viewBox: `0 0 ${side} ${side}`,
  shape: <Path d={outline} fill={fill} transform={`scale(${side / 256})`} />,
});

/** Every icon of the app. A colour on the outer element gives way to the caller's `fill`, colours inside stay. */
export const IconSet = {
  Back: draw(ArrowLeftBold, 16),
  Share: draw(ShareFatFill, 24, '#fff'),
  ShareBordered: draw(ShareFatBold, 24, '#fff'),
  Heart: draw(HeartBold, 24, '#fff'),
  HeartTick: draw(HeartFill, 24, '#FF5166'),
  Forward: draw(ArrowRightBold, 16),
  Union: draw(ArrowUpLeftBold, 12),
  UnionBold: draw(PlusBold, 14),
  Bookmark: draw(SealCheckFill, 16, '#26BBC3'),
  Chevron: draw(CaretDownBold),
  CurrentLocation: draw(CrosshairBold, 18),
  Close: draw(XBold, 16),
  CloseInCircle: draw(XCircleFill, 28),
  SimpleCouponRightEdge: draw(LineVerticalBold),
  Coupon: draw(TicketFill, 24, '#ffffff'),
  CouponRightEdge: draw(TicketFill),
  DashColumn: draw(LineVerticalBold),
  DashRow: draw(MinusBold),
  Delete: draw(XCircleFill, 24, '#D1D7E3'),
  Info: draw(InfoBold, 17),
  PinMarker: draw(MapPinFill),
  Check: draw(CheckBold, 24, '#26BBC3'),
  Refresh: draw(ArrowClockwiseBold, 24, '#141619'),
  Location: draw(MapPinFill, 24, '#3AC5C9'),
  Direction: draw(NavigationArrowFill, 24, '#24ABB1'),
  SmallLocation: draw(MapPin, 16, '#141619'),
  Chat: draw(ChatCircleDotsFill, 36, '#3AC5C9'),
  MyPage: draw(UserBold, 18),
  Search: draw(MagnifyingGlassBold, 18),
  SearchBordered: draw(MagnifyingGlassBold, 24, '#fff'),
  Minus: draw(Minus, 28),
  MinusBold: draw(MinusBold, 28),
  Plus: draw(Plus, 28),
  PlusBold: draw(PlusBold, 28),
  Promo: draw(SealPercentFill, 32, '#6F7479'),
  PromoIcon: draw(TagFill, 24),
  Note: draw(NoteFill, 32, '#6F7479'),
  Arrow: draw(CaretRightBold),
  ArrowDown: draw(CaretDownBold),
  LeftArrow: draw(ArrowLeftBold),
  Up: draw(TrendUpBold),
  ChevronRight: draw(CaretRightBold),
  chevronRight: draw(CaretRightBold),
  ChevonRightLoyaltyWallet: draw(CaretCircleRightFill),
  ChevronDown: draw(CaretDownBold),
  ChevronUp: draw(CaretUpBold),
  ChevronDownFilled: draw(CaretDownFill),
  ChevronUpFilled: draw(CaretUpFill),
  CloseBold: draw(XBold),
  Clear: draw(XCircleFill),
  TagClear: draw(XBold),
  Swap: draw(ArrowsDownUpBold),
  hamburger: draw(ListBold),
  hamburgerBadge: draw(ListBold),
  inbox: draw(BellBold),
  inboxBadge: draw(BellBold),
  TooltipUpArrow: { viewBox: '0 0 13 6', shape: <Path d="M6.5 0 13 6H0z" /> },
  TooltipDownArrow: { viewBox: '0 0 13 6', shape: <Path d="M0 0h13L6.5 6z" /> },
  CheckBoxSelected: draw(CheckSquareFill),
  CheckBoxUnselected: draw(Square),
  RadioBoxSelected: draw(RadioButtonFill),
  RadioBoxUnselected: draw(Circle),
  Checked: draw(CheckBold),
  CheckOutlined: draw(CheckCircleFill),
  UnCheckOutlined: draw(Circle),
  CircleChecked: draw(CheckCircleFill),
  CircleCheckedTransparent: draw(CheckCircleBold),
  SmallPlus: draw(PlusBold),
  SquarePlusOutlined: draw(PlusSquare),
  AddressPlus: draw(PlusCircle),
  Trash: draw(Trash),
  Pencil: draw(PencilSimple),
  CopyCode: draw(CopyBold),
  Help: draw(QuestionBold),
  HelpDarkGrey: draw(QuestionBold),
  Warning: draw(WarningFill),
  Exclamation: draw(WarningCircleFill),
  ExclaimationCircleOutlined: draw(WarningCircleBold),
  VerifyWarning: draw(WarningCircleFill),
  VerifyConfirm: draw(CheckCircleFill),
  Dot: draw(CircleFill),
  HourGlass: draw(HourglassFill),
  Clock: draw(ClockBold),
  Lock: draw(LockFill),
  Sparkle: draw(SparkleFill),
  Star: draw(StarFill),
  FavoriteTick: draw(HeartFill),
  FavoriteUntick: draw(HeartBold),
  locationPin: draw(MapPinFill),
  Map: draw(MapTrifold),
  Home: draw(HouseFill),
  Work: draw(BriefcaseFill),
  Flag: draw(FlagFill),
  Sender: draw(PackageFill),
  Destination: draw(MapPinFill),
  Bike: draw(BicycleFill),
  Scooter: draw(MopedFill),
  PackageOutlined: draw(Package),
  GroupOrder: draw(UsersThreeFill),
  Merchant: draw(StorefrontFill),
  Basket: draw(BasketFill),
  BasketOutline: draw(Basket),
  BasketSimpleOutline: draw(BasketBold),
  MultiBaskets: draw(BasketFill),
  Memo: draw(NotePencil),
  NoteIcon: draw(ClipboardText),
  Description: draw(FileTextFill),
  Call: draw(PhoneFill),
  callInChat: draw(PhoneFill),
  callWithCircle: draw(PhoneFill),
  Phone: draw(PhoneBold),
  Email: draw(EnvelopeSimpleBold),
  HeadPhone: draw(Headset),
  HeadphoneMicFilled: draw(HeadsetFill),
  Send: draw(PaperPlaneRightFill),
  Attachment: draw(PlusCircleFill),
  Linking: draw(LinkSimpleBold),
  PhotoIcon: draw(Camera),
  previewFileCloseButton: draw(XCircleFill),
  previewPlayIcon: draw(PlayCircleFill),
  PlayIcon: draw(PlayFill),
  PauseIcon: draw(PauseFill),
  MuteIcon: draw(SpeakerSlashFill),
  UnmuteIcon: draw(SpeakerHighFill),
  Cash: draw(MoneyFill),
  PostPaid: draw(InvoiceFill),
  Atm: draw(BankFill),
  Card: draw(CreditCardFill),
  Momo: draw(WalletFill),
  Zalo: draw(WalletFill),
  VNP: draw(WalletFill),
  VNPW: draw(WalletFill),
  VTP: draw(WalletFill),
  ApplePayWithBorder: draw(ContactlessPaymentFill),
  APPOTA: draw(WalletFill),
  ApplePayLogo: draw(ContactlessPaymentFill),
  MomoLogo: draw(WalletFill),
  ZaloLogo: draw(WalletFill),
  VnpLogo: draw(WalletFill),
  CouponList: draw(TicketFill),
  GiftHubClaimIcon: draw(ArrowRightBold),
  GiftHubSortIcon: draw(SortAscendingBold),
  GifthubClaimFail: draw(SmileySadFill),
  GifthubClaimSuccess: draw(GiftFill),
  GifthubLockReward: draw(LockFill),
  LoginApple: draw(AppleLogoFill),
  LoginFacebook: draw(FacebookLogoFill),
  Logo: {
    viewBox: '3 -66 338 70',
    shape: (
      <Path d="M8-19l35-42h5c3 3 4 6 4 10c0 3-1 6-4 9l-35 42h-6c-2-2-4-5-4-9c0-4 2-7 5-10zM9 0l9-14h33c1 1 2 4 2 7c0 5-2 7-6 7zM45-61l-8 14h-31c-1-1-2-4-2-7c0-5 3-7 7-7zM123-30c0 20-14 32-32 32c-18 0-31-12-31-32c0-21 13-32 31-32c18 0 32 11 32 32zM105-30c0-12-5-18-14-18c-8 0-14 6-13 18c-1 12 5 18 13 18c8 0 14-6 14-18zM150-33h5c5 0 9-3 9-8c0-5-3-7-10-7c-2 0-3 0-4 0zM157-20h-25v-35c0-3 2-4 5-5c4-2 11-2 17-2c19 0 28 8 28 21c0 12-11 21-25 21zM153-24l16-3c6 8 12 16 15 21c-1 4-5 7-10 7c-5 0-8-3-10-7zM132-26h18v26c-1 0-5 1-8 1c-7 0-10-2-10-9zM225-37v12h-21v-12zM219-25v-9c18 0 26 6 26 16c0 13-10 20-28 20c-5 0-13-1-18-3c-4-1-6-4-6-7v-47c0-3 2-4 5-5c4-2 12-2 19-2c17 0 26 5 26 17c0 10-9 15-25 15v-7c6 0 8-2 8-6c0-4-3-6-9-6c-2 0-5 0-6 0v37c1 0 5 0 7 0c6 0 10-2 10-7c0-4-3-6-9-6zM255-44h18v44c-1 0-5 1-8 1c-7 0-10-2-10-9zM273-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM286-40h17c0 9 0 17 0 24v16c-1 0-4 1-7 1c-7 0-10-2-10-8zM341-21h-16c-1-9 0-17 0-24v-16c1 0 4-1 7-1c7 0 9 2 9 8zM341-26v24c-1 2-5 3-10 3c-5 0-10-1-12-7l-10-20c-2-4-4-7-6-12l-17 4v-24c2-2 7-4 11-4c5 0 10 1 12 7l10 20c2 4 4 8 6 12z" />
    ),
  },
  ZorbinIntro: {
    viewBox: '-83 -75 1220 94',
    shape: (
      <Path d="M6-40h17c0 9 0 17 0 24v16c-1 0-4 1-7 1c-7 0-10-2-10-8zM61-21h-16c-1-9 0-17 0-24v-16c1 0 4-1 7-1c7 0 9 2 9 8zM61-26v24c-1 2-5 3-10 3c-5 0-10-1-12-7l-10-20c-2-4-4-7-6-12l-17 4v-24c2-2 7-4 11-4c5 0 10 1 12 7l10 20c2 4 4 8 6 12zM93-2c-12 0-22-6-22-24c0-16 10-24 26-24c7 0 14 2 18 5c3 1 4 4 4 7v32h-16v-30c-1 0-3-1-5-1c-6 0-10 4-10 11c0 9 4 11 8 11c4 0 7-1 9-3l1 13c-3 2-7 3-13 3zM103-1v-9h16v9c0 14-11 21-25 21c-13 0-20-3-20-10c0-3 2-6 3-7c4 2 9 3 15 3c7 0 11-2 11-7zM180-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM153-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM236-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM188-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM219-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM314-20h-17v-9c0-6-3-8-7-8c-4 0-7 2-9 4v-14c3-2 7-3 12-3c13 0 21 7 21 20zM266-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM297-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM283-18h-17v-47c2-1 5-1 8-1c7 0 9 2 9 8zM376-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM349-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM368-30h-2c-1-1-2-6-2-10c5 0 8-3 8-10v-4c2-1 4-1 6-1c5 0 8 2 8 7c0 12-8 18-18 18zM438-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM390-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM421-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM496-37c-7 0-13 5-13 13c0 8 6 12 12 12c4 0 8-1 10-2c2 2 4 4 4 7c0 5-6 9-16 9c-16 0-27-9-27-26c0-18 12-26 27-26c9 0 15 4 15 9c0 3-1 5-3 7c-2-1-6-3-9-3zM517-19v-7h17v7c0 5 3 7 8 7c3 0 5 0 6-1v-13h17v16c0 3-1 5-4 7c-5 3-12 5-19 5c-15 0-25-6-25-21zM565-22h-17v-26c1-1 4-1 8-1c6 0 9 1 9 8zM534-22h-17v-26c2-1 5-1 8-1c6 0 9 1 9 8zM534-56l-10-9c0 0-1-1 0-2c-1-5 3-8 7-8c2 0 5 1 7 4l9 11c0 5-4 7-7 7c-3 0-4-1-6-3zM623-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM575-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM606-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM654-2c-12 0-22-6-22-24c0-16 10-24 26-24c7 0 14 2 18 5c3 1 4 4 4 7v32h-16v-30c-1 0-3-1-5-1c-6 0-10 4-10 11c0 9 4 11 8 11c4 0 7-1 9-3l1 13c-3 2-7 3-13 3zM664-1v-9h16v9c0 14-11 21-25 21c-13 0-20-3-20-10c0-3 2-6 3-7c4 2 9 3 15 3c7 0 11-2 11-7zM713-19l35-42h5c3 3 4 6 4 10c0 3-1 6-4 9l-35 42h-6c-2-2-4-5-4-9c0-4 2-7 5-10zM714 0l9-14h33c1 1 2 4 2 7c0 5-2 7-6 7zM750-61l-8 14h-31c-1-1-2-4-2-7c0-5 3-7 7-7zM828-30c0 20-14 32-32 32c-18 0-31-12-31-32c0-21 13-32 31-32c18 0 32 11 32 32zM810-30c0-12-5-18-14-18c-8 0-14 6-13 18c-1 12 5 18 13 18c8 0 14-6 14-18zM856-33h5c5 0 9-3 9-8c0-5-3-7-10-7c-2 0-3 0-4 0zM863-20h-25v-35c0-3 2-4 5-5c4-2 11-2 17-2c19 0 28 8 28 21c0 12-11 21-25 21zM859-24l16-3c6 8 12 16 15 21c-1 4-5 7-10 7c-5 0-8-3-10-7zM838-26h18v26c-1 0-5 1-8 1c-7 0-10-2-10-9zM930-37v12h-21v-12zM924-25v-9c18 0 26 6 26 16c0 13-10 20-28 20c-5 0-13-1-18-3c-4-1-6-4-6-7v-47c0-3 2-4 5-5c4-2 12-2 19-2c17 0 26 5 26 17c0 10-9 15-25 15v-7c6 0 8-2 8-6c0-4-3-6-9-6c-2 0-5 0-6 0v37c1 0 5 0 7 0c6 0 10-2 10-7c0-4-3-6-9-6zM960-44h18v44c-1 0-5 1-8 1c-7 0-10-2-10-9zM978-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM991-40h17c0 9 0 17 0 24v16c-1 0-4 1-7 1c-7 0-10-2-10-8zM1046-21h-16c-1-9 0-17 0-24v-16c1 0 4-1 7-1c7 0 9 2 9 8zM1046-26v24c-1 2-5 3-10 3c-5 0-10-1-12-7l-10-20c-2-4-4-7-6-12l-17 4v-24c2-2 7-4 11-4c5 0 10 1 12 7l10 20c2 4 4 8 6 12z" />
    ),
  },
  WelcomeTextEn: {
    viewBox: '2 -73 894 82',
    shape: (
      <Path d="M34-46c2 0 5-2 9-2c5 0 9 2 10 5c3 11 5 19 7 28h1c2-16 4-29 5-44c7-4 17-3 17 5c0 9-6 43-10 52c-2 1-7 3-12 3c-6 0-11-2-11-5c-2-5-4-13-6-22c-2 9-4 18-6 24c-3 2-13 4-19 2c-5-2-6-5-7-11c-4-12-8-33-10-47c2-1 6-3 10-3c5 0 8 2 9 7c5 27 5 35 6 39h1c2-11 4-17 6-31zM99-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM147-26h17v26c-2 0-5 1-8 1c-6 0-9-2-9-8zM164-18h-17v-47c1-1 4-1 7-1c7 0 10 2 10 8zM203-37c-7 0-13 5-13 13c0 8 6 12 12 12c4 0 8-1 10-2c2 2 4 4 4 7c0 5-6 9-16 9c-16 0-27-9-27-26c0-18 12-26 27-26c9 0 15 4 15 9c0 3-1 5-3 7c-2-1-6-3-9-3zM274-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM247-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM328-33v11h-17v-9c0-4-3-6-6-6c-3 0-5 1-6 2v13h-17v-15c0-4 2-6 5-8c8-6 25-8 35 1c4 3 6 7 6 11zM356-32v10h-17v-9c0-4-2-6-5-6c-3 0-5 1-7 3l-9-10c5-3 10-6 18-6c10 0 20 5 20 18zM282-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM311-26h17v26c-2 0-5 1-8 1c-6 0-9-2-9-8zM339-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM375-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM442-26h17v9c0 4 2 5 6 5c2 0 5 0 6-1c2 2 3 3 3 6c0 5-4 9-13 9c-12 0-19-6-19-18zM453-34v-14h19c1 2 2 4 2 7c0 5-2 7-6 7zM459-24h-17v-36c2 0 5-1 8-1c6 0 9 2 9 8zM532-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM505-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM563-19l35-42h5c3 3 4 6 4 10c0 3-1 6-4 9l-35 42h-6c-2-2-4-5-4-9c0-4 2-7 5-10zM564 0l9-14h33c1 1 2 4 2 7c0 5-2 7-6 7zM600-61l-8 14h-31c-1-1-2-4-2-7c0-5 3-7 7-7zM678-30c0 20-14 32-32 32c-18 0-31-12-31-32c0-21 13-32 31-32c18 0 32 11 32 32zM660-30c0-12-5-18-14-18c-8 0-14 6-13 18c-1 12 5 18 13 18c8 0 14-6 14-18zM705-33h5c5 0 9-3 9-8c0-5-3-7-10-7c-2 0-3 0-4 0zM712-20h-25v-35c0-3 2-4 5-5c4-2 11-2 17-2c19 0 28 8 28 21c0 12-11 21-25 21zM708-24l16-3c6 8 12 16 15 21c-1 4-5 7-10 7c-5 0-8-3-10-7zM687-26h18v26c-1 0-5 1-8 1c-7 0-10-2-10-9zM780-37v12h-21v-12zM774-25v-9c18 0 26 6 26 16c0 13-10 20-28 20c-5 0-13-1-18-3c-4-1-6-4-6-7v-47c0-3 2-4 5-5c4-2 12-2 19-2c17 0 26 5 26 17c0 10-9 15-25 15v-7c6 0 8-2 8-6c0-4-3-6-9-6c-2 0-5 0-6 0v37c1 0 5 0 7 0c6 0 10-2 10-7c0-4-3-6-9-6zM810-44h18v44c-1 0-5 1-8 1c-7 0-10-2-10-9zM828-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM841-40h17c0 9 0 17 0 24v16c-1 0-4 1-7 1c-7 0-10-2-10-8zM896-21h-16c-1-9 0-17 0-24v-16c1 0 4-1 7-1c7 0 9 2 9 8zM896-26v24c-1 2-5 3-10 3c-5 0-10-1-12-7l-10-20c-2-4-4-7-6-12l-17 4v-24c2-2 7-4 11-4c5 0 10 1 12 7l10 20c2 4 4 8 6 12z" />
    ),
  },
  WelcomeTextVi: {
    viewBox: '-32 -75 838 76',
    shape: (
      <Path d="M8-19l35-42h5c3 3 4 6 4 10c0 3-1 6-4 9l-35 42h-6c-2-2-4-5-4-9c0-4 2-7 5-10zM9 0l9-14h33c1 1 2 4 2 7c0 5-2 7-6 7zM45-61l-8 14h-31c-1-1-2-4-2-7c0-5 3-7 7-7zM123-30c0 20-14 32-32 32c-18 0-31-12-31-32c0-21 13-32 31-32c18 0 32 11 32 32zM105-30c0-12-5-18-14-18c-8 0-14 6-13 18c-1 12 5 18 13 18c8 0 14-6 14-18zM150-33h5c5 0 9-3 9-8c0-5-3-7-10-7c-2 0-3 0-4 0zM157-20h-25v-35c0-3 2-4 5-5c4-2 11-2 17-2c19 0 28 8 28 21c0 12-11 21-25 21zM153-24l16-3c6 8 12 16 15 21c-1 4-5 7-10 7c-5 0-8-3-10-7zM132-26h18v26c-1 0-5 1-8 1c-7 0-10-2-10-9zM225-37v12h-21v-12zM219-25v-9c18 0 26 6 26 16c0 13-10 20-28 20c-5 0-13-1-18-3c-4-1-6-4-6-7v-47c0-3 2-4 5-5c4-2 12-2 19-2c17 0 26 5 26 17c0 10-9 15-25 15v-7c6 0 8-2 8-6c0-4-3-6-9-6c-2 0-5 0-6 0v37c1 0 5 0 7 0c6 0 10-2 10-7c0-4-3-6-9-6zM255-44h18v44c-1 0-5 1-8 1c-7 0-10-2-10-9zM273-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM286-40h17c0 9 0 17 0 24v16c-1 0-4 1-7 1c-7 0-10-2-10-8zM341-21h-16c-1-9 0-17 0-24v-16c1 0 4-1 7-1c7 0 9 2 9 8zM341-26v24c-1 2-5 3-10 3c-5 0-10-1-12-7l-10-20c-2-4-4-7-6-12l-17 4v-24c2-2 7-4 11-4c5 0 10 1 12 7l10 20c2 4 4 8 6 12zM389-31h3c5-6 9-12 14-18c0 0 1 0 1 0c7 0 11 3 11 7c0 3-2 5-6 10c-4 4-7 8-10 11l-5 2c-5 7-9 13-14 20c0 0-1 0-2 0c-6 0-10-3-10-7c0-4 1-5 5-10c4-5 9-10 13-15zM399-30l4 2c5 7 10 14 15 21c0 5-4 8-9 8c-5 0-7-3-10-7c-3-5-6-9-10-14l-2-1c-6-7-11-13-17-20c2-5 5-8 10-8c4 0 6 2 9 6c3 4 7 9 10 13zM425-62c0-5 4-9 9-9c6 0 9 4 9 9c0 5-3 9-9 9c-5 0-9-4-9-9zM426-26h17v26c-2 0-5 1-8 1c-7 0-9-2-9-8zM443-18h-17v-30c1 0 4-1 7-1c7 0 10 2 10 8zM501-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM453-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM484-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM559-37c-7 0-13 5-13 13c0 8 6 12 12 12c4 0 8-1 10-2c2 2 4 4 4 7c0 5-6 9-16 9c-16 0-27-9-27-26c0-18 12-26 27-26c9 0 15 4 15 9c0 3-1 5-3 7c-2-1-6-3-9-3zM628-20h-17v-9c0-6-3-8-7-8c-4 0-7 2-9 4v-14c3-2 7-3 12-3c13 0 21 7 21 20zM580-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM611-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM597-18h-17v-47c2-1 5-1 8-1c7 0 9 2 9 8zM660-11c2 0 5 0 7-1v-8h-7c-4 1-7 2-7 5c0 2 2 4 7 4zM659-50c15 0 24 6 24 18v23c0 3-2 5-5 7c-4 2-10 4-18 4c-14 0-23-6-23-17c0-9 5-14 17-15l13-1v-1c0-4-4-5-10-5c-5 0-10 1-14 2c-2-1-3-4-3-6c0-3 2-6 5-7c4-1 10-2 14-2zM655-56l-10-9c0 0 0-1 0-2c0-5 3-8 7-8c3 0 6 1 8 4l9 11c-1 5-4 7-7 7c-3 0-5-1-7-3zM744-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM717-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM771-56c0 6-1 23-3 33c-1 1-4 1-6 1c-4 0-7-1-7-4c-1-6-2-25-2-35c2-2 6-3 9-3c6 0 9 3 9 8zM752-8c0-5 4-9 10-9c6 0 9 4 9 9c0 6-3 10-9 10c-6 0-10-4-10-10z" />
    ),
  },
  LocationPermissionTextEn: {
    viewBox: '2 -81 1050 116',
    shape: (
      <Path d="M34-46c2 0 5-2 9-2c5 0 9 2 10 5c3 11 5 19 7 28h1c2-16 4-29 5-44c7-4 17-3 17 5c0 9-6 43-10 52c-2 1-7 3-12 3c-6 0-11-2-11-5c-2-5-4-13-6-22c-2 9-4 18-6 24c-3 2-13 4-19 2c-5-2-6-5-7-11c-4-12-8-33-10-47c2-1 6-3 10-3c5 0 8 2 9 7c5 27 5 35 6 39h1c2-11 4-17 6-31zM139-20h-17v-9c0-6-3-8-7-8c-4 0-7 2-9 4v-14c3-2 7-3 12-3c13 0 21 7 21 20zM91-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM122-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM108-18h-17v-47c2-1 5-1 8-1c7 0 9 2 9 8zM158-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM222-34v11h-17v-14c0-9 12-13 24-13c7 0 11 3 11 8c0 2-1 4-2 6c-3-1-11-1-16 2zM205-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM254-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM342-11c2 0 5 0 7-1v-8h-7c-4 1-7 2-7 5c0 2 2 4 7 4zM341-50c15 0 24 6 24 18v23c0 3-2 5-5 7c-4 2-10 4-18 4c-14 0-23-6-23-17c0-9 5-14 17-15l13-1v-1c0-4-4-5-10-5c-5 0-10 1-14 2c-2-1-3-4-3-6c0-3 2-6 5-7c4-1 10-2 14-2zM392-34v11h-17v-14c0-9 12-13 24-13c7 0 11 3 11 8c0 2-1 4-2 6c-3-1-11-1-16 2zM375-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM424-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM499-12c-3-7-7-16-11-34c2-2 5-4 9-4c5 0 8 2 9 7c3 10 5 19 8 28c4-9 7-22 9-33c6-3 16-3 16 5c0 11-8 31-14 43c-8 13-14 19-20 19c-6 0-10-4-10-9c4-4 8-8 12-13c-3-1-5-3-8-9zM597-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM570-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM605-19v-7h17v7c0 5 3 7 8 7c3 0 5 0 6-1v-13h17v16c0 3-1 5-4 7c-5 3-12 5-19 5c-15 0-25-6-25-21zM653-22h-17v-26c1-1 4-1 8-1c6 0 9 1 9 8zM622-22h-17v-26c2-1 5-1 8-1c6 0 9 1 9 8zM731-20h-17v-9c0-6-3-8-7-8c-4 0-7 2-9 4v-14c3-2 7-3 12-3c13 0 21 7 21 20zM683-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM714-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM700-18h-17v-47c2-1 5-1 8-1c7 0 9 2 9 8zM741-19v-7h17v7c0 5 3 7 8 7c3 0 5 0 6-1v-13h17v16c0 3-1 5-4 7c-5 3-12 5-19 5c-15 0-25-6-25-21zM789-22h-17v-26c1-1 4-1 8-1c6 0 9 1 9 8zM758-22h-17v-26c2-1 5-1 8-1c6 0 9 1 9 8zM848-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM800-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM831-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM878-2c-12 0-22-6-22-24c0-16 10-24 26-24c7 0 14 2 18 5c3 1 4 4 4 7v32h-16v-30c-1 0-3-1-5-1c-6 0-10 4-10 11c0 9 4 11 8 11c4 0 7-1 9-3l1 13c-3 2-7 3-13 3zM888-1v-9h16v9c0 14-11 21-25 21c-13 0-20-3-20-10c0-3 2-6 3-7c4 2 9 3 15 3c7 0 11-2 11-7zM932-34v11h-17v-14c0-9 12-13 24-13c7 0 11 3 11 8c0 2-1 4-2 6c-3-1-11-1-16 2zM915-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM964-12c-3-7-7-16-11-34c2-2 5-4 9-4c5 0 8 2 9 7c3 10 5 19 8 28c4-9 7-22 9-33c6-3 16-3 16 5c0 11-8 31-14 43c-8 13-14 19-20 19c-6 0-10-4-10-9c4-4 8-8 12-13c-3-1-5-3-8-9zM1030-23l-10 2c-3-1-5-5-5-9c0-4 2-6 6-7l8-2c4-1 5-2 5-5c0-3-2-5-8-5c-5 0-11 1-14 3c-2-2-4-4-4-7c0-7 9-11 20-11c16 0 24 8 24 20c0 12-7 18-22 21zM1016-8c0-5 4-9 10-9c6 0 10 4 10 9c0 6-4 10-10 10c-6 0-10-4-10-10z" />
    ),
  },
  LocationPermissionTextVi: {
    viewBox: '-121 -78 913 101',
    shape: (
      <Path d="M38-37v12h-21v-12zM32-25v-9c18 0 26 6 26 16c0 13-10 20-28 20c-5 0-13-1-18-3c-4-1-6-4-6-7v-47c0-3 2-4 5-5c4-2 12-2 19-2c17 0 26 5 26 17c0 10-9 15-25 15v-7c6 0 8-2 8-6c0-4-3-6-9-6c-2 0-5 0-6 0v37c1 0 5 0 7 0c6 0 10-2 10-7c0-4-3-6-9-6zM88-11c2 0 5 0 7-1v-8h-7c-4 1-7 2-7 5c0 2 2 4 7 4zM87-50c15 0 24 6 24 18v23c0 3-2 5-5 7c-4 2-10 4-18 4c-14 0-23-6-23-17c0-9 5-14 17-15l13-1v-1c0-4-4-5-10-5c-5 0-10 1-14 2c-2-1-3-4-3-6c0-3 2-6 5-7c4-1 10-2 14-2zM97 14c0 5-3 9-9 9c-5 0-9-4-9-9c0-5 4-8 9-8c6 0 9 3 9 8zM169-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM121-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM152-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM250-53h-26c0-1-1-3-1-5c0-3 1-4 4-4h26c1 1 1 2 1 4c0 3-1 5-4 5zM231-13v-29h17v31c0 4-1 6-4 8c-4 2-10 5-18 5c-18 0-28-9-28-26c0-18 11-26 26-26c4 0 8 1 10 2v14c-2-1-4-3-8-3c-7 0-11 4-11 13c0 8 4 12 11 12c2 0 4-1 5-1zM248-39h-17v-29c2-1 5-1 8-1c6 0 9 2 9 8zM310-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM283-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM276-64l10-11c7 0 10 3 10 7c0 3-1 5-4 7l-10 8c-6 0-9-3-9-6c0-2 1-3 3-5zM317-62c0-5 4-9 9-9c6 0 9 4 9 9c0 5-3 9-9 9c-5 0-9-4-9-9zM318-26h17v26c-2 0-5 1-8 1c-7 0-9-2-9-8zM335-18h-17v-30c1 0 4-1 7-1c7 0 10 2 10 8zM417-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM390-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM409-30h-2c-1-1-2-6-2-10c5 0 8-3 8-10v-4c2-1 4-1 6-1c5 0 8 2 8 7c0 12-8 18-18 18zM390-78c8 0 16 3 16 12c0 7-5 10-11 10v2c0 1-2 2-5 2c-4 0-6-2-6-3v-4c0-3 2-4 4-4h2c3 0 4-1 4-3c0-2-2-3-6-3c-3 0-5 1-7 2c-2-1-2-3-2-5c0-4 5-6 11-6zM501-53h-26c0-1-1-3-1-5c0-3 1-4 4-4h26c1 1 1 2 1 4c0 3-1 5-4 5zM482-13v-29h17v31c0 4-1 6-4 8c-4 2-10 5-18 5c-18 0-28-9-28-26c0-18 11-26 26-26c4 0 8 1 10 2v14c-2-1-4-3-8-3c-7 0-11 4-11 13c0 8 4 12 11 12c2 0 4-1 5-1zM499-39h-17v-29c2-1 5-1 8-1c6 0 9 2 9 8zM531-11c2 0 5 0 7-1v-8h-7c-4 1-7 2-7 5c0 2 2 4 7 4zM530-50c15 0 24 6 24 18v23c0 3-2 5-5 7c-4 2-10 4-18 4c-14 0-23-6-23-17c0-9 5-14 17-15l13-1v-1c0-4-4-5-10-5c-5 0-10 1-14 2c-2-1-3-4-3-6c0-3 2-6 5-7c4-1 10-2 14-2zM536-58l-4-5c-3 4-5 6-8 10c-5 0-9-3-9-7c0-2 2-4 5-7l3-3c3-3 5-4 9-4c4 0 6 0 10 5l7 9c0 3-2 6-6 6c-3 0-5-1-7-4zM564-19v-7h17v7c0 5 3 7 8 7c3 0 5 0 6-1v-13h17v16c0 3-1 5-4 7c-5 3-12 5-19 5c-15 0-25-6-25-21zM612-22h-17v-26c1-1 4-1 8-1c6 0 9 1 9 8zM581-22h-17v-26c2-1 5-1 8-1c6 0 9 1 9 8zM642-23l-10 2c-3-1-5-5-5-9c0-4 2-6 6-7l8-2c4-1 5-2 5-5c0-3-2-5-8-5c-5 0-11 1-14 3c-2-2-4-4-4-7c0-7 9-11 20-11c16 0 24 8 24 20c0 12-7 18-22 21zM628-8c0-5 4-9 10-9c6 0 10 4 10 9c0 6-4 10-10 10c-6 0-10-4-10-10z" />
    ),
  },
  NotificationPermissionTextEn: {
    viewBox: '6 -76 742 82',
    shape: (
      <Path d="M16-33l20-1c10 11 19 21 24 26c0 6-5 9-10 9c-5 0-8-3-12-7zM36-26l-23 1l32-36c9 0 13 4 13 8c0 4-2 7-6 11zM6-44h18v44c-1 0-5 1-8 1c-7 0-10-2-10-9zM24-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM115-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM67-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM98-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM176-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM149-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM218-27c-2 9-6 21-7 25c-2 2-5 3-10 3c-5 0-9-2-11-4c-3-7-8-30-10-43c2-2 5-4 9-4c5 0 8 2 9 7c2 21 3 26 4 28c1-4 4-17 7-29c3-1 5-2 9-2c5 0 8 1 9 4c3 12 6 23 7 27h1c1-10 3-21 4-33c6-3 16-3 16 5c0 7-7 34-10 41c-2 2-6 3-10 3c-6 0-9-1-10-4c-2-5-5-15-7-24zM318-27c-2 9-6 21-7 25c-2 2-5 3-10 3c-5 0-9-2-11-4c-3-7-8-30-10-43c2-2 5-4 9-4c5 0 8 2 9 7c2 21 3 26 4 28c1-4 4-17 7-29c3-1 5-2 9-2c5 0 8 1 9 4c3 12 6 23 7 27h1c1-10 3-21 4-33c6-3 16-3 16 5c0 7-7 34-10 41c-2 2-6 3-10 3c-6 0-9-1-10-4c-2-5-5-15-7-24zM410-20h-17v-9c0-6-3-8-7-8c-4 0-7 2-9 4v-14c3-2 7-3 12-3c13 0 21 7 21 20zM362-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM393-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM379-18h-17v-47c2-1 5-1 8-1c7 0 9 2 9 8zM428-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM492-34v11h-17v-14c0-9 12-13 24-13c7 0 11 3 11 8c0 2-1 4-2 6c-3-1-11-1-16 2zM475-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM524-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM591-62c0-5 4-9 9-9c6 0 9 4 9 9c0 5-3 9-9 9c-5 0-9-4-9-9zM592-26h17v26c-2 0-5 1-8 1c-7 0-9-2-9-8zM609-18h-17v-30c1 0 4-1 7-1c7 0 10 2 10 8zM619-26h17v9c0 4 2 5 6 5c2 0 5 0 6-1c2 2 3 3 3 6c0 5-4 9-13 9c-12 0-19-6-19-18zM630-34v-14h19c1 2 2 4 2 7c0 5-2 7-6 7zM636-24h-17v-36c2 0 5-1 8-1c6 0 9 2 9 8zM679-62c0-5 4-9 9-9c6 0 9 4 9 9c0 5-3 9-9 9c-5 0-9-4-9-9zM680-26h17v26c-2 0-5 1-8 1c-7 0-9-2-9-8zM697-18h-17v-30c1 0 4-1 7-1c7 0 10 2 10 8zM748-14c0 10-8 16-22 16c-12 0-20-3-20-10c0-4 2-6 4-7c4 2 8 4 15 4c4 0 6-1 6-3c0-2-1-3-5-4h-3c-11-3-17-7-17-16c0-10 9-16 22-16c10 0 18 3 18 9c0 3-1 5-3 7c-2-2-9-3-13-3c-5 0-7 1-7 3c0 1 1 2 4 3l3 1c13 2 18 7 18 16z" />
    ),
  },
  NotificationPermissionTextVi: {
    viewBox: '5 -95 1050 116',
    shape: (
      <Path d="M48-15c-1 1-4 3-8 3c-5 0-8-2-9-4c-3-12-6-19-7-24h-1c0 15 0 24-1 40c-2 0-5 1-8 1c-5 0-9-2-9-7c0-8 2-34 3-51c1-1 5-4 11-4c7 0 11 2 13 7c2 6 6 17 8 24c3-11 7-22 10-29c2-1 5-2 9-2c6 0 11 2 11 6c2 8 5 44 5 54c-2 1-4 2-8 2c-5 0-9-2-9-7c-1-14-1-26-2-34c-1 5-4 13-8 25zM136-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM109-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM102-64l10-11c7 0 10 3 10 7c0 3-1 5-4 7l-10 8c-6 0-9-3-9-6c0-2 1-3 3-5zM191-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM143-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM174-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM222-26h17v9c0 4 2 5 6 5c2 0 5 0 6-1c2 2 3 3 3 6c0 5-4 9-13 9c-12 0-19-6-19-18zM233-34v-14h19c1 2 2 4 2 7c0 5-2 7-6 7zM239-24h-17v-36c2 0 5-1 8-1c6 0 9 2 9 8zM312-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM285-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM304-30h-2c-1-1-2-6-2-10c5 0 8-3 8-10v-4c2-1 4-1 6-1c5 0 8 2 8 7c0 12-8 18-18 18zM278-64l10-11c7 0 10 3 10 7c0 3-1 5-4 7l-10 8c-6 0-9-3-9-6c0-2 1-3 3-5zM327-62c0-5 4-9 9-9c6 0 9 4 9 9c0 5-3 9-9 9c-5 0-9-4-9-9zM328-26h17v26c-2 0-5 1-8 1c-7 0-9-2-9-8zM345-18h-17v-30c1 0 4-1 7-1c7 0 10 2 10 8zM425-53h-26c0-1-1-3-1-5c0-3 1-4 4-4h26c1 1 1 2 1 4c0 3-1 5-4 5zM406-13v-29h17v31c0 4-1 6-4 8c-4 2-10 5-18 5c-18 0-28-9-28-26c0-18 11-26 26-26c4 0 8 1 10 2v14c-2-1-4-3-8-3c-7 0-11 4-11 13c0 8 4 12 11 12c2 0 4-1 5-1zM423-39h-17v-29c2-1 5-1 8-1c6 0 9 2 9 8zM455-11c2 0 5 0 7-1v-8h-7c-4 1-7 2-7 5c0 2 2 4 7 4zM454-50c15 0 24 6 24 18v23c0 3-2 5-5 7c-4 2-10 4-18 4c-14 0-23-6-23-17c0-9 5-14 17-15l13-1v-1c0-4-4-5-10-5c-5 0-10 1-14 2c-2-1-3-4-3-6c0-3 2-6 5-7c4-1 10-2 14-2zM460-58l-4-5c-3 4-5 6-8 10c-5 0-9-3-9-7c0-2 2-4 5-7l3-3c3-3 5-4 9-4c4 0 6 0 10 5l7 9c0 3-2 6-6 6c-3 0-5-1-7-4zM488-19v-7h17v7c0 5 3 7 8 7c3 0 5 0 6-1v-13h17v16c0 3-1 5-4 7c-5 3-12 5-19 5c-15 0-25-6-25-21zM536-22h-17v-26c1-1 4-1 8-1c6 0 9 1 9 8zM505-22h-17v-26c2-1 5-1 8-1c6 0 9 1 9 8zM557 7c-4 5-11 6-16 2c3-8 5-18 6-25c5-2 17-4 17 5c0 5-4 14-7 18zM618-50c13 0 24 9 24 26c0 16-11 26-27 26c-9 0-15-3-19-6c-3-2-5-4-5-8v-31h17v30c2 1 4 1 7 1c6 0 9-4 9-12c0-9-3-13-9-13c-4 0-7 2-9 4v-14c3-2 7-3 12-3zM608-39h-17v-26c2-1 5-1 8-1c7 0 9 2 9 8zM650-62c0-5 4-9 9-9c6 0 9 4 9 9c0 5-3 9-9 9c-5 0-9-4-9-9zM651-26h17v26c-2 0-5 1-8 1c-7 0-9-2-9-8zM668-18h-17v-30c1 0 4-1 7-1c7 0 10 2 10 8zM715-77l7-9c6 0 9 3 9 6c0 2-1 4-4 6l-6 6c-4 0-7-2-7-5c0-1 0-2 1-4zM686-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM705-58l-4-5c-3 4-5 6-8 10c-5 0-8-3-8-7c0-2 1-4 4-7l4-3c2-3 5-4 9-4c3 0 6 0 9 5l8 9c0 3-3 6-7 6c-3 0-5-1-7-4zM733-26h17v9c0 4 2 5 6 5c2 0 5 0 6-1c2 2 3 3 3 6c0 5-4 9-13 9c-12 0-19-6-19-18zM744-34v-14h19c1 2 2 4 2 7c0 5-2 7-6 7zM750-24h-17v-36c2 0 5-1 8-1c6 0 9 2 9 8zM793-26h17v9c0 4 2 5 6 5c2 0 5 0 6-1c2 2 3 3 3 6c0 5-4 9-13 9c-12 0-19-6-19-18zM804-34v-14h19c1 2 2 4 2 7c0 5-2 7-6 7zM810-24h-17v-36c2 0 5-1 8-1c6 0 9 2 9 8zM883-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM856-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM875-30h-2c-1-1-2-6-2-10c5 0 8-3 8-10v-4c2-1 4-1 6-1c5 0 8 2 8 7c0 12-8 18-18 18zM849-64l10-11c7 0 10 3 10 7c0 3-1 5-4 7l-10 8c-6 0-9-3-9-6c0-2 1-3 3-5zM897-62c0-5 4-9 9-9c6 0 9 4 9 9c0 5-3 9-9 9c-5 0-9-4-9-9zM898-26h17v26c-2 0-5 1-8 1c-7 0-9-2-9-8zM915-18h-17v-30c1 0 4-1 7-1c7 0 10 2 10 8zM996-53h-26c0-1-1-3-1-5c0-3 1-4 4-4h26c1 1 1 2 1 4c0 3-1 5-4 5zM977-13v-29h17v31c0 4-1 6-4 8c-4 2-10 5-18 5c-18 0-28-9-28-26c0-18 11-26 26-26c4 0 8 1 10 2v14c-2-1-4-3-8-3c-7 0-11 4-11 13c0 8 4 12 11 12c2 0 4-1 5-1zM994-39h-17v-29c2-1 5-1 8-1c6 0 9 2 9 8zM1056-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM1029-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM1022-64l10-11c7 0 10 3 10 7c0 3-1 5-4 7l-10 8c-6 0-9-3-9-6c0-2 1-3 3-5z" />
    ),
  },
  EndingSoonEn: {
    viewBox: '6 -86 548 122',
    shape: (
      <Path d="M6-44h18v43c-2 1-5 1-8 1c-6 0-10-3-10-9zM24-16h-18v-35c0-6 4-10 10-10c3 0 6 1 8 1zM16-24v-14h30c1 2 2 4 2 7c0 5-2 7-6 7zM16 0v-14h33c1 2 2 4 2 7c0 5-2 7-6 7zM16-47v-14h33c1 2 2 4 2 7c0 5-3 7-6 7zM108-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM60-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM91-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM149-13v-29h17v31c0 4-1 6-4 8c-4 2-10 5-18 5c-18 0-28-9-28-26c0-18 11-26 26-26c4 0 8 1 10 2v14c-2-1-4-3-8-3c-7 0-11 4-11 13c0 8 4 12 11 12c2 0 4-1 5-1zM166-39h-17v-26c2-1 5-1 8-1c6 0 9 2 9 8zM177-62c0-5 4-9 9-9c6 0 9 4 9 9c0 5-3 9-9 9c-5 0-9-4-9-9zM178-26h17v26c-2 0-5 1-8 1c-7 0-9-2-9-8zM195-18h-17v-30c1 0 4-1 7-1c7 0 10 2 10 8zM253-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM205-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM236-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8zM283-2c-12 0-22-6-22-24c0-16 10-24 26-24c7 0 14 2 18 5c3 1 4 4 4 7v32h-16v-30c-1 0-3-1-5-1c-6 0-10 4-10 11c0 9 4 11 8 11c4 0 7-1 9-3l1 13c-3 2-7 3-13 3zM293-1v-9h16v9c0 14-11 21-25 21c-13 0-20-3-20-10c0-3 2-6 3-7c4 2 9 3 15 3c7 0 11-2 11-7zM381-14c0 10-8 16-22 16c-12 0-20-3-20-10c0-4 2-6 4-7c4 2 8 4 15 4c4 0 6-1 6-3c0-2-1-3-5-4h-3c-11-3-17-7-17-16c0-10 9-16 22-16c10 0 18 3 18 9c0 3-1 5-3 7c-2-2-9-3-13-3c-5 0-7 1-7 3c0 1 1 2 4 3l3 1c13 2 18 7 18 16zM440-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM413-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM498-24c0 16-11 26-27 26c-16 0-26-10-26-26c0-16 11-26 26-26c16 0 27 10 27 26zM471-37c-5 0-9 5-9 13c0 8 4 12 9 12c6 0 9-4 9-12c0-8-3-13-9-13zM554-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM506-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM537-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8z" />
    ),
  },
  EndingSoonVi: {
    viewBox: '4 -93 523 116',
    shape: (
      <Path d="M25-12c7 0 9-3 9-6c0-2-2-4-6-5l-4-1c-12-4-20-8-20-20c0-11 9-18 25-18c11 0 20 3 20 10c0 3-2 6-4 7c-3-2-8-3-14-3c-6 0-9 2-9 4c0 2 2 3 5 4l6 2c12 4 19 10 19 21c0 11-9 19-26 19c-13 0-22-4-22-12c0-4 3-6 5-8c4 3 10 6 16 6zM79-83l7-9c6 0 8 3 8 6c0 2-1 4-3 6l-6 6c-5 0-8-2-8-5c0-1 1-3 2-4zM81-11c2 0 5 0 7-1v-8h-7c-4 1-7 2-7 5c0 2 2 4 7 4zM80-50c15 0 24 6 24 18v23c0 3-2 5-5 7c-4 2-10 4-18 4c-14 0-23-6-23-17c0-9 5-14 17-15l13-1v-1c0-4-4-5-10-5c-5 0-10 1-14 2c-2-1-3-4-3-6c0-3 2-6 5-7c4-1 10-2 14-2zM82-68c4 0 7-2 8-5c0 0 1 0 1 0c6 0 8 4 8 7c0 6-6 11-17 11c-11 0-17-5-17-11c0-4 3-8 10-7c0 3 3 5 7 5zM140 2c15 0 25-10 25-27c0-17-11-25-27-25c-8 0-14 2-18 4c-3 2-5 4-5 8v32h17v-29c2-1 4-2 6-2c7 0 10 4 10 12c0 9-4 13-10 13c-4 0-7-2-9-3v14c3 1 6 3 11 3zM132-10h-17v21c0 6 3 8 10 8c3 0 6-1 7-1zM241-20h-17v-9c0-6-3-8-7-8c-4 0-7 2-9 4v-14c3-2 7-3 12-3c13 0 21 7 21 20zM193-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM224-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM210-18h-17v-47c2-1 5-1 8-1c7 0 9 2 9 8zM288-77l7-9c6 0 9 3 9 6c0 2-1 4-4 6l-6 6c-4 0-7-2-7-5c0-1 0-2 1-4zM259-17v-11l23-4c0-2-3-6-8-6c-5 0-9 4-9 10v9c3 12 21 8 27 4c2 2 4 4 4 7c0 7-8 10-19 10c-16 0-28-9-28-27c0-24 25-29 38-22c7 3 11 10 11 18c0 5-3 7-7 8zM278-58l-4-5c-3 4-5 6-8 10c-5 0-8-3-8-7c0-2 1-4 4-7l4-3c2-3 5-4 9-4c3 0 6 0 9 5l8 9c0 3-3 6-7 6c-3 0-5-1-7-4zM306-26h17v9c0 4 2 5 6 5c2 0 5 0 6-1c2 2 3 3 3 6c0 5-4 9-13 9c-12 0-19-6-19-18zM317-34v-14h19c1 2 2 4 2 7c0 5-2 7-6 7zM323-24h-17v-36c2 0 5-1 8-1c6 0 9 2 9 8zM414-20h-17v-9c0-6-3-8-7-8c-4 0-7 2-9 4v-14c3-2 7-3 12-3c13 0 21 7 21 20zM366-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM397-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM383-18h-17v-47c2-1 5-1 8-1c7 0 9 2 9 8zM446-11c2 0 5 0 7-1v-8h-7c-4 1-7 2-7 5c0 2 2 4 7 4zM445-50c15 0 24 6 24 18v23c0 3-2 5-5 7c-4 2-10 4-18 4c-14 0-23-6-23-17c0-9 5-14 17-15l13-1v-1c0-4-4-5-10-5c-5 0-10 1-14 2c-2-1-3-4-3-6c0-3 2-6 5-7c4-1 10-2 14-2zM455 14c0 5-3 9-9 9c-5 0-9-4-9-9c0-5 4-8 9-8c6 0 9 3 9 8zM527-31v9h-17v-9c0-7-8-7-14-4v13h-17v-15c0-4 2-6 5-8c4-3 11-5 20-5c15 0 23 7 23 19zM479-26h17v26c-1 0-4 1-7 1c-7 0-10-2-10-8zM510-26h17v26c-1 0-4 1-8 1c-6 0-9-2-9-8z" />
    ),
  },
  FlashSaleHeader: {
    viewBox: '6 -85 523 109',
    shape: (
      <Path d="M24-25h-18v-26c0-6 4-10 10-10c3 0 6 1 8 1zM16-22v-13h30c1 1 2 4 2 6c0 5-3 8-6 7zM16-47v-14h33c1 2 2 4 2 7c0 5-2 7-6 7zM6-29h18v29c-1 0-5 1-8 1c-7 0-10-2-10-9zM59-44h18v43l-8 1c-6 0-10-3-10-9zM69 0v-14h31c1 2 2 4 2 7c0 5-2 7-6 7zM77-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM136-46h-1c-1 6-4 13-6 21l-2 11c-2 5-3 10-4 14c-2 0-4 1-7 1c-6 0-10-2-10-7c0-1 1-3 2-6c2-10 13-40 15-47c3-1 8-3 13-3c6 0 12 2 13 6c5 14 12 39 16 54c-2 2-5 3-9 3c-7 0-9-2-10-7l-2-9l-2-11c-2-7-4-14-6-20zM119-13l7-13h22l2 13zM192-12c7 0 9-3 9-6c0-2-2-4-6-5l-4-1c-12-4-20-8-20-20c0-11 9-18 25-18c11 0 20 3 20 10c0 3-2 6-4 7c-3-2-8-3-14-3c-6 0-9 2-9 4c0 2 2 3 5 4l6 2c12 4 19 10 19 21c0 11-9 19-26 19c-13 0-22-4-22-12c0-4 3-6 5-8c4 3 10 6 16 6zM228-44h18v44c-1 0-5 1-8 1c-7 0-10-2-10-9zM246-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM265-44h18v44c-2 0-5 1-8 1c-7 0-10-2-10-9zM283-21h-18v-40c2 0 5-1 8-1c7 0 10 2 10 9zM275-23h-39v-14h39zM334-12c7 0 9-3 9-6c0-2-2-4-6-5l-4-1c-12-4-20-8-20-20c0-11 9-18 25-18c11 0 20 3 20 10c0 3-2 6-4 7c-3-2-8-3-14-3c-6 0-9 2-9 4c0 2 2 3 5 4l6 2c12 4 19 10 19 21c0 11-9 19-26 19c-13 0-22-4-22-12c0-4 3-6 5-8c4 3 10 6 16 6zM396-46h-1c-1 6-4 13-6 21l-2 11c-2 5-3 10-4 14c-2 0-4 1-7 1c-6 0-10-2-10-7c0-1 1-3 2-6c2-10 13-40 15-47c3-1 8-3 13-3c6 0 12 2 13 6c5 14 12 39 16 54c-2 2-5 3-9 3c-7 0-9-2-10-7l-2-9l-2-11c-2-7-4-14-6-20zM379-13l7-13h22l2 13zM433-44h18v43l-8 1c-6 0-10-3-10-9zM443 0v-14h31c1 2 2 4 2 7c0 5-2 7-6 7zM451-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM484-44h18v43c-2 1-5 1-8 1c-6 0-10-3-10-9zM502-16h-18v-35c0-6 4-10 10-10c3 0 6 1 8 1zM494-24v-14h30c1 2 2 4 2 7c0 5-2 7-6 7zM494 0v-14h33c1 2 2 4 2 7c0 5-2 7-6 7zM494-47v-14h33c1 2 2 4 2 7c0 5-3 7-6 7z" />
    ),
  },
  FlashSaleLogo: {
    viewBox: '6 -89 523 117',
    shape: (
      <Path d="M24-25h-18v-26c0-6 4-10 10-10c3 0 6 1 8 1zM16-22v-13h30c1 1 2 4 2 6c0 5-3 8-6 7zM16-47v-14h33c1 2 2 4 2 7c0 5-2 7-6 7zM6-29h18v29c-1 0-5 1-8 1c-7 0-10-2-10-9zM59-44h18v43l-8 1c-6 0-10-3-10-9zM69 0v-14h31c1 2 2 4 2 7c0 5-2 7-6 7zM77-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM136-46h-1c-1 6-4 13-6 21l-2 11c-2 5-3 10-4 14c-2 0-4 1-7 1c-6 0-10-2-10-7c0-1 1-3 2-6c2-10 13-40 15-47c3-1 8-3 13-3c6 0 12 2 13 6c5 14 12 39 16 54c-2 2-5 3-9 3c-7 0-9-2-10-7l-2-9l-2-11c-2-7-4-14-6-20zM119-13l7-13h22l2 13zM192-12c7 0 9-3 9-6c0-2-2-4-6-5l-4-1c-12-4-20-8-20-20c0-11 9-18 25-18c11 0 20 3 20 10c0 3-2 6-4 7c-3-2-8-3-14-3c-6 0-9 2-9 4c0 2 2 3 5 4l6 2c12 4 19 10 19 21c0 11-9 19-26 19c-13 0-22-4-22-12c0-4 3-6 5-8c4 3 10 6 16 6zM228-44h18v44c-1 0-5 1-8 1c-7 0-10-2-10-9zM246-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM265-44h18v44c-2 0-5 1-8 1c-7 0-10-2-10-9zM283-21h-18v-40c2 0 5-1 8-1c7 0 10 2 10 9zM275-23h-39v-14h39zM334-12c7 0 9-3 9-6c0-2-2-4-6-5l-4-1c-12-4-20-8-20-20c0-11 9-18 25-18c11 0 20 3 20 10c0 3-2 6-4 7c-3-2-8-3-14-3c-6 0-9 2-9 4c0 2 2 3 5 4l6 2c12 4 19 10 19 21c0 11-9 19-26 19c-13 0-22-4-22-12c0-4 3-6 5-8c4 3 10 6 16 6zM396-46h-1c-1 6-4 13-6 21l-2 11c-2 5-3 10-4 14c-2 0-4 1-7 1c-6 0-10-2-10-7c0-1 1-3 2-6c2-10 13-40 15-47c3-1 8-3 13-3c6 0 12 2 13 6c5 14 12 39 16 54c-2 2-5 3-9 3c-7 0-9-2-10-7l-2-9l-2-11c-2-7-4-14-6-20zM379-13l7-13h22l2 13zM433-44h18v43l-8 1c-6 0-10-3-10-9zM443 0v-14h31c1 2 2 4 2 7c0 5-2 7-6 7zM451-21h-18v-40c2 0 6-1 9-1c6 0 9 2 9 9zM484-44h18v43c-2 1-5 1-8 1c-6 0-10-3-10-9zM502-16h-18v-35c0-6 4-10 10-10c3 0 6 1 8 1zM494-24v-14h30c1 2 2 4 2 7c0 5-2 7-6 7zM494 0v-14h33c1 2 2 4 2 7c0 5-2 7-6 7zM494-47v-14h33c1 2 2 4 2 7c0 5-3 7-6 7z" />
    ),
  },
} satisfies Record<string, Drawing>;

export type IconName = keyof typeof IconSet;

import ArrowLeftBold from '@phosphor-icons/core/bold/arrow-left-bold.svg';
import ArrowUpLeftBold from '@phosphor-icons/core/bold/arrow-up-left-bold.svg';
import ArrowsDownUpBold from '@phosphor-icons/core/bold/arrows-down-up-bold.svg';
import CameraBold from '@phosphor-icons/core/bold/camera-bold.svg';
import CaretDownBold from '@phosphor-icons/core/bold/caret-down-bold.svg';
import CaretUpBold from '@phosphor-icons/core/bold/caret-up-bold.svg';
import CheckBold from '@phosphor-icons/core/bold/check-bold.svg';
import CheckCircleBold from '@phosphor-icons/core/bold/check-circle-bold.svg';
import ChecksBold from '@phosphor-icons/core/bold/checks-bold.svg';
import CopyBold from '@phosphor-icons/core/bold/copy-bold.svg';
import CrosshairBold from '@phosphor-icons/core/bold/crosshair-bold.svg';
import DotsThreeBold from '@phosphor-icons/core/bold/dots-three-bold.svg';
import DownloadSimpleBold from '@phosphor-icons/core/bold/download-simple-bold.svg';
import EnvelopeSimpleBold from '@phosphor-icons/core/bold/envelope-simple-bold.svg';
import HeartBold from '@phosphor-icons/core/bold/heart-bold.svg';
import ImageBold from '@phosphor-icons/core/bold/image-bold.svg';
import InfoBold from '@phosphor-icons/core/bold/info-bold.svg';
import LinkSimpleBold from '@phosphor-icons/core/bold/link-simple-bold.svg';
import MagnifyingGlassBold from '@phosphor-icons/core/bold/magnifying-glass-bold.svg';
import MapPinBold from '@phosphor-icons/core/bold/map-pin-bold.svg';
import PhoneBold from '@phosphor-icons/core/bold/phone-bold.svg';
import PlusBold from '@phosphor-icons/core/bold/plus-bold.svg';
import QuestionBold from '@phosphor-icons/core/bold/question-bold.svg';
import RadioButtonBold from '@phosphor-icons/core/bold/radio-button-bold.svg';
import ShareFatBold from '@phosphor-icons/core/bold/share-fat-bold.svg';
import SortAscendingBold from '@phosphor-icons/core/bold/sort-ascending-bold.svg';
import TrendUpBold from '@phosphor-icons/core/bold/trend-up-bold.svg';
import VideoCameraBold from '@phosphor-icons/core/bold/video-camera-bold.svg';
import WarningCircleBold from '@phosphor-icons/core/bold/warning-circle-bold.svg';
import XBold from '@phosphor-icons/core/bold/x-bold.svg';
import BankFill from '@phosphor-icons/core/fill/bank-fill.svg';
import BasketFill from '@phosphor-icons/core/fill/basket-fill.svg';
import BicycleFill from '@phosphor-icons/core/fill/bicycle-fill.svg';
import CalendarCheckFill from '@phosphor-icons/core/fill/calendar-check-fill.svg';
import CardholderFill from '@phosphor-icons/core/fill/cardholder-fill.svg';
import CaretCircleRightFill from '@phosphor-icons/core/fill/caret-circle-right-fill.svg';
import CaretDownFill from '@phosphor-icons/core/fill/caret-down-fill.svg';
import CaretUpFill from '@phosphor-icons/core/fill/caret-up-fill.svg';
import ChatCircleDotsFill from '@phosphor-icons/core/fill/chat-circle-dots-fill.svg';
import CheckCircleFill from '@phosphor-icons/core/fill/check-circle-fill.svg';
import CoinsFill from '@phosphor-icons/core/fill/coins-fill.svg';
import ContactlessPaymentFill from '@phosphor-icons/core/fill/contactless-payment-fill.svg';
import CreditCardFill from '@phosphor-icons/core/fill/credit-card-fill.svg';
import DeviceMobileFill from '@phosphor-icons/core/fill/device-mobile-fill.svg';
import GiftFill from '@phosphor-icons/core/fill/gift-fill.svg';
import HeadsetFill from '@phosphor-icons/core/fill/headset-fill.svg';
import HeartFill from '@phosphor-icons/core/fill/heart-fill.svg';
import HourglassMediumFill from '@phosphor-icons/core/fill/hourglass-medium-fill.svg';
import LockFill from '@phosphor-icons/core/fill/lock-fill.svg';
import MapPinFill from '@phosphor-icons/core/fill/map-pin-fill.svg';
import MoneyWavyFill from '@phosphor-icons/core/fill/money-wavy-fill.svg';
import MopedFill from '@phosphor-icons/core/fill/moped-fill.svg';
import NoteFill from '@phosphor-icons/core/fill/note-fill.svg';
import PaperPlaneRightFill from '@phosphor-icons/core/fill/paper-plane-right-fill.svg';
import PauseFill from '@phosphor-icons/core/fill/pause-fill.svg';
import PhoneFill from '@phosphor-icons/core/fill/phone-fill.svg';
import PiggyBankFill from '@phosphor-icons/core/fill/piggy-bank-fill.svg';
import PlayFill from '@phosphor-icons/core/fill/play-fill.svg';
import QrCodeFill from '@phosphor-icons/core/fill/qr-code-fill.svg';
import RadioButtonFill from '@phosphor-icons/core/fill/radio-button-fill.svg';
import ReceiptXFill from '@phosphor-icons/core/fill/receipt-x-fill.svg';
import SealPercentFill from '@phosphor-icons/core/fill/seal-percent-fill.svg';
import ShareFatFill from '@phosphor-icons/core/fill/share-fat-fill.svg';
import SmileySadFill from '@phosphor-icons/core/fill/smiley-sad-fill.svg';
import SparkleFill from '@phosphor-icons/core/fill/sparkle-fill.svg';
import SpeakerHighFill from '@phosphor-icons/core/fill/speaker-high-fill.svg';
import SpeakerSlashFill from '@phosphor-icons/core/fill/speaker-slash-fill.svg';
import TicketFill from '@phosphor-icons/core/fill/ticket-fill.svg';
import TrafficSignFill from '@phosphor-icons/core/fill/traffic-sign-fill.svg';
import UsersThreeFill from '@phosphor-icons/core/fill/users-three-fill.svg';
import WalletFill from '@phosphor-icons/core/fill/wallet-fill.svg';
import WarningCircleFill from '@phosphor-icons/core/fill/warning-circle-fill.svg';
import WarningFill from '@phosphor-icons/core/fill/warning-fill.svg';
import BasketRegular from '@phosphor-icons/core/regular/basket.svg';
import BellRegular from '@phosphor-icons/core/regular/bell.svg';
import CalendarBlankRegular from '@phosphor-icons/core/regular/calendar-blank.svg';
import CameraRegular from '@phosphor-icons/core/regular/camera.svg';
import CaretRightRegular from '@phosphor-icons/core/regular/caret-right.svg';
import CircleRegular from '@phosphor-icons/core/regular/circle.svg';
import FileRegular from '@phosphor-icons/core/regular/file.svg';
import HeadsetRegular from '@phosphor-icons/core/regular/headset.svg';
import InfoRegular from '@phosphor-icons/core/regular/info.svg';
import LockRegular from '@phosphor-icons/core/regular/lock.svg';
import MopedRegular from '@phosphor-icons/core/regular/moped.svg';
import PackageRegular from '@phosphor-icons/core/regular/package.svg';
import PlusRegular from '@phosphor-icons/core/regular/plus.svg';
import PlusCircleRegular from '@phosphor-icons/core/regular/plus-circle.svg';
import PlusSquareRegular from '@phosphor-icons/core/regular/plus-square.svg';
import ReceiptRegular from '@phosphor-icons/core/regular/receipt.svg';
import ShieldCheckRegular from '@phosphor-icons/core/regular/shield-check.svg';
import StarRegular from '@phosphor-icons/core/regular/star.svg';
import StorefrontRegular from '@phosphor-icons/core/regular/storefront.svg';
import TicketRegular from '@phosphor-icons/core/regular/ticket.svg';
import UsersRegular from '@phosphor-icons/core/regular/users.svg';
import WalletRegular from '@phosphor-icons/core/regular/wallet.svg';
import { Circle, G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { box, button, type Drawing, draw, tile } from './draw';
import { lazyLettering } from './lazyLettering';

const {
  BLACK,
  BLACK_BORDER_RGB2,
  BROWN_900,
  GOLD,
  GREEN_600,
  GREY_400,
  GREY_500,
  GREY_600,
  GREY_700,
  GREY_800,
  GREY_950,
  MINT_400,
  MINT_500,
  MINT_600,
  MINT_800,
  MINT_900,
  ORANGE_700,
  ORANGE_800,
  ORANGE_900,
  PURPLE,
  RED_400,
  WHITE,
} = ColorPalette;

/** The icons that the first screens don't need. */
export const lazyIcons = {
  LeftArrow: draw(ArrowLeftBold, 16),
  Up: draw(TrendUpBold, 24, ORANGE_900),
  Union: draw(ArrowUpLeftBold, 12),
  ChevronRight: draw(CaretRightRegular),
  ChevonRightLoyaltyWallet: draw(CaretCircleRightFill, 24, ORANGE_900),
  ChevronDown: draw(CaretDownBold, 16),
  ChevronUp: draw(CaretUpBold, 16),
  ChevronDownFilled: draw(CaretDownFill, 16),
  ChevronUpFilled: draw(CaretUpFill, 16),
  TooltipUpArrow: box(13, 6, <Path d="M0 6L4.7 0.9a2.4 2.4 0 0 1 3.6 0L13 6z" />),
  Swap: draw(ArrowsDownUpBold, 16),
  CloseBold: draw(XBold, 28),
  CloseInCircle: box(
    28,
    28,
    <G>
      <Circle cx={14} cy={14} r={14} fill={BLACK} fillOpacity={0.24} />
      <Path d={XBold} fill={WHITE} transform="translate(8 8) scale(.0469)" />
    </G>,
  ),
  TagClear: draw(XBold, 16, GREY_500),
  CopyCode: draw(CopyBold, 16),

  Plus: box(
    28,
    28,
    <G>
      <Rect x={8.16675} y={13.125} width={11.6667} height={1.75} rx={0.875} />
      <Rect x={13.125} y={8.16675} width={1.75} height={11.6667} rx={0.875} />
    </G>,
  ),
  Minus: box(28, 28, <Rect x={8.16675} y={13.125} width={11.6667} height={1.75} rx={0.875} />),
  PlusBold: box(28, 28, <Path d="M12.9 9.9a1.1 1.1 0 0 1 2.2 0v3h3a1.1 1.1 0 0 1 0 2.2h-3v3a1.1 1.1 0 0 1-2.2 0v-3h-3a1.1 1.1 0 0 1 0-2.2h3z" />),
  MinusBold: box(28, 28, <Rect x={9} y={13} width={10} height={2.2} rx={1.1} />),
  UnionBold: draw(PlusBold, 14),
  SmallPlus: draw(PlusRegular),
  SquarePlusOutlined: draw(PlusSquareRegular),
  AddressPlus: draw(PlusCircleRegular),

  CheckBoxSelected: box(
    24,
    24,
    <G fill={MINT_500}>
      <Rect x={3} y={3} width={18} height={18} rx={5} />
      <Path d={CheckBold} fill={WHITE} transform="translate(5.5 5.6) scale(.0508)" />
    </G>,
  ),
  CheckBoxUnselected: box(
    24,
    24,
    <Path
      d="M8 3h8a5 5 0 0 1 5 5v8a5 5 0 0 1-5 5H8a5 5 0 0 1-5-5V8a5 5 0 0 1 5-5zm0 1.6A3.4 3.4 0 0 0 4.6 8v8A3.4 3.4 0 0 0 8 19.4h8a3.4 3.4 0 0 0 3.4-3.4V8A3.4 3.4 0 0 0 16 4.6z"
      fill={GREY_400}
    />,
  ),
  RadioBoxSelected: draw(RadioButtonFill, 24, MINT_500),
  RadioBoxUnselected: draw(CircleRegular, 24, GREY_400),
  Checked: draw(CheckBold, 24, MINT_500),
  CheckOutlined: draw(CheckCircleFill, 24, MINT_500),
  UnCheckOutlined: draw(CircleRegular, 24, GREY_400),
  CircleChecked: draw(CheckCircleFill, 16),
  CircleCheckedTransparent: draw(CheckCircleBold, 16),

  PeopleOutlined: draw(UsersRegular),
  TicketOutlined: draw(TicketRegular),
  WalletOutlined: draw(WalletRegular),
  LockOutlined: draw(LockRegular),
  StarOutlined: draw(StarRegular),
  BellOutlined: draw(BellRegular),
  InfoOutlined: draw(InfoRegular),
  ShieldOutlined: draw(ShieldCheckRegular),
  ScooterOutlined: draw(MopedRegular),
  StorefrontOutlined: draw(StorefrontRegular),
  CalendarOutlined: draw(CalendarBlankRegular),

  Help: draw(QuestionBold, 16, GREY_400),
  HelpDarkGrey: draw(QuestionBold, 16, GREY_700),
  Info: draw(InfoBold, 17),
  Warning: draw(WarningFill, 16, ORANGE_700),
  Exclamation: draw(WarningCircleFill, 17, ORANGE_900),
  ExclaimationCircleOutlined: draw(WarningCircleBold, 16),
  VerifyWarning: draw(WarningCircleFill, 16, ORANGE_900),
  VerifyConfirm: draw(CheckCircleFill, 16, GREEN_600),
  Dot: box(16, 16, <Circle cx={8} cy={8} r={4} />),
  HourGlass: draw(HourglassMediumFill),
  Lock: draw(LockFill),
  Sparkle: draw(SparkleFill),

  Heart: draw(HeartBold, 24, WHITE),
  HeartTick: draw(HeartFill, 24, RED_400),
  FavoriteTick: draw(HeartFill),
  FavoriteUntick: draw(HeartBold),
  Share: box(22, 18, <Path d={ShareFatFill} fill={WHITE} transform="translate(0 -1) scale(.086)" />),
  ShareBordered: draw(ShareFatBold, 24, WHITE),
  SearchBordered: draw(MagnifyingGlassBold, 24, WHITE),
  SmallLocation: draw(MapPinBold, 16, GREY_950),
  CurrentLocation: draw(CrosshairBold, 18),
  PinMarker: box(
    41,
    48,
    <G transform="translate(8 6)">
      <Path d="M12.5 0A12.5 12.5 0 0 1 25 12.5c0 8.5-8 15-12.5 21C8 27.5 0 21 0 12.5A12.5 12.5 0 0 1 12.5 0z" fill={WHITE} />
      <Path d="M12.5 2A10.5 10.5 0 0 1 23 12.5c0 7-6.5 12.5-10.5 17.7C8.5 25 2 19.5 2 12.5A10.5 10.5 0 0 1 12.5 2z" fill={MINT_400} />
      <Circle cx={12.5} cy={12.5} r={3.5} fill={WHITE} />
    </G>,
  ),
  Direction: draw(TrafficSignFill, 24, MINT_600),
  Sender: draw(RadioButtonBold, 16),
  Destination: draw(MapPinFill, 16),
  Bike: draw(BicycleFill),
  Scooter: draw(MopedFill),
  PackageOutlined: draw(PackageRegular),

  GroupOrder: draw(UsersThreeFill),
  BasketOutline: draw(BasketRegular),
  BasketSimpleOutline: box(
    11,
    12,
    <Path d="M3.1 3.4V2.9a2.4 2.4 0 0 1 4.8 0v0.5h1a1.3 1.3 0 0 1 1.3 1.15l0.6 5.65A1.6 1.6 0 0 1 9.2 12H1.8A1.6 1.6 0 0 1 0.2 10.2l0.6-5.65A1.3 1.3 0 0 1 2.1 3.4z m1.2 0h2.4V2.9a1.2 1.2 0 0 0-2.4 0zM2.2 4.6L1.5 10.3a0.4 0.4 0 0 0 0.4 0.5h7.2a0.4 0.4 0 0 0 0.4-0.5L8.8 4.6z" />,
  ),
  MultiBaskets: box(
    29,
    29,
    <G>
      <Path d={BasketFill} opacity={0.55} transform="translate(11.5 2) scale(.0664)" />
      <Path d={BasketFill} transform="translate(.5 7) scale(.0859)" />
    </G>,
  ),
  Note: draw(NoteFill, 32, GREY_600),
  NoteIcon: draw(ReceiptRegular),
  Description: draw(ReceiptXFill, 16),
  Call: draw(PhoneFill, 16),
  callInChat: draw(PhoneFill, 24, MINT_500),
  callWithCircle: box(
    36,
    36,
    <G>
      <Path d="M18 0a18 18 0 0 1 0 36 18 18 0 0 1 0-36zm0 1a17 17 0 0 0 0 34 17 17 0 0 0 0-34z" fill={MINT_400} />
      <Path d={PhoneFill} fill={MINT_400} transform="translate(8 8) scale(.0781)" />
    </G>,
  ),
  Phone: draw(PhoneBold, 16),
  Email: draw(EnvelopeSimpleBold, 16),
  More: draw(DotsThreeBold, 16),
  HeadPhone: draw(HeadsetRegular),
  HeadphoneMicFilled: draw(HeadsetFill),
  Chat: box(
    36,
    36,
    <G>
      <Path d={ChatCircleDotsFill} fill={MINT_400} transform="translate(7 7) scale(.0859)" />
    </G>,
  ),
  Send: draw(PaperPlaneRightFill, 32, MINT_500),
  Attachment: draw(PlusCircleRegular, 32, GREY_600),
  DoneAll: draw(ChecksBold, 16),
  SendFailed: draw(WarningCircleBold, 16),
  TakePhoto: draw(CameraBold),
  TakeVideo: draw(VideoCameraBold),
  PhotoLibrary: draw(ImageBold),
  File: draw(FileRegular),
  Download: draw(DownloadSimpleBold),
  Linking: draw(LinkSimpleBold, 26, MINT_500),
  PhotoIcon: draw(CameraRegular),
  previewFileCloseButton: button(XBold, GREY_800, WHITE),
  previewPlayIcon: button(PlayFill, GREY_800, WHITE),
  PlayIcon: draw(PlayFill, 48),
  PauseIcon: draw(PauseFill, 48),
  MuteIcon: draw(SpeakerSlashFill),
  UnmuteIcon: draw(SpeakerHighFill),

  Cash: tile(MoneyWavyFill, GREEN_600),
  PostPaid: tile(CalendarCheckFill, GOLD),
  Atm: tile(BankFill, MINT_600),
  Card: tile(CreditCardFill, GREY_800),
  Momo: tile(WalletFill, ORANGE_800),
  MomoLogo: tile(WalletFill, ORANGE_800),
  Zalo: tile(CoinsFill, PURPLE),
  ZaloLogo: tile(CoinsFill, PURPLE),
  VNP: tile(QrCodeFill, MINT_800),
  VNPW: tile(CardholderFill, MINT_900),
  VnpLogo: tile(QrCodeFill, MINT_800),
  VTP: tile(DeviceMobileFill, RED_400),
  APPOTA: tile(PiggyBankFill, BROWN_900),
  ApplePayWithBorder: tile(ContactlessPaymentFill, BLACK),

  Coupon: draw(TicketFill, [20, 14], WHITE),
  CouponList: draw(TicketFill, 22),
  Promo: draw(SealPercentFill, 32, GREY_600),
  SimpleCouponRightEdge: box(4, 97, <Path d={`M0 .5${'a4 4 0 0 1 0 8'.repeat(12)}`} fill={WHITE} stroke={GREY_400} strokeWidth={0.5} />),
  CouponRightEdge: box(
    13,
    24,
    <Path
      d="M4 0h80a4 4 0 0 1 4 4v3a5 5 0 0 0 0 10v3a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4v-3a5 5 0 0 0 0-10V4a4 4 0 0 1 4-4z"
      transform="rotate(180 6.5 12)"
    />,
  ),
  DashColumn: box(
    1,
    201,
    <Path d="M0.5 0.5v200" fill={WHITE} stroke={BLACK_BORDER_RGB2} strokeDasharray="4 4" strokeLinecap="round" strokeLinejoin="round" />,
  ),
  DashRow: box(
    186,
    1,
    <Path d="M0.5 0.5h185" fill={WHITE} stroke={BLACK_BORDER_RGB2} strokeDasharray="4 4" strokeLinecap="round" strokeLinejoin="round" />,
  ),
  GiftHubClaimIcon: draw(GiftFill, 16),
  GiftHubSortIcon: draw(SortAscendingBold),
  GifthubClaimFail: draw(SmileySadFill, 32),
  GifthubClaimSuccess: draw(GiftFill, 32),
  GifthubLockReward: button(LockFill, WHITE, GREY_700),

  ...lazyLettering,
} satisfies Record<string, Drawing>;

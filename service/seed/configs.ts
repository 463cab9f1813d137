import { inLanguage, readBilingual } from '../language';
import { emoji } from '../pictures/pictures';

const choice = (id: string, vi: string, en: string, picture?: string) => ({
  id,
  message: inLanguage(vi, en),
  ...(picture && { imgUrl: emoji(picture) }),
});
const reason = (id: string, vi: string, en: string) => ({ id, message: { vi, en } });

const offered = { isVisible: true, isActive: true };
const deliveryTypes = ['DELIVERY', '3P_OWNFLEET', '3P_AHM', '1P_OWNFLEET_KX'];

/** What the app gets within the city. */
export const seedConfigs = () => ({
  city: 'hcm',
  app: {
    minVersion: '2.20.0',
    appLink: { iOS: '/pages/store?platform=ios', android: '/pages/store?platform=android' },
    termsLink: { vi: '/pages/terms?language=vi', en: '/pages/terms?language=en' },
    privacyLink: { vi: '/pages/privacy?language=vi', en: '/pages/privacy?language=en' },
    helpCenterLink: { vi: '/pages/help?language=vi', en: '/pages/help?language=en' },
    claimLink: '/pages/claim',
    minimumSearchLength: 2,
  },
  payment: {
    description: '',
    storedCardLimit: 3,
    linkedAppLimit: 3,
    linkCardManual: { enable: true, userWhitelist: [] },
    method: [
      { name: 'CASH', ...offered },
      { name: 'MOMO', ...offered, isAddable: true },
      { name: 'ZALO', ...offered },
      { name: 'ZALOPAY_NAPAS', isVisible: false, isActive: true, isAddable: true, userWhitelist: ['minh'] },
      { name: 'CARD', ...offered, isAddable: true },
      { name: 'ONEPAY_CC', ...offered, isAddable: true },
      { name: 'VNP', ...offered },
      { name: 'VNPW', ...offered },
      { name: 'VTP', ...offered, isAddable: true },
      { name: 'ONEPAY_AP', ...offered },
      { name: 'APPOTA', ...offered },
      { name: 'POSTPAID', isVisible: false, isActive: false },
      { name: 'CASH_BY_RECIPIENT', isVisible: false, isActive: false },
    ],
  },
  express: {
    onGoingLimit: 3,
    requestFormUrl: '/pages/business',
    payment: {
      method: [
        { name: 'CASH', ...offered },
        { name: 'CASH_BY_RECIPIENT', ...offered },
        { name: 'POSTPAID', isVisible: false, isActive: false },
        { name: 'MOMO', ...offered },
        { name: 'ZALO', ...offered },
        { name: 'CARD', ...offered },
        { name: 'ONEPAY_CC', ...offered },
        { name: 'VNP', ...offered },
      ],
    },
    surcharges: [
      {
        id: 'EXPRESS_COD',
        enabled: true,
        minAmount: 1000,
        maxAmount: 2_000_000,
        ranges: [
          { min: 0, max: 500_000, type: 'AMOUNT', amount: 5000 },
          { min: 500_000, type: 'PERCENT', amount: 1, maxFee: 20_000 },
        ],
      },
      { id: 'DOOR_TO_DOOR', enabled: true, amount: 5000 },
      { id: 'EXPRESS_FRAGILE', enabled: true, amount: 10_000 },
      { id: 'EXPRESS_INSURANCE', enabled: true, amount: 8000 },
    ],
    packageTypes: [
      choice('FOOD', 'Đồ ăn', 'Food', '🍱'),
      choice('DOCUMENTS', 'Giấy tờ', 'Documents', '📄'),
      choice('CLOTHES', 'Quần áo', 'Clothes', '👕'),
      choice('ELECTRONICS', 'Đồ điện tử', 'Electronics', '📱'),
      choice('FLOWERS', 'Hoa', 'Flowers', '💐'),
      choice('OTHERS', 'Khác', 'Others', '📦'),
    ],
    packageWeightOptions: [
      choice('UNDER_5', 'Dưới 5 kg', 'Under 5 kg'),
      choice('UNDER_15', 'Từ 5 đến 15 kg', '5 to 15 kg'),
      choice('UNDER_30', 'Từ 15 đến 30 kg', '15 to 30 kg'),
    ],
    userCancelReasons: [
      reason('UCR_WRONG_ADDRESS', 'Tôi nhập sai địa chỉ', 'I entered a wrong address'),
      reason('UCR_CHANGED_MIND', 'Tôi không cần giao nữa', 'I don’t need the delivery any more'),
      reason('UCR_TOO_LONG', 'Chờ tài xế quá lâu', 'The rider takes too long'),
      reason('UCR_OTHERS', 'Lý do khác', 'Other reasons'),
    ],
    riderCancelReasons: [
      reason('RCR_NO_CONTACT', 'Tài xế không liên lạc được với người gửi', 'The rider couldn’t reach the sender'),
      reason('RCR_VEHICLE', 'Xe của tài xế gặp sự cố', 'The rider’s vehicle broke down'),
    ],
    cancelBookingReasons: [reason('CBR_SUPPORT', 'Tổng đài hủy theo yêu cầu', 'Cancelled by our support on request')],
    failedBookingReasons: [
      reason('FBR_NO_RECIPIENT', 'Không gặp được người nhận', 'The recipient wasn’t there'),
      reason('FBR_REFUSED', 'Người nhận từ chối nhận hàng', 'The recipient refused the parcel'),
    ],
    systemCancelReasons: [reason('SCR_NO_RIDER', 'Không tìm được tài xế', 'No rider was found')],
  },
  service: {
    doorToDoor: { active: true, amount: 15_000 },
    heavyItemSurcharge: { active: true, limit: 3 },
    coupon: { active: true },
  },
  delivery: { minimumOrderAmount: 50_000, ZRM: { minimumOrderAmount: 80_000 }, KVS: { minimumOrderAmount: 0 } },
  basket: {
    enabled: false,
    userWhitelist: ['lan'],
    countLimit: 10,
    showBasketIcon: { screens: ['Home', 'SubHomeStack', 'MerchantList', 'CollectionScreen', 'SearchMerchant'] },
    showOngoingOrders: { screens: ['Home', 'SubHomeStack'] },
  },
  order: {
    ongoingLimit: 3,
    groupOrder: {
      enable: true,
      userWhitelist: [],
      limitUsers: 10,
      merchantType: ['MERCHANT'],
      applicableDeliveryType: ['DELIVERY'],
      timeToLeaveGroup: 15,
    },
    showDisclaimer: {
      vi: 'Đơn có tài xế nhận rồi sẽ không hủy được bạn nhé',
      en: 'Order can’t be cancelled once a rider is assigned',
      status: ['READY', 'ASSIGNED'],
    },
    transitionScreenDelayInSecond: 30,
  },
  otp: { provider: 'local', delay: 15 },
  chat: { enabled: true, deliveryType: deliveryTypes, sendBird: { appId: 'local' }, user: { whitelist: [] } },
  hippoChat: { applicableDeliveryType: ['DELIVERY'] },
  riderTip: { newTooltip: true, applicableDeliveryType: deliveryTypes, limitedAmount: { min: 5000, max: 50_000 } },
  riderTracking: { applicableDeliveryType: [...deliveryTypes, 'TOOKAN', 'DELAYED_DELIVERY'] },
  loyalty: { enabled: true, userWhitelist: {}, disabledForNonPartner: true },
  search: { autoComplete: true, drowsel: { suggestedKeywords: ['Phở bò', 'Cơm tấm', 'Trà sữa', 'Bánh mì', 'Bún chả'] } },
  help: { phone: '19000000' },
  merchant: { rating: true },
  merchantRateReasons: {
    like: [
      { ...choice('TASTY', 'Món ngon', 'Tasty food', '😋'), count: '2K+' },
      choice('FRESH', 'Nguyên liệu tươi', 'Fresh ingredients', '🥬'),
      choice('PACKED', 'Đóng gói cẩn thận', 'Well packed', '🛍️'),
      choice('WORTH_IT', 'Đáng tiền', 'Worth its price'),
    ],
    dislike: [
      choice('COLD', 'Món bị nguội', 'Cold food', '🥶'),
      choice('WRONG_DISH', 'Sai món hoặc thiếu món', 'Wrong or missing dish', '❓'),
      choice('SPILLED', 'Món bị đổ', 'Spilled', '💧'),
      choice('SMALL', 'Phần ăn ít', 'Small portion', '🤏'),
    ],
  },
  riderRateReasonsByRate: {
    1: [choice('RUDE', 'Thái độ không tốt', 'Unfriendly'), choice('VERY_LATE', 'Giao quá trễ', 'Far too late')],
    2: [choice('LATE', 'Giao trễ', 'Late'), choice('HARD_TO_REACH', 'Khó liên lạc', 'Hard to reach')],
    3: [choice('LATE', 'Giao trễ', 'Late'), choice('NO_BAG', 'Không dùng túi giữ nhiệt', 'No insulated bag')],
    4: [choice('LATE', 'Giao trễ', 'Late'), choice('WENT_ASTRAY', 'Đi lạc đường', 'Went astray')],
    5: [choice('FRIENDLY', 'Thân thiện', 'Friendly'), choice('FAST', 'Giao nhanh', 'Fast'), choice('CAREFUL', 'Cẩn thận', 'Careful')],
  },
  cancelReason: [
    choice('WRONG_ORDER', 'Tôi đặt nhầm món', 'I ordered the wrong dishes'),
    choice('WRONG_ADDRESS', 'Tôi nhập sai địa chỉ', 'I entered a wrong address'),
    choice('TOO_LONG', 'Chờ quá lâu', 'It takes too long'),
    choice('FORGOT_COUPON', 'Tôi quên dùng coupon', 'I forgot my coupon'),
    choice('OTHERS', 'Lý do khác', 'Other reasons'),
  ],
  pickupCancelReason: [
    choice('CANT_COME', 'Tôi không đến lấy được', 'I can’t come to pick it up'),
    choice('WRONG_ORDER', 'Tôi đặt nhầm món', 'I ordered the wrong dishes'),
    choice('OTHERS', 'Lý do khác', 'Other reasons'),
  ],
  enabledCountryCodes: ['VN', 'KR'],
  occupations: [
    { ...choice('STUDENT', 'Học sinh, sinh viên', 'Student'), icon: emoji('🎓') },
    { ...choice('OFFICE', 'Nhân viên văn phòng', 'Office worker'), icon: emoji('💼') },
    { ...choice('FREELANCE', 'Làm tự do', 'Freelancer'), icon: emoji('💻') },
    { ...choice('HOME', 'Nội trợ', 'At home'), icon: emoji('🏡') },
    { ...choice('OTHERS', 'Khác', 'Others'), icon: emoji('✨') },
  ],
  limitForSavedAddresses: 5,
  cloneAppPackages: [],
});

/** Replaces settings in places without delivery. */
export const seedConfigsOutside = () => ({
  city: 'common',
  serviceAvailability: {
    title: inLanguage('ZORBIN chưa đến khu vực này', 'ZORBIN isn’t here yet'),
    body: inLanguage(
      'Hiện ZORBIN giao món tại **TP. Hồ Chí Minh**. Chọn một địa chỉ trong thành phố để đặt món nhé!',
      'For now we deliver in **Ho Chi Minh City**. Choose an address in the city to order.',
    ),
    imgUrl: emoji('🛵'),
  },
});

export const seedKeywords = () => ({
  default: ['Phở bò', 'Cơm tấm', 'Bún bò Huế', 'Trà sữa', 'Bánh mì', 'Gà rán', 'Bún đậu mắm tôm', 'Chè'],
  ZRM: [
    'Sữa tươi / Fresh milk',
    'Trứng gà / Eggs',
    'Mì gói / Instant noodles',
    'Rau muống / Morning glory',
    'Nước suối / Spring water',
    'Giấy vệ sinh / Toilet paper',
  ].map(readBilingual),
  ZRK: ['Cơm gà', 'Gỏi cuốn', 'Mì xào', 'Salad'],
});

const sorts = {
  label: inLanguage('Sắp xếp', 'Sort'),
  multiple: false,
  data: [
    {
      label: inLanguage('Sắp xếp theo', 'Sort by'),
      value: 'sort',
      data: [
        { label: inLanguage('Phù hợp nhất', 'Best match'), value: 'relevance', selected: true },
        { label: inLanguage('Gần bạn nhất', 'Nearest'), value: 'distance' },
        { label: inLanguage('Đánh giá cao', 'Best rated'), value: 'rating' },
        { label: inLanguage('Bán chạy', 'Most ordered'), value: 'orders' },
      ],
    },
  ],
};

const filters = {
  label: inLanguage('Bộ lọc', 'Filter'),
  data: [
    { label: inLanguage('Đang mở cửa', 'Open now'), value: 'isOpen' },
    { label: inLanguage('Khuyến mãi', 'Promotions'), value: 'hasPromotion' },
    {
      label: inLanguage('Mức giá', 'Price'),
      data: [
        {
          label: inLanguage('Giá trung bình một món', 'Average price of a dish'),
          value: 'priceRange',
          multiple: true,
          data: [
            { label: inLanguage('Dưới 50.000đ', 'Under 50.000đ'), value: '0-50000' },
            { label: '50.000đ – 100.000đ', value: '50000-100000' },
            { label: inLanguage('Trên 100.000đ', 'Over 100.000đ'), value: '100000-' },
          ],
        },
      ],
    },
    {
      label: inLanguage('Loại quán', 'Kind'),
      data: [
        {
          label: inLanguage('Loại cửa hàng', 'Store type'),
          value: 'type',
          multiple: true,
          data: [
            { label: inLanguage('Quán ăn', 'Restaurants'), value: 'MERCHANT' },
            { label: inLanguage('Siêu thị', 'Marts'), value: 'ZRM' },
            { label: inLanguage('Bếp ZORBIN', 'ZORBIN kitchens'), value: 'ZRK' },
          ],
        },
        {
          label: inLanguage('Danh mục', 'Categories'),
          value: 'categories',
          multiple: true,
          data: [
            { label: inLanguage('Phở, bún, mì', 'Noodles'), value: 'noodles' },
            { label: inLanguage('Cơm, xôi, cháo', 'Rice'), value: 'rice' },
            { label: inLanguage('Bánh mì, ăn vặt', 'Bread and snacks'), value: 'snacks' },
            { label: inLanguage('Đồ uống', 'Drinks'), value: 'drinks' },
            { label: inLanguage('Tráng miệng', 'Sweets'), value: 'sweets' },
            { label: inLanguage('Món thế giới', 'World food'), value: 'world' },
          ],
        },
      ],
    },
  ],
};

/** The remote values, which the app gets as texts. */
export const seedRemoteValues = () => ({
  homeName: 'home',
  nearDistanceMeters: 300,
  sortingFilteringParams: { SEARCH: { sorts, filters }, COLLECTION: { sorts, filters } },
  referralFeature: true,
  cacheRecommendDishTimeout: 3_600_000,
  isShowOpportunity: true,
  ncr_visible_threshold: 0.5,
  ncr_impression_throttle_time_ms: 2000,
  brazeEventNavigation: true,
  enableIgnoreAnonymousBrazeEvents: true,
  brazeEventSearchPrefixs: 'phở,trà',
  groupOrderIntervalRefresh: 30_000,
  groupOrderShowLoading: true,
  groupOrderIsNew: true,
  groupOrderUseOneLink: true,
  groupOrderDefaultThumbnail: emoji('🍲'),
  groupOrderIsEnabled: true,
  loyaltyHowToEarnCoin: { vi: '/pages/coins?language=vi', en: '/pages/coins?language=en' },
  loyaltyChallanges: { challenges: '/pages/challenges', 'challenge-detail': '/pages/challenge' },
  applePayAutoDirectTime: 3000,
  multiBasketsOnboardTooltip: true,
  multiBasketsOnboardTooltipCount: 5,
  appotaStoreLink: { android: '/pages/store?wallet=appota', ios: '/pages/store?wallet=appota' },
  abTest_coupon_swim_enabled: true,
  abTest_onepay_gateway_disabled: false,
  abTest_onepay_whiteslist: [],
  abTest_recommend_merchant: true,
  abTest_recommend_merchant_whitelist: [],
  abTest_multi_baskets_enabled: false,
});

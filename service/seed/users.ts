import type { User } from '../../src/model/account/user';

/** The service's record of a customer: the app's record, and fields that aren't sent. */
export type ServiceUser = { -readonly [Field in keyof User]: User[Field] } & {
  password: string;
  fbId?: string;
  appleId?: string;
  isDeleted?: boolean;
};

export const createUser = (user: Pick<ServiceUser, 'id' | 'name' | 'phone' | 'password'> & Partial<ServiceUser>): ServiceUser => ({
  email: `${user.id}@zorbin.example`,
  emailVerified: true,
  gender: 'OTHER',
  birthday: '1996-04-30T00:00:00.000Z',
  occupation: '',
  blocked: false,
  settings: { language: 'vi', infoSharing: seedInfoSharing() },
  savedAddresses: [],
  supportedServices: { express: { enabled: true, allowedPostPaid: false, formRequestType: null, status: 'ACTIVE' } },
  canFilterCoupon: true,
  segment: 'regular',
  ...user,
});

const seedInfoSharing = () => ({
  'pho-hai-ba': { value: true, en: 'Phở Hai Bà', vi: 'Phở Hai Bà' },
  'com-tam-co-ut': { value: false, en: 'Cơm Tấm Cô Út', vi: 'Cơm Tấm Cô Út' },
});

export const seedUsers = (): ServiceUser[] => [
  createUser({
    id: 'lan',
    name: 'Nguyễn Thị Lan',
    phone: '+84901234567',
    password: 'phobo123',
    gender: 'FEMALE',
    savedAddresses: [
      {
        id: 'lan-home',
        name: 'Home',
        address: 'Phường An Lợi Đông, Thành phố Thủ Đức, Hồ Chí Minh',
        addressDetail: '167 Bắc Nam',
        coordinates: [106.7255514, 10.7668822],
        remark: 'Tầng 7, gọi trước khi lên',
      },
      {
        id: 'lan-work',
        name: 'Work',
        address: 'Phường Nguyễn Thái Bình, Quận 1, Hồ Chí Minh',
        addressDetail: 'Tháp Tài chính Bitexco',
        coordinates: [106.7044, 10.7716],
        remark: 'Quầy lễ tân',
      },
    ],
  }),
  createUser({ id: 'minh', name: 'Trần Quang Minh', phone: '+84907654321', password: 'banhmi123', gender: 'MALE', emailVerified: false }),
  createUser({ id: 'ba-nam', name: 'Bà Năm', phone: '+84903334445', password: 'chuoichien', email: undefined, emailVerified: false }),
  createUser({ id: 'jiwoo', name: 'Kim Ji-woo', phone: '+821012345678', password: 'tteokbokki', settings: { language: 'en' } }),
  createUser({ id: 'thao', name: 'Lê Phương Thảo', phone: '+84905556667', password: 'trasua123', gender: 'FEMALE', fbId: 'facebook-thao' }),
  createUser({ id: 'khoa', name: 'Phạm Đăng Khoa', phone: '+84908889990', password: 'comtam123', gender: 'MALE', appleId: 'apple-khoa' }),
  createUser({
    id: 'duc',
    name: 'Võ Minh Đức',
    phone: '+84902223334',
    password: 'bunbo1234',
    supportedServices: { express: { enabled: true, allowedPostPaid: true, formRequestType: 'BUSINESS', status: 'BLOCK' } },
  }),
  createUser({
    id: 'tuan',
    name: 'Đỗ Anh Tuấn',
    phone: '+84909998887',
    password: 'hutieu123',
    fbId: 'facebook-tuan',
    appleId: 'apple-tuan',
    isDeleted: true,
  }),
];

/** The customers that can be chosen at the desk. */
export const customers = {
  lan: 'Lan, with several baskets',
  minh: 'Minh, with one basket',
  'ba-nam': 'Bà Năm, without an email address',
  jiwoo: 'Ji-woo, with a Korean number',
  thao: 'Thảo, waiting for orders of every kind',
  khoa: 'Khoa, signed up with Apple',
  duc: 'Đức, who may send no parcels',
};

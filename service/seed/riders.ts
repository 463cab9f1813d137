import type { Rider } from '../../src/model/order/order';
import { emoji } from '../pictures/pictures';

const rider = (fleetId: string, name: string, license: string, phone: string, face: string): Rider => ({
  fleetId,
  name,
  license,
  phone,
  imageUrl: emoji(face),
});

export const riders = [
  rider('rider-hung', 'Nguyễn Văn Hùng', '59X3-482.16', '+84931112223', '👨🏻'),
  rider('rider-thu', 'Trần Thị Thu', '59T2-118.90', '+84932223334', '👩🏻'),
  rider('rider-phuc', 'Lê Hoàng Phúc', '59C1-703.55', '+84933334445', '👨🏼'),
  rider('rider-son', 'Đặng Thái Sơn', '59P1-264.07', '+84934445556', '🧔🏻'),
  rider('rider-my', 'Huỳnh Ngọc My', '59V1-935.21', '+84935556667', '👩🏼'),
];

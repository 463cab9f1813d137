import { emoji } from '../pictures/pictures';

/** A person with a Facebook or Apple identity. Accounts refer to it by this id. */
export type Person = { readonly id: string; readonly provider: 'facebook' | 'apple'; readonly name: string; readonly picture: string };

export const seedPeople = (): readonly Person[] => [
  { id: 'facebook-thao', provider: 'facebook', name: 'Lê Phương Thảo', picture: emoji('👩') },
  { id: 'facebook-bao', provider: 'facebook', name: 'Hoàng Gia Bảo', picture: emoji('🧑') },
  { id: 'facebook-tuan', provider: 'facebook', name: 'Đỗ Anh Tuấn', picture: emoji('🧔') },
  { id: 'apple-khoa', provider: 'apple', name: 'Phạm Đăng Khoa', picture: emoji('👨') },
  { id: 'apple-mai', provider: 'apple', name: 'Bùi Tuyết Mai', picture: emoji('👧') },
  { id: 'apple-tuan', provider: 'apple', name: 'Đỗ Anh Tuấn', picture: emoji('🧔') },
];

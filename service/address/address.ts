import { randomUUID } from 'node:crypto';
import type { UsersAddress } from '../../src/model/address/address';
import { isPlace } from '../../src/model/coordinates';
import { requireOwner } from '../account/account';
import { getConfigs } from '../app/app';
import { type Area, defineArea } from '../area';
import { pickTexts } from '../fields';
import { inLanguage } from '../language';
import { refuse } from '../refuse';

type Owned = { Params: { userId: string; addressId: string }; Body: UsersAddress };

/** The app always shows a row for home and one for work, so they count towards the limit. */
const STANDING_ROWS = ['Home', 'Work'];

/** The customers' saved addresses. */
export const address: Area = defineArea({
  name: 'address',
  seed: () => ({}),

  routes(api) {
    api.post<Owned>('/users/:userId/addresses', (request) => {
      const user = requireOwner(request);
      const saved = user.savedAddresses ?? [];
      const created = { id: randomUUID(), ...readAddress(request.body) };
      const isStanding = STANDING_ROWS.includes(created.name);
      if (saved.some(({ name }) => name === created.name))
        refuse(422, inLanguage(`Bạn đã lưu địa chỉ “${created.name}” rồi.`, `“${created.name}” is saved already.`), 422, 'name');
      const others = saved.filter(({ name = '' }) => !STANDING_ROWS.includes(name)).length;
      if (!isStanding && STANDING_ROWS.length + others >= getLimit())
        refuse(422, inLanguage('Bạn đã lưu đủ số địa chỉ tối đa.', 'You can’t save more addresses.'));
      user.savedAddresses = [...saved, created];
      return created;
    });

    api.put<Owned>('/users/:userId/addresses/:addressId', (request) => {
      const user = requireOwner(request);
      const changed = { id: request.params.addressId, ...readAddress(request.body) };
      requireSaved(user.savedAddresses, changed.id);
      user.savedAddresses = user.savedAddresses?.map((one) => (one.id === changed.id ? changed : one));
      return changed;
    });

    api.delete<Owned>('/users/:userId/addresses/:addressId', (request) => {
      const user = requireOwner(request);
      const { addressId } = request.params;
      requireSaved(user.savedAddresses, addressId);
      user.savedAddresses = user.savedAddresses?.filter(({ id }) => id !== addressId);
      return { result: 'success' };
    });
  },
});

const getLimit = () => getConfigs().limitForSavedAddresses ?? 5;

function requireSaved(saved: readonly UsersAddress[] = [], addressId: string) {
  if (!saved.some(({ id }) => id === addressId)) refuse(404, inLanguage('Địa chỉ này không còn được lưu.', 'This address isn’t saved any more.'));
}

function readAddress({ coordinates, ...texts }: UsersAddress) {
  const { name = '', address: street = '', addressDetail = '', remark = '' } = pickTexts(texts, ['name', 'address', 'addressDetail', 'remark']);
  if (!name.trim()) refuse(422, inLanguage('Địa chỉ cần có tên.', 'An address needs a name.'), 422, 'name');
  if (!street && !addressDetail) refuse(422, inLanguage('Bạn chọn địa điểm cho địa chỉ này nhé.', 'An address needs a place.'), 422, 'address');
  const [longitude, latitude] = Array.isArray(coordinates) ? coordinates : [];
  if (coordinates?.length !== 2 || !isPlace({ latitude, longitude })) refuse(422, 'An address needs a position.', 422, 'coordinates');
  return { name, address: street, addressDetail, coordinates, remark };
}

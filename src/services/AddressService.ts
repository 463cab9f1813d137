import type { UsersAddress } from '@/model/address/address';
import { API } from '@/services/API';
import { path } from '@/services/path';
import { withFields } from '@/services/withFields';
import { withId } from '@/services/withId';

/** The addresses that a customer has saved. */
class AddressService extends API {
  addUserAddress = (userId: string, address: UsersAddress) =>
    this.post<UsersAddress>(path`users/${userId}/addresses`, address).then(withFields('id'));
  updateUserAddress = (userId: string, addressId: string, address: UsersAddress) =>
    this.put<UsersAddress>(path`users/${userId}/addresses/${addressId}`, address).then(withId(addressId));
  deleteUserAddress = (userId: string, addressId: string) => this.delete(path`users/${userId}/addresses/${addressId}`, {});
}

export const addressService = new AddressService();

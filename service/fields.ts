import { LONGEST_NOTE } from '../src/model/note';
import { account } from './account/account';
import { inLanguage } from './language';
import { refuse } from './refuse';
import type { ServiceUser } from './seed/users';

const rules = {
  name: {
    form: /^\s*[\p{L}\p{M}\d][\p{L}\p{M}\d _-]{0,99}$/u,
    text: inLanguage('Tên dài tối đa 100 ký tự, chỉ gồm chữ, số, - hoặc _', 'A name has up to 100 letters, numbers, - or _'),
  },
  email: { form: /^[^\s@]+@[^\s@]+\.[^\s@]+$/, text: inLanguage('Bạn kiểm tra lại địa chỉ email nhé.', 'Please check your email address.') },
  password: {
    form: /^(?!(.)\1*$).{6,64}$/su,
    text: inLanguage('Mật khẩu cần 6 đến 64 ký tự, đừng lặp mãi một ký tự nhé.', 'A password has 6 to 64 characters, and not all alike.'),
  },
};

type Field = keyof typeof rules;

export const isValid = (field: Field, text = '') => rules[field].form.test(text);

export function requireValid(values: { readonly [name in Field]?: string }) {
  for (const field of Object.keys(rules) as Field[]) {
    if (values[field] !== undefined && !isValid(field, values[field])) refuse(400, rules[field].text, 400, field);
  }
}

const tooLong = inLanguage(`Bạn viết tối đa ${LONGEST_NOTE} ký tự nhé.`, `Please write up to ${LONGEST_NOTE} characters.`);

type Sent<Field extends string> = { readonly [name in Field]?: unknown };

/** Refuses a record whose named fields aren't texts, or are too long. */
export function requireTexts<Field extends string>(record: Sent<Field>, fields: readonly Field[]) {
  for (const field of fields) {
    const text = record[field] ?? '';
    if (typeof text !== 'string') refuse(400, inLanguage('Thông tin này chưa đúng.', 'This has to be a text.'), 400, field);
    if (text.length > LONGEST_NOTE) refuse(400, tooLong, 400, field);
  }
}

/** The named fields that were sent. Refuses values that aren't texts. */
export function pickTexts<Field extends string>(record: Sent<Field>, fields: readonly Field[]) {
  requireTexts(record, fields);
  const sent = fields.filter((field) => typeof record[field] === 'string');
  return Object.fromEntries(sent.map((field) => [field, record[field]])) as { readonly [name in Field]?: string };
}

const taken = {
  phone: inLanguage('Số điện thoại này đã được sử dụng.', 'This phone number is already in use.'),
  email: inLanguage('Email này đã được sử dụng.', 'This email address is already in use.'),
  fbId: inLanguage('Tài khoản Facebook này đã được liên kết.', 'This Facebook account is already in use.'),
  appleId: inLanguage('Apple ID này đã được liên kết.', 'This Apple ID is already in use.'),
};

type Key = keyof typeof taken;

/** The owner of a phone number, e-mail address or identity. Deleted accounts keep theirs. */
export const findOwner = (key: Key, value = '') =>
  [...account.state.users.values()].find((user) => value !== '' && user[key]?.toLowerCase() === value.toLowerCase());

/** Refuses values that belong to another customer. */
export function requireUnused(values: { readonly [name in Key]?: string }, user?: ServiceUser) {
  for (const key of Object.keys(taken) as Key[]) {
    const owner = findOwner(key, values[key]);
    if (owner && owner !== user) refuse(409, taken[key], 409, key);
  }
}

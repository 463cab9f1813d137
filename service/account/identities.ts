import { randomUUID } from 'node:crypto';
import { tellApps } from '../app/apps';
import { type Area, defineArea } from '../area';
import { inLanguage, translateFor } from '../language';
import { refuse } from '../refuse';
import { type Person, seedPeople } from '../seed/people';
import type { ServiceUser } from '../seed/users';
import { account, openSession } from './account';

type Provider = 'facebook' | 'apple';

type IdentitiesState = {
  readonly people: readonly Person[];
  /** The person for each token that Facebook or Apple has issued. */
  readonly tokens: Map<string, Person>;
  isAppleOffered: boolean;
};

/** Invented people at Facebook and Apple, and the tokens that prove their identity. */
export const identities: Area<IdentitiesState> = defineArea({
  name: 'identities',

  seed: () => ({ people: seedPeople(), tokens: new Map(), isAppleOffered: false }),

  routes(api) {
    api.post<{ Params: { provider: Provider } }>('/vendors/identities/:provider/people', (request) => {
      const people = identities.state.people.filter(({ provider }) => provider === request.params.provider);
      return translateFor(
        request,
        people.map(({ id, name, picture }) => ({ id, name, picture, hint: getHint(id) })),
      );
    });

    api.post<{ Params: { provider: Provider }; Body: { personId: string } }>('/vendors/identities/:provider/sign-in', ({ params, body }) => {
      const person = identities.state.people.find(({ id, provider }) => id === body.personId && provider === params.provider);
      if (!person) refuse(404, 'Nobody has made this person up.');
      const token = randomUUID();
      identities.state.tokens.set(token, person);
      return person.provider === 'facebook' ? { fbId: person.id, fbAccessToken: token } : { user: person.id, authorizationCode: token };
    });

    api.post<{ Body: { fbId?: string; fbAccessToken?: string } }>('/auth/users/loginWithFacebook', ({ body }) => {
      const { fbId } = readFacebookToken(body.fbId, body.fbAccessToken);
      return enter((user) => user.fbId === fbId);
    });

    api.post<{ Body: { appleAuthorizationCode?: string } }>('/auth/users/loginWithApple', ({ body }) => {
      const { appleId } = spendAppleCode(body.appleAuthorizationCode);
      return enter((user) => user.appleId === appleId);
    });

    api.post('/vendors/identities/apple/offer', () => identities.state.isAppleOffered);
  },

  desk: { configuration: [{ kind: 'toggle', field: 'isAppleOffered', label: 'Sign in with Apple, in the browser too' }] },

  onDeskChange: () => tellApps('appleOffer', identities.state.isAppleOffered),
});

function enter(isOwner: (user: ServiceUser) => boolean) {
  const user = [...account.state.users.values()].find((one) => isOwner(one) && !one.isDeleted);
  return openSession(
    (user ?? refuse(404, inLanguage('Chưa có tài khoản nào dùng cách đăng nhập này.', 'Nobody has an account by this identity.'))).id,
  );
}

const hints = {
  known: inLanguage('Đã có tài khoản', 'Has an account'),
  unknown: inLanguage('Chưa có tài khoản', 'Has no account yet'),
  deleted: inLanguage('Tài khoản đã bị xóa', 'Has a deleted account'),
};

function getHint(personId: string) {
  const owner = [...account.state.users.values()].find(({ fbId, appleId }) => fbId === personId || appleId === personId);
  if (!owner) return hints.unknown;
  return owner.isDeleted ? hints.deleted : hints.known;
}

/** The person who signs in with Facebook. The token must belong to them. */
export function readFacebookToken(fbId = '', token = '') {
  const person = identities.state.tokens.get(token);
  if (person?.id !== fbId || person.provider !== 'facebook') refuse(401, 'Facebook doesn’t know this token.');
  return { fbId };
}

/** The person who signs in with Apple. Each code works once. */
export function spendAppleCode(code = '') {
  const person = identities.state.tokens.get(code);
  if (person?.provider !== 'apple') refuse(401, 'Apple doesn’t know this code.');
  identities.state.tokens.delete(code);
  return { appleId: person.id };
}

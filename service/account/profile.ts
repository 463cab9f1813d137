import type { UserChanges, UserSettings, UserState } from '../../src/model/account/user';
import { type Area, defineArea } from '../area';
import { getOngoingBookings } from '../express/express';
import { pickTexts, requireUnused, requireValid } from '../fields';
import { inLanguage, translateFor } from '../language';
import { getOngoingOrders } from '../order/order';
import { sendLink } from '../outside/mails';
import { refuse } from '../refuse';
import { getReviewRequests, isRequestOpen } from '../review/review';
import { endSessionsOf, requireOwner, setPassword, toRecord } from './account';
import { requireProof } from './codes';
import { readFacebookToken, spendAppleCode } from './identities';

/** The fields that customers can change without a check. */
const ownFields = ['name', 'email', 'gender', 'birthday', 'occupation'] as const;

type Changes = UserChanges & {
  readonly uid?: string;
  readonly provider?: string;
  readonly fbId?: string;
  readonly fbAccessToken?: string;
  readonly appleId?: string;
  readonly appleAuthorizationCode?: string;
};
type Settings = Omit<UserSettings, 'infoSharing'> & { readonly infoSharing?: Readonly<Record<string, boolean>> };

/** A customer's own record. */
export const profile: Area<{ waiting: Pick<UserState, 'messages'> }> = defineArea({
  name: 'profile',
  seed: () => ({ waiting: { messages: { docs: [] } } }),

  routes(api) {
    api.get('/users/:userId', (request) => toRecord(requireOwner(request)));

    api.put<{ Body: Changes }>('/users/:userId', (request) => {
      const user = requireOwner(request);
      const { phone, uid, provider, fbId, fbAccessToken, appleId, appleAuthorizationCode, password } = request.body;
      const changes = pickTexts(request.body, ownFields);
      const { formRequestType } = pickTexts(request.body, ['formRequestType']);
      requireValid({ ...changes, ...pickTexts(request.body, ['password']) });
      if (changes.birthday && !(Date.parse(changes.birthday) < Date.now()))
        refuse(400, inLanguage('Ngày sinh này chưa đúng.', 'Nobody was born on that day.'), 400, 'birthday');
      requireUnused({ phone, email: changes.email, fbId, appleId }, user);
      const spendProof = phone ? requireProof({ phone, uid, provider }) : undefined;
      if (fbId) readFacebookToken(fbId, fbAccessToken);
      if (appleId) spendAppleCode(appleAuthorizationCode);
      if (changes.email && changes.email !== user.email) {
        sendLink(request, 'email', { ...user, email: changes.email });
        user.emailVerified = false;
      }
      const { express } = user.supportedServices ?? {};
      Object.assign(user, changes, {
        ...(phone && { phone }),
        ...(fbId && { fbId }),
        ...(appleId && { appleId }),
        ...(formRequestType && { supportedServices: { express: { ...express, formRequestType } } }),
      });
      if (password) setPassword(user, password, request);
      spendProof?.();
      return toRecord(user);
    });

    api.put<{ Body: Settings }>('/users/:userId/settings', (request) => {
      const user = requireOwner(request);
      const { infoSharing = {} } = request.body;
      const settings = pickTexts(request.body, ['language', 'appsFlyerId', 'advertisingId', 'idfa']) as Omit<UserSettings, 'infoSharing'>;
      const held = user.settings?.infoSharing ?? {};
      const purposes = Object.entries(held).map(([purpose, entry]) => {
        const value = infoSharing[purpose];
        return [purpose, typeof value === 'boolean' ? { ...entry, value } : entry];
      });
      user.settings = { ...user.settings, ...settings, infoSharing: Object.fromEntries(purposes) };
      return { result: 'success' };
    });

    api.post('/users/:userId/verify', (request) => {
      sendLink(request, 'email', requireOwner(request));
      return { result: 'success' };
    });

    api.get('/users/:userId/state', (request) => {
      const { id } = requireOwner(request);
      const { messages, ...waiting } = profile.state.waiting;
      const docs = [...messages.docs, ...getReviewRequests(id)].filter((message) => isRequestOpen(id, message));
      return translateFor(request, {
        ...waiting,
        orders: { count: getOngoingOrders(id).length },
        bookings: { count: getOngoingBookings(id).length },
        messages: { docs },
      });
    });

    /** The account's phone number, identities and address stay stored, so that they can't be used for a new account. */
    api.delete('/users/:userId', (request) => {
      const user = requireOwner(request);
      user.isDeleted = true;
      endSessionsOf(user);
      return { result: 'success' };
    });
  },

  desk: { messages: [{ kind: 'json', field: 'waiting', label: 'What waits for customers', hint: 'Requests for a review' }] },
});

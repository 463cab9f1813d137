import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { account, setPassword } from '../account/account';
import { type Attempts, countAttempt } from '../account/attempts';
import { type Area, defineArea } from '../area';
import { isValid } from '../fields';
import { type InLanguage, inLanguage, translateFor } from '../language';
import { drawPage } from '../pages/addPages';
import { page } from '../pages/page';
import { refuse } from '../refuse';
import type { ServiceUser } from '../seed/users';
import { sendMessage } from './outbox';

type Purpose = 'password' | 'email';
type Link = { readonly userId: string; readonly purpose: Purpose; readonly email: string; readonly endsAt: number };
type MailsState = {
  /** The purpose and the customer of each mailed link. */
  readonly links: Map<string, Link>;
  readonly turns: Attempts;
};

const MINUTE = 60_000;
const lives: Readonly<Record<Purpose, number>> = { password: 60 * MINUTE, email: 24 * 60 * MINUTE };

/** Mails with a link that verifies the customer's address. */
export const mails: Area<MailsState> = defineArea({
  name: 'mails',
  seed: () => ({ links: new Map(), turns: new Map() }),
  routes: () => undefined,
});

const texts: Readonly<Record<Purpose, InLanguage>> = {
  password: inLanguage('Đặt mật khẩu ZORBIN mới tại đây:', 'Set a new ZORBIN password here:'),
  email: inLanguage('Xác thực email của bạn với ZORBIN tại đây:', 'Confirm your email address for ZORBIN:'),
};

export function sendLink(request: FastifyRequest, purpose: Purpose, { id: userId, email }: ServiceUser) {
  if (!email)
    refuse(
      404,
      inLanguage('Tài khoản này chưa có email. Bạn nhận mã xác thực qua SMS nhé.', 'This account has no email address. Please use a code by SMS.'),
    );
  if (!countAttempt(mails.state.turns, `${purpose} ${userId}`, 2, MINUTE)) {
    refuse(429, inLanguage('Bạn chờ một phút rồi thử lại nhé.', 'Please wait a minute before the next mail.'));
  }
  const token = randomUUID();
  mails.state.links.set(token, { userId, purpose, email, endsAt: Date.now() + lives[purpose] });
  sendMessage({ to: email, kind: 'mail', text: translateFor(request, texts[purpose]) as string, link: `/mail/${purpose}/${token}` });
}

/** The pages that mailed links open. */
export function addMailPages(server: FastifyInstance) {
  type Route = { Params: { token: string } };
  const show = (request: FastifyRequest, reply: FastifyReply, found: ReturnType<typeof page>) =>
    reply.type('text/html').send(drawPage(request, found));

  server.get<Route>('/mail/email/:token', (request, reply) => {
    const user = findReader(request.params.token, 'email');
    if (!user) return show(request, reply, pages.usedLink);
    user.emailVerified = true;
    spendLinks(user, 'email');
    return show(request, reply, pages.goodEmail);
  });

  server.get<Route>('/mail/password/:token', (request, reply) =>
    show(request, reply, findReader(request.params.token, 'password') ? pages.newPassword : pages.usedLink),
  );

  server.post<Route & { Body: { password?: string } }>('/mail/password/:token', (request, reply) => {
    const user = findReader(request.params.token, 'password');
    if (!user) return show(request, reply, pages.usedLink);
    const { password = '' } = request.body;
    if (!isValid('password', password)) return show(request, reply, pages.badPassword);
    setPassword(user, password);
    spendLinks(user, 'password');
    return show(request, reply, pages.goodPassword);
  });
}

/** The customer of a valid link. A changed address needs a new mail. */
function findReader(token: string, purpose: Purpose) {
  const link = mails.state.links.get(token);
  if (link?.purpose !== purpose || link.endsAt <= Date.now()) return undefined;
  const user = account.state.users.get(link.userId);
  return user?.email === link.email ? user : undefined;
}

/** Using one link makes all others for the same purpose invalid. */
function spendLinks({ id }: ServiceUser, purpose: Purpose) {
  for (const [token, link] of mails.state.links) if (link.userId === id && link.purpose === purpose) mails.state.links.delete(token);
}

const form = (label: string, send: string) => `
  <form method="post">
    <label>${label}<input name="password" type="password" autocomplete="new-password" minlength="6" maxlength="64" required autofocus></label>
    <button>${send}</button>
  </form>`;
const passwordForm = {
  vi: form('Mật khẩu mới, ít nhất 6 ký tự', 'Lưu mật khẩu'),
  en: form('New password, at least 6 characters', 'Save the password'),
};

const pages = {
  usedLink: page(
    '🔗',
    inLanguage('Link này không còn dùng được', 'This link no longer works'),
    inLanguage('<p>Bạn lấy link mới trong ứng dụng ZORBIN nhé.</p>', '<p>You can get a new one in the ZORBIN app.</p>'),
  ),
  goodEmail: page(
    '💌',
    inLanguage('Email của bạn đã được xác thực', 'Your email is confirmed'),
    inLanguage('<p>Cảm ơn bạn. Chúc bạn ngon miệng!</p>', '<p>Thank you. Enjoy your meal!</p>'),
  ),
  newPassword: page('🔑', inLanguage('Đặt mật khẩu mới', 'Set a new password'), inLanguage(passwordForm.vi, passwordForm.en)),
  badPassword: page('🔑', inLanguage('Mật khẩu này dễ đoán quá', 'That password is too easy'), inLanguage(passwordForm.vi, passwordForm.en)),
  goodPassword: page(
    '✅',
    inLanguage('Đã lưu mật khẩu mới', 'Your new password is saved'),
    inLanguage('<p>Bạn quay lại ứng dụng ZORBIN và đăng nhập nhé.</p>', '<p>Go back to the ZORBIN app and log in.</p>'),
  ),
};

/*
 * Turns records from the service into tables for the desk: messages, customers, vendor calls and
 * requests. Each drawing function maps its records to rows and hands them to a shared table, which
 * shows a sentence instead when there are no rows. The calls also have a filter by vendor, whose
 * choice is kept in this module between drawings.
 */
import { make, makeCopied } from './page.js';

const drawTime = (at) => make('time', { textContent: new Date(at).toLocaleTimeString('en-GB') });
/** The usual national form of a phone number. */
export const toLocalNumber = (phone) => phone.replace(/^\+8[24]/, '0');

/**
 * Wraps each cell in a td, so a cell may be an element or plain text.
 */
const row = (...cells) => make('tr', {}, ...cells.map((cell) => make('td', {}, cell)));
const table = (rows, empty) =>
  rows.length > 0 ? make('div', { className: 'card' }, make('table', {}, ...rows)) : make('p', { className: 'empty', textContent: empty });

export function drawMessages(messages) {
  // A message without a code or link has undefined there, which make leaves out.
  const rows = messages.map(({ at, to, text, code, link }) =>
    row(
      drawTime(at),
      toLocalNumber(to),
      make('div', {}, code && makeCopied(code, 'code'), `${text} `, link && make('a', { href: link, target: '_blank', textContent: link })),
    ),
  );
  return table(rows, 'Codes and mails that the service sends to customers are shown here.');
}

export function drawCustomers(customers) {
  const rows = customers.map((customer) =>
    row(
      make('b', { textContent: customer.name }),
      makeCopied(toLocalNumber(customer.phone)),
      makeCopied(customer.password),
      make('div', {}, describe(customer)),
    ),
  );
  return table(rows);
}

/**
 * Collects the remarks that apply and joins them. A customer with a Korean number, an unconfirmed
 * email a@b and a Facebook id gives "Korean number, a@b, not confirmed, Facebook".
 */
const describe = ({ phone, email, emailVerified, fbId, appleId, isDeleted }) =>
  [
    isDeleted && 'deleted',
    phone.startsWith('+82') && 'Korean number',
    email ?? 'no email',
    email && !emailVerified && 'not confirmed',
    fbId && 'Facebook',
    appleId && 'Apple',
  ]
    .filter(Boolean)
    .join(', ');

/** The readable names of the outside services. */
const vendors = {
  amplitude: { name: 'Amplitude', colour: '#1e61f0' },
  fb: { name: 'Facebook', colour: '#1877f2' },
  firebase: { name: 'Firebase', colour: '#b85c00' },
  braze: { name: 'Braze', colour: '#c2379a' },
  appslyer: { name: 'AppsFlyer', colour: '#0b7a45' },
  sentry: { name: 'Sentry', colour: '#6a4fa3' },
  zendesk: { name: 'Zendesk', colour: '#03363d' },
  zalopay: { name: 'ZaloPay', colour: '#0068ff' },
};

/**
 * Kept outside drawCalls, because the list is built anew at each refresh and would forget the
 * choice. The empty string stands for all vendors.
 */
let shownVendor = '';

/** The app's calls to outside services. Pressing a service's name shows only its calls. */
export function drawCalls(calls, redraw) {
  const drawVendor = (vendor) => {
    const show = () => {
      shownVendor = vendor;
      // The choice is only visible after a new drawing, which the caller provides.
      redraw();
    };
    return make('button', {
      className: 'quiet',
      textContent: vendors[vendor]?.name ?? 'All',
      ariaCurrent: String(vendor === shownVendor),
      onclick: show,
    });
  };
  // Filters before it cuts, so a chosen vendor gets up to 200 calls of its own.
  const rows = calls.filter(({ vendor }) => !shownVendor || vendor === shownVendor).slice(0, 200);
  return make(
    'div',
    {},
    make('nav', { ariaLabel: 'Vendors', className: 'vendors' }, ...['', ...Object.keys(vendors)].map(drawVendor)),
    table(rows.map(drawCall), 'What the app tells analytics and other vendors is shown here.'),
  );
}

function drawCall({ at, vendor, operation, values }) {
  // A vendor that isn't in the table appears under its raw key in grey.
  const { name: vendorName, colour } = vendors[vendor] ?? { name: vendor, colour: '#5d6875' };
  // A leading string is the name of the call and the rest are details. With ['open', { a: 1 }, {}]
  // the name is "open" and the details are { "a": 1 }, because undefined and empty objects are
  // dropped. Without a leading string the name stays empty and all values count as details.
  const [name, ...others] = typeof values[0] === 'string' ? values : ['', ...values];
  const details = others.filter((value) => value !== undefined && JSON.stringify(value) !== '{}');
  return row(
    drawTime(at),
    make('span', { className: 'vendor', textContent: vendorName, style: `background: ${colour}` }),
    make('div', { className: 'call' }, make('small', { textContent: operation }), make('b', { textContent: name })),
    make('pre', { textContent: details.map((value) => JSON.stringify(value, null, 1).replace(/\n\s*/g, ' ')).join('\n') }),
  );
}

export function drawRequests(requests) {
  const rows = requests.map(({ at, method, path, status, milliseconds }) =>
    row(
      drawTime(at),
      make('div', { className: 'request' }, make('small', { textContent: method }), path),
      make('span', { className: status >= 400 ? 'isRefused' : '', textContent: status }),
      `${milliseconds} ms`,
    ),
  );
  return table(rows, 'What the app asks the service is shown here.');
}

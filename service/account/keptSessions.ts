import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { type AccountState, account } from './account';

type Held = Pick<AccountState, 'sessions' | 'accessTokens'>;

/** Phones stay signed in after a reset or restart if their customer still exists. */
export function takeUpSessions({ sessions, accessTokens }: Held) {
  const { state } = account;
  for (const session of sessions) if (state.users.has(session.userId)) state.sessions.add(session);
  // Expired tokens are kept too: the app renews an expired token, but signs the customer out if its token is unknown.
  for (const [token, held] of accessTokens) if (state.sessions.has(held.session)) state.accessTokens.set(token, held);
}

/** Restores the sessions of the last run from a file, and writes them there when the service ends. */
export function keepSessions(file: string) {
  takeUpSessions(read(file));
  process.on('exit', () => {
    const { sessions, accessTokens } = account.state;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, serialize({ sessions, accessTokens }), { mode: 0o600 });
  });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
}

function read(file: string): Held {
  try {
    if (existsSync(file)) return deserialize(readFileSync(file));
  } catch {
    // A damaged file, or one of a newer Node.js: customers sign in again.
  }
  return { sessions: new Set(), accessTokens: new Map() };
}

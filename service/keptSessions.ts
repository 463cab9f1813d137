import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';
import { type AccountState, account } from './account';

/** Phones stay signed in after a reset or restart if their customer still exists. */
export function takeUpSessions({ sessions, accessTokens }: Pick<AccountState, 'sessions' | 'accessTokens'>) {
  for (const session of sessions) if (account.state.users.has(session.userId)) account.state.sessions.add(session);
  for (const [token, held] of accessTokens) account.state.accessTokens.set(token, held);
}

/** Restores the sessions of the last run from a file, and writes them there when the service ends. */
export function keepSessions(file: string) {
  if (existsSync(file)) takeUpSessions(deserialize(readFileSync(file)));
  process.on('exit', () => {
    const { sessions, accessTokens } = account.state;
    writeFileSync(file, serialize({ sessions, accessTokens }), { mode: 0o600 });
  });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
}

import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { deserialize, serialize } from 'node:v8';
import { type AccountState, account } from './account';

/** When all else begins anew, phones stay signed in, where there is still such a customer. */
export function takeUpSessions({ sessions, accessTokens }: Pick<AccountState, 'sessions' | 'accessTokens'>) {
  for (const session of sessions) if (account.state.users.has(session.userId)) account.state.sessions.add(session);
  for (const [token, held] of accessTokens) account.state.accessTokens.set(token, held);
}

/** Leaves the sessions in a file for the next start, and takes up those of the last one. */
export function keepSessions(file: string) {
  if (existsSync(file)) takeUpSessions(deserialize(readFileSync(file)));
  process.on('exit', () => {
    const { sessions, accessTokens } = account.state;
    writeFileSync(file, serialize({ sessions, accessTokens }), { mode: 0o600 });
  });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
}

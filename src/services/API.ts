import { type ApiErrorBody, AuthError, CommonError } from '@/model/errors';
import { build } from '@/platform/build';
import type { Path } from '@/services/path';

export const TIMEOUT = 30_000;

type Query = Readonly<Record<string, string | number | boolean | readonly string[] | null | undefined>>;

type Options = {
  /** Sends no access token. */
  readonly tokenless?: boolean;
  /** Shows no alert for a refusal. */
  readonly silent?: boolean;
  readonly timeout?: number;
};

/** What the client needs of the rest of the app; handed over once, at start-up. */
type Connection = {
  readonly getToken: () => string | undefined;
  readonly showError: (body: ApiErrorBody) => void;
};

let connection: Connection = { getToken: () => undefined, showError: () => undefined };

export function connectApi(to: Connection) {
  connection = to;
}

/** Base of all services: one class per area, one line per endpoint. */
export class API {
  protected get = <Answer>(path: Path, query?: Query, options?: Options) => this.send<Answer>('GET', withQuery(path, query), undefined, options);
  protected post = <Answer>(path: Path, body?: unknown, options?: Options) => this.send<Answer>('POST', path, body, options);
  protected put = <Answer>(path: Path, body?: unknown, options?: Options) => this.send<Answer>('PUT', path, body, options);
  protected delete = <Answer>(path: Path, body?: unknown, options?: Options) => this.send<Answer>('DELETE', path, body, options);
  protected patch = <Answer>(path: Path, body?: unknown, options?: Options) => this.send<Answer>('PATCH', path, body, options);

  private async send<Answer>(method: string, path: string, body: unknown, { tokenless = false, silent = false, timeout = TIMEOUT }: Options = {}) {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tooLate = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(CommonError.REQUEST_TIMEOUT), timeout);
    });
    const answer = fetch(`${build.apiUrl}/v3/${path}`, {
      method,
      headers: createHeaders(tokenless),
      body: body === undefined ? undefined : JSON.stringify(body),
    }).then((response) => read(response, silent));
    try {
      return (await Promise.race([answer, tooLate])) as Answer;
    } finally {
      clearTimeout(timer);
    }
  }
}

function createHeaders(tokenless: boolean) {
  const headers: Record<string, string> = { 'Content-Type': 'application/json', Accept: 'application/json' };
  const token = tokenless ? undefined : connection.getToken();
  if (token) headers['x-access-token'] = token;
  return headers;
}

async function read(response: Response, silent: boolean) {
  if (response.ok) return response.json().catch(() => null);
  const body: ApiErrorBody = { ...(await response.json()), status: response.status };
  if (response.status === 401) throw getTokenError(body) ?? body;
  if (response.status !== 403 && response.status !== 404 && !silent) connection.showError(body);
  throw body;
}

const tokenErrors: Record<string, string> = {
  'jwt expired': AuthError.TOKEN_EXPIRED,
  'invalid token': AuthError.TOKEN_INVALID,
  'refresh token has been expired': AuthError.REFRESH_TOKEN_EXPIRED,
};

function getTokenError(body: ApiErrorBody) {
  const entry = body.errors?.find((error) => error.code === 'AUTHENTICATION_ERROR');
  return tokenErrors[entry?.message ?? ''];
}

function withQuery(path: string, query: Query = {}) {
  const pairs = Object.entries(query).flatMap(([key, value]) => (value == null ? [] : [value].flat().map((one) => [key, String(one)])));
  return pairs.length === 0 ? path : `${path}?${new URLSearchParams(pairs)}`;
}

import type { ChatNews, ChatQuestions, ChatWelcome } from '@/model/chat/protocol';
import { CommonError, type Failure } from '@/model/errors';
import { apiHostConfig } from '@/platform/apiHost';
import { openSocket } from '@/platform/network/openSocket';
import { inTime } from '@/utils/inTime';
import { hasVendors } from './askVendor';

type Listener = {
  readonly onNews: (news: ChatNews) => void;
  /** The connection is lost, and no further news will come. */
  readonly onLost: () => void;
};

type Name = keyof ChatQuestions;
type Answer<Asked extends Name> = ChatQuestions[Asked][1];
type Waiting = { readonly resolve: (answer: never) => void; readonly reject: (failure: Failure) => void };
type Frame = { readonly id?: number; readonly answer?: unknown; readonly refusal?: Failure; readonly news?: ChatNews };

/** If an answer takes longer, the connection counts as lost. In milliseconds. */
const LONGEST_ANSWER = 10_000;
/** How often an idle connection is tested: a phone that changes its network isn't told. In milliseconds. */
const PING = 20_000;

/** Encrypted, except for a local service without TLS. */
const getAddress = () => `${apiHostConfig.host.replace(/^http/, 'ws')}/chat`;

function openLine({ onNews, onLost }: Listener) {
  const socket = openSocket(getAddress());
  const waiting = new Map<number, Waiting>();
  let lastId = 0;
  let isLost = false;
  const opening = new Promise<void>((resolve, reject) => {
    socket.onopen = () => resolve();
    socket.onerror = () => reject(CommonError.NETWORK_FAILED);
  });
  const pinging = setInterval(() => ask('ping', {}).catch(() => undefined), PING);

  socket.onmessage = ({ data }) => {
    const { id = 0, answer, refusal, news }: Frame = JSON.parse(data);
    if (news) return onNews(news);
    const { resolve, reject } = waiting.get(id) ?? {};
    waiting.delete(id);
    if (refusal) reject?.(refusal);
    else resolve?.(answer as never);
  };
  socket.onclose = lose;

  function lose() {
    if (isLost) return;
    isLost = true;
    clearInterval(pinging);
    for (const { reject } of waiting.values()) reject(CommonError.NETWORK_FAILED);
    onLost();
  }

  function close() {
    lose();
    socket.close();
  }

  async function ask<Asked extends Name>(name: Asked, question: ChatQuestions[Asked][0]): Promise<Answer<Asked>> {
    const answer = opening.then(
      () =>
        new Promise<Answer<Asked>>((resolve, reject) => {
          if (isLost) return reject(CommonError.NETWORK_FAILED);
          lastId += 1;
          waiting.set(lastId, { resolve, reject });
          socket.send(JSON.stringify({ id: lastId, ask: name, question }));
        }),
    );
    return inTime(answer, LONGEST_ANSWER, CommonError.REQUEST_TIMEOUT).catch((failure) => {
      if (failure === CommonError.REQUEST_TIMEOUT) close();
      throw failure;
    });
  }

  return { ask, close };
}

let line: ReturnType<typeof openLine> | undefined;

/** Connects a customer to the chat service, on one connection for the whole app. */
export async function connectChat(token: string, listener: Listener): Promise<ChatWelcome> {
  if (!hasVendors()) throw CommonError.NETWORK_FAILED;
  disconnectChat();
  line = openLine(listener);
  return line.ask('connect', { token });
}

export function disconnectChat() {
  line?.close();
  line = undefined;
}

/** Asks the chat service over the open connection; throws when there is none. */
export async function askChat<Asked extends Name>(name: Asked, question: ChatQuestions[Asked][0]): Promise<Answer<Asked>> {
  if (!line) throw CommonError.NETWORK_FAILED;
  return line.ask(name, question);
}

import { randomUUID } from 'node:crypto';
import { fold } from '../../src/utils/text';
import { findAnswer, thanksForPhoto } from '../seed/riderWords';
import { isFrozen, mark, type ServiceChannel, type ServiceMessage, setTyping, type Words, write } from './chatChannel';

/** In milliseconds: until a message reaches the rider's phone, until it is read, and for typing each part of the answer. */
const DELIVERING = 300;
const READING = 1000;
const TYPING = 2000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const busy = new WeakSet<ServiceChannel>();

export const writeAsRider = (channel: ServiceChannel, words: Words) => write(channel, channel.rider, randomUUID(), words);

/** The rider reads the customer's messages, types and answers, until all are answered. `isThere`: the rider can still write. */
export async function answerAsRider(channel: ServiceChannel, isThere: () => boolean) {
  if (busy.has(channel)) return;
  busy.add(channel);
  const { rider, customer, messages } = channel;
  const findQuestion = () => messages.findLast(({ sender }) => sender === customer);
  const wait = async (milliseconds: number) => {
    await pause(milliseconds);
    return isThere() && !isFrozen(channel);
  };
  let answered: ServiceMessage | undefined;
  for (let question = findQuestion(); question !== answered; question = findQuestion()) {
    if (!(await wait(DELIVERING))) break;
    mark(channel, 'deliveredAt', rider);
    if (!(await wait(READING - DELIVERING))) break;
    mark(channel, 'readAt', rider);
    answered = findQuestion();
    for (const words of findWords(channel, answered)) {
      setTyping(channel, rider, true);
      if (await wait(TYPING)) writeAsRider(channel, words);
      // Only here: a person who plays the rider may be typing already.
      else setTyping(channel, rider, false);
    }
  }
  busy.delete(channel);
}

function findWords({ order, riderPhone, messages }: ServiceChannel, question?: ServiceMessage): readonly Words[] {
  if (question?.file) return [thanksForPhoto];
  return findAnswer(fold(String(question?.text ?? '')), order, riderPhone, messages.length);
}
